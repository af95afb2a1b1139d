import { useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Sheet } from '../../../components/pickers/Sheet';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

interface Props {
  subjects: readonly string[];
  /** Those that don't show. */
  hidden: readonly string[];
  onConfirm: (hidden: readonly string[]) => void;
  onCancel: () => void;
}

const ROW = 45;

/** Chooses the subjects whose visits show. */
export function SubjectFilter({ subjects, hidden, onConfirm, onCancel }: Props) {
  const [draft, setDraft] = useState(hidden);
  const toggle = (subject: string) =>
    setDraft(draft.includes(subject) ? draft.filter((other) => other !== subject) : [...draft, subject]);
  return (
    <Sheet
      title={I18n.t('bookingService.option')}
      confirmText={I18n.t('common.complete')}
      onConfirm={() => onConfirm(draft)}
      onCancel={onCancel}
    >
      <ScrollView style={styles.rows}>
        {subjects.map((subject) => {
          const isShown = !draft.includes(subject);
          return (
            <TouchableOpacity
              key={subject}
              accessibilityRole="checkbox"
              aria-checked={isShown}
              onPress={() => toggle(subject)}
              style={styles.row}
            >
              <Text numberOfLines={1} style={styles.name}>
                {subject}
              </Text>
              {isShown && <Image source={images.ic_check_blue} style={styles.check} />}
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
  row: {
    height: ROW,
    marginLeft: 16,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  name: { ...text.body, flex: 1, color: color.ink },
  check: { width: 24, height: 24 },
});

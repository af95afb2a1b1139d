import { ScrollView, StyleSheet, View } from 'react-native';
import { Overlay } from '../../../components/overlay/Overlay';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TickBox } from '../../../components/touch/TickBox';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import type { KindItem } from '../calendarKinds';

interface Props {
  title: string;
  items: readonly KindItem[];
  onToggle: (index: number) => void;
  /** Back gives up the changes; the phone's own back keeps them. */
  onBack: () => void;
  onConfirm: () => void;
}

/** The kinds of one group, each of which can be switched on and off. */
export const KindList = ({ title, items, onToggle, onBack, onConfirm }: Props) => (
  <Overlay onClose={onConfirm}>
    <View role="dialog" aria-modal aria-label={title} style={styles.page}>
      <GradientPage
        title={title}
        onBack={onBack}
        right={<HeaderButton side="right" isWhite text={I18n.t('common.confirm')} onPress={onConfirm} />}
      >
        <ScrollView contentContainerStyle={styles.list}>
          {items.map(({ title: name, show }, index) => (
            <TolvyTouchableOpacity
              key={name}
              accessibilityRole="checkbox"
              aria-checked={show}
              activeOpacity={0.6}
              onPress={() => onToggle(index)}
              style={styles.row}
            >
              <Text style={styles.name}>{name}</Text>
              <TickBox isChecked={show} />
            </TolvyTouchableOpacity>
          ))}
        </ScrollView>
      </GradientPage>
    </View>
  </Overlay>
);

const LINE = 'rgba(255,255,255,0.24)';

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { borderTopWidth: hairline, borderTopColor: LINE },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: LINE,
  },
  name: { ...text.body, flex: 1, color: color.white },
});

import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Band } from '../../../components/page/Band';
import { FullPage } from '../../../components/page/FullPage';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { Icd10Group } from '../grantItems';

interface Props {
  groups: readonly Icd10Group[];
  onClose: () => void;
}

type Row = { key: string; group: number; title: string } | { key: string; code: string };

/** The diagnoses that count as sensitive. One group of them is open at most, at first the first one. */
export function ICDModal({ groups, onClose }: Props) {
  const [open, setOpen] = useState<number | null>(0);
  const rows = groups.flatMap(({ label, details }, group): Row[] => [
    { key: `${group}`, group, title: label },
    ...(group === open
      ? details.map(({ key, label: name }, at) => ({ key: `${group}-${at}`, code: `${key} ${name}` }))
      : []),
  ]);
  const toggleHeader = (group: number) => setOpen(group === open ? null : group);
  return (
    <FullPage isVisible title={I18n.t('introAndSetting.dataGrant.icdTitle')} onClose={onClose}>
      {groups.length > 0 && (
        <FlatList
          data={rows}
          initialNumToRender={25}
          keyExtractor={({ key }) => key}
          ListHeaderComponent={<Text style={styles.note}>{I18n.t('introAndSetting.dataGrant.icdDesc')}</Text>}
          contentContainerStyle={styles.list}
          renderItem={({ item }) =>
            'title' in item ? (
              <Band title={item.title} isOpen={item.group === open} onToggle={() => toggleHeader(item.group)} />
            ) : (
              <Text style={styles.code}>{item.code}</Text>
            )
          }
        />
      )}
    </FullPage>
  );
}

const styles = StyleSheet.create({
  note: { ...text.caption, padding: 16, color: color.inkMuted },
  list: { paddingBottom: 32 },
  code: {
    ...text.body,
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    color: color.ink,
  },
});

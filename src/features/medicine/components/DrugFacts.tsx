import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { MedicineInfo, MedicineManufacturers, MedicineOutward, MedicineUsage } from '../medicineService';

type FactName = Exclude<keyof (MedicineInfo & MedicineOutward & MedicineUsage), 'allBlank' | 'name' | 'manufacturer'>;

interface Props<Name extends FactName> {
  title: string;
  facts: Partial<Record<Name, string>> & { allBlank?: unknown };
  names: readonly Name[];
  manufacturer?: MedicineManufacturers | null;
}

/** One part of a drug's page, if it has anything to show. What is not known has no row. */
export function DrugFacts<Name extends FactName>({ title, facts, names, manufacturer }: Props<Name>) {
  if (facts.allBlank !== false) return null;
  return (
    <View style={styles.part}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.rows}>
        {names
          .filter((name) => facts[name])
          .map((name) => (
            <Fact key={name} label={I18n.t(`medicineDictionaryDetail.${name}`)} values={[facts[name] ?? '']} />
          ))}
        {manufacturer && (
          <Fact label={I18n.t('medicineDictionaryDetail.manufacturer')} values={namesOf(manufacturer)} />
        )}
      </View>
    </View>
  );
}

const namesOf = ({ count, ...names }: MedicineManufacturers) =>
  Array.from({ length: count ?? 0 }, (_name, index) => names[`name${index + 1}`] ?? '').filter(Boolean);

const Fact = ({ label, values }: { label: string; values: readonly string[] }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {values.map((value, index) => (
      <View key={index} style={index < values.length - 1 && styles.separated}>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  part: { borderBottomWidth: hairline, borderBottomColor: color.line },
  title: {
    ...text.title,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 8,
    color: color.ink,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    zIndex: 1,
  },
  // The first row's line lies under the title's own.
  rows: { marginTop: -hairline, paddingLeft: 16, backgroundColor: color.white },
  fact: { paddingVertical: 11, paddingRight: 16, borderTopWidth: hairline, borderTopColor: color.line },
  separated: { marginBottom: 9, paddingBottom: 9, borderBottomWidth: hairline, borderBottomColor: color.line },
  label: { ...text.caption, color: color.inkMuted },
  value: { ...text.body, color: color.ink },
});

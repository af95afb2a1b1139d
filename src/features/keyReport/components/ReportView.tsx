import { memo, type ReactElement, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, space, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { type Paragraph, readHtml } from '../htmlText';
import type { CheckValue, HraResult } from '../keyReportRecords';
import { sourcesOf, suggestionsOf } from '../reportRules';
import { Band } from '../../../components/page/Band';
import { CheckValueRow } from './CheckValueRow';
import { HtmlParagraph } from './HtmlParagraph';

/** Reports may be long, so each paragraph and each value is a row of a list. */
type Row =
  | { title: string; isOpen?: boolean }
  | { paragraph: Paragraph; gap: number; isLast: boolean }
  | { sources: string }
  | { value: CheckValue };

/** The rows of a text, with room around it; the first paragraph of `second` stands an empty line below the others. */
function rowsOf(first: readonly Paragraph[], second: readonly Paragraph[] = []): Row[] {
  const all = [...first, ...second];
  return all.map((paragraph, index) => {
    const isSecond = index > 0 && index === first.length;
    const gap = index === 0 ? space.m : isSecond ? space.xl : paragraph.hasGap ? space.s : 0;
    return { paragraph, gap, isLast: index === all.length - 1 };
  });
}

interface Props {
  definition?: string;
  effect?: string;
  results: readonly HraResult[];
  /** Shows the values behind the rules; without them an empty first rule has nothing to open. */
  hasCheckValues?: boolean;
  /** Neither line heights in styled texts nor an end to long ranges. */
  isLoose?: boolean;
  /** Stands at the end. */
  footer?: ReactElement | null;
}

/** What a run of the risk engine says: what it is about, the rules behind it, and what to do. */
export function ReportView({
  definition = '',
  effect = '',
  results,
  hasCheckValues = true,
  isLoose = false,
  footer,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const parts = useMemo(() => {
    const [lead] = results;
    const values = hasCheckValues && lead ? lead.listKeyReportCheckResultVal : [];
    const about = rowsOf(readHtml([definition]), readHtml([effect]));
    return {
      about: about.length ? [{ title: I18n.t('keyReport.defAndEffect') }, ...about] : [],
      hasRules: Boolean(lead && (hasCheckValues || lead.ruleDescription)),
      rules: [
        ...(values.length ? [{ sources: sourcesOf(values) }] : []),
        ...values.map((value) => ({ value })),
        ...rowsOf(readHtml(results.map(({ ruleDescription }) => ruleDescription))),
      ],
      suggestions: lead ? [{ title: I18n.t('keyReport.suggest') }, ...rowsOf(readHtml(suggestionsOf(results)))] : [],
    };
  }, [definition, effect, results, hasCheckValues]);

  const rows = useMemo<Row[]>(() => {
    const { about, hasRules, rules, suggestions } = parts;
    const band = { title: I18n.t('keyReport.ruleTitle'), isOpen };
    return [...about, ...(hasRules ? [band] : []), ...(isOpen ? rules : []), ...suggestions];
  }, [parts, isOpen]);

  return (
    <FlatList
      data={rows}
      keyExtractor={(_row, index) => String(index)}
      renderItem={({ item }) => <ReportRow row={item} isLoose={isLoose} onToggle={setOpen} />}
      initialNumToRender={12}
      maxToRenderPerBatch={6}
      windowSize={7}
      ListFooterComponent={footer}
      style={styles.list}
    />
  );
}

interface RowProps {
  row: Row;
  isLoose: boolean;
  onToggle: (isOpen: boolean) => void;
}

const ReportRow = memo(function ReportRow({ row, isLoose, onToggle }: RowProps) {
  if ('title' in row) {
    const { title, isOpen } = row;
    return <Band title={title} isOpen={isOpen} onToggle={isOpen === undefined ? undefined : () => onToggle(!isOpen)} />;
  }
  if ('value' in row) return <CheckValueRow value={row.value} isLoose={isLoose} />;
  if ('sources' in row) {
    return (
      <View style={styles.sources}>
        <Text style={styles.label}>{I18n.t('keyReport.source')}</Text>
        <Text style={styles.source}>{row.sources}</Text>
      </View>
    );
  }
  return (
    <View style={[styles.text, { paddingTop: row.gap }, row.isLast && styles.last]}>
      <HtmlParagraph paragraph={row.paragraph} isLoose={isLoose} />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  text: { paddingHorizontal: 16, backgroundColor: color.white },
  // Each part and each band has its line below, so that no two meet.
  last: { paddingBottom: space.m, borderBottomWidth: hairline, borderBottomColor: color.bandLine },
  sources: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    gap: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  label: { ...text.body, color: color.ink },
  source: { ...text.sub, flex: 1, color: color.inkSoft, textAlign: 'right' },
});

import { type ReactNode, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { readHtml } from '../htmlText';
import type { HraResult } from '../keyReportRecords';
import { sourcesOf, suggestionsOf } from '../reportRules';
import { Band } from './Band';
import { CheckValueRow } from './CheckValueRow';
import { HtmlText } from './HtmlText';

interface Props {
  definition?: string;
  effect?: string;
  results: readonly HraResult[];
  /** Shows the values behind the rules; without them an empty first rule has nothing to open. */
  hasCheckValues?: boolean;
  /** Neither line heights in styled texts nor an end to long ranges. */
  isLoose?: boolean;
  /** Stands at the end. */
  children?: ReactNode;
}

/** What a run of the risk engine says: what it is about, the rules behind it, and what to do. */
export function ReportView({
  definition = '',
  effect = '',
  results,
  hasCheckValues = true,
  isLoose = false,
  children,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const texts = useMemo(
    () => ({
      definition: readHtml([definition]),
      effect: readHtml([effect]),
      rules: readHtml(results.map(({ ruleDescription }) => ruleDescription)),
      suggestions: readHtml(suggestionsOf(results)),
    }),
    [definition, effect, results],
  );

  const [lead] = results;
  const values = hasCheckValues && lead ? lead.listKeyReportCheckResultVal : [];
  const sources = sourcesOf(values);
  const hasRules = lead && (hasCheckValues || lead.ruleDescription);
  return (
    <FlatList
      data={isOpen ? values : []}
      keyExtractor={(_value, index) => String(index)}
      renderItem={({ item }) => <CheckValueRow value={item} isLoose={isLoose} />}
      style={styles.list}
      ListHeaderComponent={
        <>
          {(definition || effect) && (
            <>
              <Band title={I18n.t('keyReport.defAndEffect')} />
              <View style={styles.part}>
                <HtmlText paragraphs={texts.definition} isLoose={isLoose} />
                <HtmlText paragraphs={texts.effect} isLoose={isLoose} style={definition && effect && styles.apart} />
              </View>
            </>
          )}
          {hasRules && <Band title={I18n.t('keyReport.ruleTitle')} isOpen={isOpen} onToggle={() => setOpen(!isOpen)} />}
          {isOpen && values.length > 0 && (
            <View style={styles.sources}>
              <Text style={styles.label}>{I18n.t('keyReport.source')}</Text>
              <Text style={styles.source}>{sources}</Text>
            </View>
          )}
        </>
      }
      ListFooterComponent={
        <>
          {isOpen && <HtmlText paragraphs={texts.rules} isLoose={isLoose} style={styles.part} />}
          {lead && (
            <>
              <Band title={I18n.t('keyReport.suggest')} />
              <HtmlText paragraphs={texts.suggestions} isLoose={isLoose} style={styles.part} />
            </>
          )}
          {children}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Each part and each band has its line below, so that no two meet.
  part: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.white,
  },
  apart: { marginTop: 24 },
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

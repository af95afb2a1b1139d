/*
 * Two building blocks for the form of a query: a named line with a date, and a block for one
 * filter with its chosen options. Both are controlled from outside: they show the values they are
 * given, report through callbacks and keep nothing themselves.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { OutlinedDate, outline } from '../../../components/fields/OutlinedFields';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { FilterOption } from '../healthBookService';

interface DateFieldProps {
  name: string;
  /**
   * Formatted with showDate for display only; onChange hands on what OutlinedDate reports, without
   * converting it back.
   */
  date: string;
  onChange: (date: string) => void;
}

/** A line for one end of the span. */
export const DateField = ({ name, date, onChange }: DateFieldProps) => (
  <View style={styles.dateLine}>
    <Text style={styles.dateName}>{name}</Text>
    <View style={styles.date}>
      <OutlinedDate hasLabel={false} name={name} date={showDate(date, AppGlobal.formatDate, '')} onChange={onChange} />
    </View>
  </View>
);

interface ConditionProps {
  title: string;
  /**
   * Decides the layout. While empty, the head line carries the arrow that opens the list;
   * otherwise the head offers clearing instead, and the summary below becomes the way to the list.
   */
  chosen: readonly FilterOption[];
  onOpen: () => void;
  onClear: () => void;
}

/**
 * Labels 'Visit' and 'Tests' become 'Visit+Tests'. An empty list would give an empty string, but
 * Condition leaves the summary out then.
 */
const getSelectedText = (options: readonly FilterOption[]) => options.map(({ label }) => label).join('+');

/** What is chosen of one filter, and the way to its list. */
export const Condition = ({ title, chosen, onOpen, onClear }: ConditionProps) => (
  <View style={styles.condition}>
    <View style={styles.conditionHead}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {chosen.length > 0 ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${I18n.t('healthBook.clear')} ${title}`}
          onPress={onClear}
          style={styles.clear}
        >
          <Text style={styles.clearText}>{I18n.t('healthBook.clear')}</Text>
        </TouchableOpacity>
      ) : (
        <TouchableOpacity accessibilityRole="link" accessibilityLabel={title} onPress={onOpen} style={styles.open}>
          <Image source={images.btn_chart_next_wh} style={styles.arrow} />
        </TouchableOpacity>
      )}
    </View>
    {chosen.length > 0 && (
      <TouchableOpacity accessibilityRole="link" onPress={onOpen} style={styles.summary}>
        <Text style={styles.summaryText}>{getSelectedText(chosen)}</Text>
      </TouchableOpacity>
    )}
  </View>
);

/**
 * The fill of open is relative to conditionHead, so it covers the title but not the summary. The
 * clear button must not be laid out that way, or a tap on the title would drop the choice.
 */
const styles = StyleSheet.create({
  title: { ...text.title, flexShrink: 1, color: color.white },

  dateLine: { marginTop: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  dateName: { ...text.sub, width: 80, color: color.white },
  date: { flex: 1 },

  condition: { marginTop: 24 },
  conditionHead: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clear: { minHeight: 44, paddingLeft: 16, justifyContent: 'center' },
  clearText: { ...text.sub, color: color.white },
  // The whole line leads on, though only its end shows so.
  open: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { width: 24, height: 24 },
  summary: { ...outline, paddingVertical: 10, justifyContent: 'center' },
  summaryText: { ...text.sub, color: color.white },
});

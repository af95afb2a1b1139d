import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { OptionSheet, type OptionSheetProps } from './OptionSheet';
import { BalancedText } from '../text/BalancedText';
import { Text } from '../text/Text';
import { color } from '../theme';

export interface PickerOption {
  /** The number 1 and the text "1" are two keys. */
  key: string | number;
  /** A pair makes a row of two lines: title and subtitle. */
  label: string | readonly [title: string, subtitle: string];
  /** Makes it a header row, which can't be chosen. */
  section?: boolean;
}

export interface OptionLooks {
  optionStyle?: StyleProp<ViewStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
  sectionStyle?: StyleProp<ViewStyle>;
  sectionTextStyle?: StyleProp<TextStyle>;
}

interface Props<Option extends PickerOption> extends OptionSheetProps, OptionLooks {
  data: readonly Option[];
  selectedKey?: Option['key'] | null;
  onSelect: (option: Option) => void;
}

/** Lists options, with the chosen one marked. */
export const SelectSheet = <Option extends PickerOption>({
  data,
  selectedKey,
  onSelect,
  optionStyle,
  optionTextStyle,
  sectionStyle,
  sectionTextStyle,
  ...sheet
}: Props<Option>) => (
  <OptionSheet {...sheet}>
    {data.map((option) => {
      const { key, label, section } = option;
      const [title, subtitle] = typeof label === 'string' ? [label] : label;
      if (section) {
        return (
          <View key={key} style={[styles.section, sectionStyle]}>
            <Text accessibilityRole="header" numberOfLines={1} style={[styles.sectionText, sectionTextStyle]}>
              {title}
            </Text>
          </View>
        );
      }
      const isSelected = key === selectedKey;
      const isPair = subtitle !== undefined;
      return (
        <TouchableOpacity
          key={key}
          accessibilityRole="button"
          accessibilityState={{ selected: isSelected }}
          aria-current={isSelected || undefined}
          activeOpacity={0.6}
          onPress={() => onSelect(option)}
          style={[styles.option, isPair && styles.pair, optionStyle]}
        >
          <View style={[isPair ? styles.pairLines : styles.line, isSelected && styles.selected]}>
            <BalancedText
              numberOfLines={isPair ? 1 : 2}
              style={[styles.text, isPair ? styles.title : isSelected && styles.bold, optionTextStyle]}
            >
              {title}
            </BalancedText>
            {isPair && (
              <Text numberOfLines={1} style={[styles.text, styles.subtitle, optionTextStyle]}>
                {subtitle}
              </Text>
            )}
          </View>
        </TouchableOpacity>
      );
    })}
  </OptionSheet>
);

const rule = { borderBottomWidth: 1, borderBottomColor: color.bandLine };

const styles = StyleSheet.create({
  section: { ...rule, height: 56, padding: 16, justifyContent: 'center' },
  sectionText: { color: color.note, fontSize: 13, lineHeight: 18, textAlign: 'center' },
  option: rule,
  pair: { minHeight: 60, justifyContent: 'center' },
  line: { paddingVertical: 16, paddingHorizontal: 10 },
  pairLines: { paddingHorizontal: 10 },
  selected: {
    minHeight: 56,
    marginVertical: 6,
    paddingVertical: 0,
    justifyContent: 'center',
    backgroundColor: '#D5D5D5',
  },
  text: { color: color.sheetBlue, fontSize: 20, lineHeight: 25, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  title: { fontSize: 17, lineHeight: 22, textAlign: 'left' },
  subtitle: { marginTop: 6, fontSize: 15, lineHeight: 20, fontWeight: 'bold', textAlign: 'left' },
});

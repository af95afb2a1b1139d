import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';

interface Props {
  years: readonly string[];
  index: number;
  onChange: (index: number) => void;
}

/** The years that have records, side by side. */
export const YearStrip = ({ years, index, onChange }: Props) => (
  <View style={styles.strip}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} accessibilityRole="tablist">
      {years.map((year, at) => (
        <TolvyTouchableOpacity
          key={year}
          accessibilityRole="tab"
          aria-selected={at === index}
          activeOpacity={0.6}
          onPress={() => onChange(at)}
          style={styles.year}
        >
          <Text numberOfLines={1} style={[styles.text, at === index && styles.chosen]}>
            {year}
          </Text>
          {at === index && <View style={styles.bar} />}
        </TolvyTouchableOpacity>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    height: size.tab,
    paddingHorizontal: 4,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  year: { width: 70, alignItems: 'center', justifyContent: 'center' },
  text: { ...text.body, color: color.ink },
  chosen: { fontWeight: 'bold' },
  bar: { position: 'absolute', bottom: 0, width: 40, height: 3, backgroundColor: color.inkSoft },
});

import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

const SIGNS = [
  { icon: images.ic_calendar_healthreport, name: 'healthSchedule.healthCheck' },
  { icon: images.ic_calendar_appointment, name: 'healthSchedule.resvItem' },
] as const;

/** What the signs of the timeline mean. */
export const Legend = () => (
  <View style={styles.legend}>
    {SIGNS.map(({ icon, name }, index) => (
      <View key={name} style={[styles.sign, index > 0 && styles.next]}>
        <Image source={icon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {I18n.t(name)}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    height: 44,
    flexDirection: 'row',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  sign: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 8 },
  next: { borderLeftWidth: hairline, borderLeftColor: color.line },
  icon: { width: 24, height: 24 },
  name: { ...text.sub, flexShrink: 1, color: color.inkSoft },
});

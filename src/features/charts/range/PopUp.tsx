import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, radius, text } from '../../../components/theme';
import { DEVICE_W } from '../../../core/deviceConstants';
import { IS_EN } from '../../../i18n/localeUtils';

/** From the top of a chart to its axis. */
const HEIGHT = 250;
/** The box begins so far left of its bar, where there is room. */
const OVERHANG = 25;

/** How far the box has to move to stay on the screen; the line stays on the bar. */
function getLabelLeft(left: number, width: number) {
  const start = left - OVERHANG;
  if (start + width > DEVICE_W) return DEVICE_W - width;
  return Math.max(0, start);
}

interface Props {
  /** The place of the bar. */
  left: number;
  /** The widest that the box may get. */
  width: number;
  lineHeight: number;
  dates: readonly [string, string];
  children: ReactNode;
}

/** Tells a bar's values over the top of the chart. */
export const PopUp = ({ left, width, lineHeight, dates: [first, second], children }: Props) => (
  <>
    <View style={[styles.line, { left: left - 1, top: HEIGHT - lineHeight, height: lineHeight }]} />
    <View style={[styles.box, { left: getLabelLeft(left, width), maxWidth: width, height: HEIGHT - lineHeight }]}>
      <View style={styles.dates}>
        <Text style={styles.first}>{first}</Text>
        <Text style={popUpStyles.title}>{second}</Text>
      </View>
      <View style={styles.divider} />
      {children}
    </View>
  </>
);

interface ValueProps {
  title: string;
  color: string;
  isCentred?: boolean;
  children: ReactNode;
}

/** A value below its title. */
export const PopUpValue = ({ title, color: valueColor, isCentred = false, children }: ValueProps) => (
  <View style={isCentred && styles.centred}>
    <Text style={popUpStyles.title}>{title}</Text>
    <Text style={[styles.value, { color: valueColor }]}>{children}</Text>
  </View>
);

/** For what else stands in the box. */
export const popUpStyles = StyleSheet.create({
  title: { ...text.small, color: color.inkMuted },
  unit: { ...text.small, alignSelf: 'flex-end', marginBottom: 4, color: color.inkMuted },
});

const styles = StyleSheet.create({
  line: { position: 'absolute', width: 2, backgroundColor: color.white },
  box: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    // English words are longer, and the box no wider.
    gap: IS_EN ? 6 : 10,
    padding: 5,
    paddingHorizontal: IS_EN ? 6 : 10,
    borderRadius: radius.box,
    backgroundColor: color.white,
    ...lift,
  },
  dates: { alignItems: 'center' },
  centred: { alignItems: 'center' },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  first: { fontSize: 13, lineHeight: 18, color: color.ink },
  divider: { alignSelf: 'stretch', width: hairline, marginVertical: 4, backgroundColor: color.bandLine },
});

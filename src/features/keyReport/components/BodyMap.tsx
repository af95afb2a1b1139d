import { useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W } from '../../../core/deviceConstants';
import { IS_EN } from '../../../i18n/localeUtils';
import type { LatestKeyReport } from '../keyReportRecords';
import { getSeverityIcon, KEY_REPORT, type Organ } from '../organs';
import { BODY_HEIGHT, BodyDrawing } from './BodyDrawing';

/** So that the lowest buttons can be scrolled into view. */
const FOOT = 81;

interface Props {
  /** By organ; the others are shown, but can't be opened. */
  reports: Readonly<Record<string, LatestKeyReport>>;
  onOpen: (report: LatestKeyReport) => void;
}

/** A body whose organs are joined to buttons with their names. */
export function BodyMap({ reports, onOpen }: Props) {
  const [width, setWidth] = useState(DEVICE_W);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return (
    <View onLayout={measure} style={styles.map}>
      <BodyDrawing
        isWoman={AppGlobal.gender === 'F'}
        width={width}
        isActive={(keyCode) => Object.hasOwn(reports, keyCode)}
      />
      {KEY_REPORT.map((organ) => (
        <OrganButton key={organ.keyCode} organ={organ} report={reports[organ.keyCode]} onOpen={onOpen} />
      ))}
    </View>
  );
}

interface ButtonProps {
  organ: Organ;
  report?: LatestKeyReport;
  onOpen: (report: LatestKeyReport) => void;
}

function OrganButton({ organ, report, onOpen }: ButtonProps) {
  const sign = report && getSeverityIcon(report.severity);
  const isAlone = report && !sign;
  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[organ.text, report?.description].filter(Boolean).join(' ')}
      activeOpacity={0.8}
      disabled={!report}
      onPress={() => report && onOpen(report)}
      style={[styles.button, { top: organ.btnTop }, report && styles.active, isAlone && styles.alone]}
    >
      <Text
        numberOfLines={isAlone ? 2 : 1}
        style={[styles.label, isAlone ? styles.aloneLabel : styles.besideLabel, report && styles.activeLabel]}
      >
        {organ.text}
      </Text>
      {sign && <Image source={sign} style={styles.sign} />}
    </TolvyTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  map: { height: BODY_HEIGHT + FOOT },
  button: {
    position: 'absolute',
    right: 10,
    width: 140,
    height: size.button,
    // The long English names need all the room there is.
    paddingLeft: IS_EN ? 12 : 16,
    paddingRight: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.button,
    backgroundColor: color.band,
  },
  active: { backgroundColor: color.primary },
  alone: { justifyContent: 'center', paddingHorizontal: 0 },
  label: { ...text.sub, ...(IS_EN && { fontSize: 10, lineHeight: 14 }), color: color.off },
  besideLabel: { flex: 1 },
  activeLabel: { color: color.white },
  aloneLabel: { width: 80, textAlign: 'center' },
  sign: { width: 20, height: 20 },
});

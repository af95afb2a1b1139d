import { useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W } from '../../../core/deviceConstants';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import type { LatestKeyReport } from '../keyReportRecords';
import { getSeverityIcon, KEY_REPORT, type Organ } from '../organs';

const BODY_HEIGHT = 600;
/** So that the lowest buttons can be scrolled into view. */
const FOOT = 81;
const BUTTON_ROOM = 150;
const POINT = 3.5;
/** Higher lines bend earlier, or they would cross. */
const HIGH = 200;

type Reports = Readonly<Record<string, LatestKeyReport>>;

/** From the rim of the point on the body to the middle of the button's left side. */
function lineOf({ pointLeft, pointTop, btnTop }: Organ, end: number) {
  const x = pointLeft + 2 * POINT;
  const y = pointTop + POINT;
  const buttonY = btnTop + size.button / 2;
  if (Math.abs(buttonY - y) < 1) return `M${x} ${y} H${end}`;
  const bend = x + (buttonY - y > HIGH ? 0.27 : 0.6) * (end - x);
  return `M${x} ${y} C${bend} ${y} ${bend} ${buttonY} ${end} ${buttonY}`;
}

interface Props {
  /** By organ; the others are shown, but can't be opened. */
  reports: Reports;
  onOpen: (report: LatestKeyReport) => void;
}

/** A body whose organs are joined to buttons with their names. */
export function BodyMap({ reports, onOpen }: Props) {
  const [width, setWidth] = useState(DEVICE_W);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  const isActive = ({ keyCode }: Organ) => Object.hasOwn(reports, keyCode);
  // Organs may share a point; the one that can be opened lies on top.
  const drawn = [...KEY_REPORT].sort((one, other) => Number(isActive(one)) - Number(isActive(other)));
  return (
    <View onLayout={measure} style={styles.map}>
      <Image source={AppGlobal.gender === 'F' ? images.image_woman : images.image_man} style={styles.body} />
      <Svg width={width} height={BODY_HEIGHT} style={styles.lines}>
        {drawn.map((organ) => {
          const path = lineOf(organ, width - BUTTON_ROOM);
          const tint = isActive(organ) ? color.primary : color.off;
          const centre = { cx: organ.pointLeft + POINT, cy: organ.pointTop + POINT };
          return (
            <G key={organ.keyCode} fill="none">
              <Path d={path} stroke={color.white} strokeWidth={4} strokeOpacity={0.6} />
              <Path d={path} stroke={tint} strokeWidth={1.5} />
              <Circle {...centre} r={POINT} fill={color.white} />
              <Circle {...centre} r={POINT - 1} fill={tint} />
            </G>
          );
        })}
      </Svg>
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
  body: { position: 'absolute', top: 0, left: 0, width: 200, height: BODY_HEIGHT },
  lines: { position: 'absolute', top: 0, left: 0 },
  button: {
    position: 'absolute',
    right: 10,
    width: 140,
    height: size.button,
    paddingLeft: 16,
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

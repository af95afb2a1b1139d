import { Image, StyleSheet, View } from 'react-native';
import { at } from '../../../components/guide/GuidePicture';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { IS_EN } from '../../../i18n/localeUtils';
import { BODY_HEIGHT, BodyDrawing } from '../components/BodyDrawing';
import { getSeverityIcon, KEY_REPORT } from '../organs';
import { GuidePhone } from './GuidePhone';

const SCALE = 0.68;
const SCREEN = { left: 63, top: 70, width: 250 };
const FOUND = new Map([
  ['Brain', 'INFO'],
  ['stroke', 'ERROR'],
  ['allergy', 'WARN'],
]);
/** Allergy's button lies a little lower than its place in the column. */
const topOf = (keyCode: string, index: number) => 80 + 40 * index + (keyCode === 'allergy' ? 2 : 0);

/** The body map, with findings on three organs. */
export const MapPicture = () => (
  <GuidePhone width={SCREEN.width}>
    <View style={styles.map}>
      <BodyDrawing isWoman width={SCREEN.width / SCALE} isActive={(keyCode) => FOUND.has(keyCode)} />
    </View>
    {KEY_REPORT.map(({ keyCode, text }, index) => {
      const isFound = FOUND.has(keyCode);
      const sign = getSeverityIcon(FOUND.get(keyCode) ?? '');
      return (
        <View key={keyCode} style={[at(211, topOf(keyCode, index), 95, 30), styles.button, isFound && styles.found]}>
          <Text numberOfLines={1} style={[styles.label, isFound && styles.foundLabel]}>
            {text}
          </Text>
          {sign && <Image source={sign} style={styles.sign} />}
        </View>
      );
    })}
  </GuidePhone>
);

const styles = StyleSheet.create({
  map: {
    ...at(SCREEN.left, SCREEN.top, SCREEN.width / SCALE, BODY_HEIGHT),
    transform: [{ scale: SCALE }],
    transformOrigin: 'top left',
  },
  button: {
    // The long English names need all the room there is.
    paddingLeft: IS_EN ? 9 : 15,
    paddingRight: 9,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 15,
    backgroundColor: color.band,
  },
  found: { backgroundColor: color.primary },
  label: { flex: 1, fontSize: IS_EN ? 8 : 11, lineHeight: 16, color: color.note },
  foundLabel: { color: color.white },
  sign: { width: 14, height: 14 },
});

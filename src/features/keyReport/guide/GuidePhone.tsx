import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { at, GuidePicture, PICTURE_HEIGHT, PICTURE_WIDTH } from '../../../components/guide/GuidePicture';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';

const DISC = 230;
const RIM = 4;

interface Props {
  /** Of the phone's screen; it stands in the middle. */
  width: number;
  children: ReactNode;
}

/** A picture of a phone that shows a screen of the key report, cut by its lower edge. */
export const GuidePhone = ({ width, children }: Props) => {
  const left = Math.ceil((PICTURE_WIDTH - width) / 2);
  return (
    <GuidePicture style={styles.picture}>
      <View style={styles.disc} />
      <View style={[at(left - RIM, 9, width + 2 * RIM, 2 * PICTURE_HEIGHT), styles.phone]} />
      <View style={[at(left, 31, width, 40), styles.bar]}>
        <Text style={styles.title}>{I18n.t('menu.label.KeyReportNavigator')}</Text>
      </View>
      {children}
    </GuidePicture>
  );
};

interface BandProps {
  title: string;
  /** Its place and looks. */
  style: StyleProp<ViewStyle>;
  fontSize: number;
}

/** The head of a part of the screen. */
export const GuideBand = ({ title, style, fontSize }: BandProps) => (
  <View style={[styles.band, style]}>
    <Text numberOfLines={1} style={[styles.bandTitle, { fontSize }]}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: radius.card, backgroundColor: color.tint },
  disc: { ...at(PICTURE_WIDTH / 2 - DISC, 18, 2 * DISC, 2 * DISC), borderRadius: DISC, backgroundColor: '#F3F7FA' },
  phone: { borderWidth: RIM, borderColor: '#2F5B86', borderRadius: 24, backgroundColor: color.white },
  bar: { borderBottomWidth: hairline, borderBottomColor: color.line },
  title: { marginTop: 19, fontSize: 11, lineHeight: 16, fontWeight: 'bold', color: color.ink, textAlign: 'center' },
  band: { justifyContent: 'center', paddingHorizontal: 11, backgroundColor: color.band },
  bandTitle: { lineHeight: 16, color: color.inkMuted },
});

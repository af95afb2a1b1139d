import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color as colors, text } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';

export interface ReservationRow {
  label: string;
  value?: string;
  /** Of the value. */
  color?: string;
  /** In place of the value, a text of the service with its own looks and links. */
  html?: string;
}

interface Props {
  rows: readonly ReservationRow[];
}

/** Like the values above it, where the text has no looks of its own. */
const HTML_LOOK = `<style>body{margin:10px 16px;font-size:17px;line-height:26px;color:${colors.inkSoft}}h1,h2,h3,h4,p{margin:0 0 10px;font-size:inherit}a{color:${colors.primary}}</style>`;

/** What each line is called, and below it what it says. */
export const ReservationRows = ({ rows }: Props) =>
  rows.map(({ label, value, color = colors.inkSoft, html }) => (
    <View key={label}>
      <View style={sharedStyles.th}>
        <Text style={sharedStyles.thTxt}>{label}</Text>
      </View>
      {html === undefined ? (
        <Text style={[styles.value, { color }]}>{value || '-'}</Text>
      ) : (
        <View style={styles.ground}>
          <WebPage html={HTML_LOOK + html} title={label} />
        </View>
      )}
    </View>
  ));

/** A reservation, read from top to bottom. */
export const ReservationPage = ({ picture, rows }: Props & { picture: ImageSourcePropType }) => (
  <ScrollView tabIndex={0}>
    <Image source={picture} resizeMode="cover" style={styles.picture} />
    <ReservationRows rows={rows} />
  </ScrollView>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 192 },
  ground: { backgroundColor: colors.white },
  value: { ...text.body, paddingHorizontal: 16, paddingVertical: 11, backgroundColor: colors.white },
});

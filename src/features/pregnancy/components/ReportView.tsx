import { Image, StyleSheet, View } from 'react-native';
import { TolvyTextField } from '../../../components/fields/TolvyTextField';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { fieldsOf } from '../reportForm';
import { DELIVERY, type MaternalRecord, PREGNANCY } from '../reports';

const HAS_PAIRS = DEVICE_W >= 360 && !IS_EN;

/** What was reported. Only a pregnancy has its weeks; all other types show the day of birth. */
export const ReportView = ({ report }: { report: MaternalRecord }) => (
  <>
    <View style={styles.banner}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t('pregnancy.latestData')}
      </Text>
      <Image source={images.bg_image_pregnancy_nodata} style={styles.picture} />
    </View>
    <View style={styles.fields}>
      {fieldsOf(report.informType === PREGNANCY ? PREGNANCY : DELIVERY).map(({ id, filedAs, isShort }) => (
        <View key={id} style={isShort && HAS_PAIRS ? styles.half : styles.whole}>
          <TolvyTextField name={I18n.t(`pregnancy.${id}`)} value={report[filedAs]} containerStyle={styles.field} />
        </View>
      ))}
    </View>
  </>
);

const GAP = 15;

const styles = StyleSheet.create({
  banner: {
    height: 72,
    paddingHorizontal: GAP,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.tint,
  },
  title: { ...text.heading, flexShrink: 1, color: color.ink },
  picture: { width: 121, height: 70, alignSelf: 'flex-end' },
  fields: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: GAP / 2,
    paddingBottom: 16,
    backgroundColor: color.white,
  },
  whole: { width: '100%' },
  half: { width: '50%' },
  field: { marginHorizontal: GAP / 2 },
});

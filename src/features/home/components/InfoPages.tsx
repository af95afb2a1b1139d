import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { FullPage } from '../../../components/page/FullPage';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { type TypeIndex, TYPE_INDEX } from '../../charts/vitalSigns';

const t = (key: TextKey) => I18n.t(key);

interface PageProps {
  isVisible: boolean;
  doClose: () => void;
}

const Picture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="cover" style={styles.picture} />
);
const Paragraph = ({ children }: { children: string }) => <Text style={styles.paragraph}>{children}</Text>;

// Resting heart rates

const born = () => t('home.heartRate.info.born');
const month = () => t('home.heartRate.info.month');
const age = () => t('home.heartRate.info.age');

/** Stage, ages and beats a minute. */
const heartRates = (): [stage: string, ages: string, normal: string][] => [
  [t('home.heartRate.info.0'), `${born()}-1${month()}`, '130-150'],
  [t('home.heartRate.info.1'), `1${month()}-2${age()}`, '125-135'],
  [t('home.heartRate.info.2'), `2${age()}-12${age()}`, '65-105'],
  [t('home.heartRate.info.3'), `12${age()}-20${age()}`, '65-100'],
  [t('home.heartRate.info.4'), `20${age()}-65${age()}`, '60-100'],
  [t('home.heartRate.info.5'), `65${age()}`, '60-100'],
];
const heartRatesUscu = (): [ages: string, normal: string][] => [
  [t('home.heartRate.info.age'), t('home.heartRate.info.heartRate')],
  [t('home.heartRate.info.uscu.0'), '85-205'],
  [t('home.heartRate.info.uscu.1'), '100-190'],
  [t('home.heartRate.info.uscu.2'), '60-140'],
  [t('home.heartRate.info.uscu.3'), '60-100'],
  [t('home.heartRate.info.uscu.4'), '60-100'],
  [t('home.heartRate.info.uscu.form'), ''],
];

const HeartRateModal = ({ isVisible, doClose }: PageProps) => (
  <FullPage isVisible={isVisible} title={t('home.heartRate.info.title')} onClose={doClose}>
    <ScrollView tabIndex={0}>
      {AppGlobal.isUSCU
        ? heartRatesUscu().map(([ages, normal]) => (
            <View key={ages} style={styles.rate}>
              <Text style={styles.stage}>{ages}</Text>
              {normal !== '' && <Text style={styles.normal}>{normal}</Text>}
            </View>
          ))
        : heartRates().map(([stage, ages, normal]) => (
            <View key={stage} style={styles.rate}>
              <Text style={styles.stage}>{stage}</Text>
              <Text style={[styles.ages, IS_EN && styles.smallAges]}>{ages}</Text>
              <Text style={styles.normal}>{normal}</Text>
            </View>
          ))}
    </ScrollView>
  </FullPage>
);

// Classes of blood pressure

const PRESSURES = [
  ['home.bloodPressure.info.0', '<=90', 'home.bloodPressure.info.and', '<=60'],
  ['home.bloodPressure.info.1', '< 120', 'home.bloodPressure.info.and', '< 80'],
  ['home.bloodPressure.info.2', '120-139', 'home.bloodPressure.info.or', '80-89'],
  ['home.bloodPressure.info.3', '140-159', 'home.bloodPressure.info.or', '90-99'],
  ['home.bloodPressure.info.4', '160-179', 'home.bloodPressure.info.or', '100-109'],
  ['home.bloodPressure.info.5', '≧180', 'home.bloodPressure.info.or', '≧110'],
] as const;

const BloodPressureModal = ({ isVisible, doClose }: PageProps) => (
  <FullPage isVisible={isVisible} title={t('home.bloodPressure.info.title')} onClose={doClose}>
    <ScrollView tabIndex={0} contentContainerStyle={styles.pressures}>
      <View style={[styles.pressure, styles.head]}>
        <Text style={[styles.kind, styles.headText]}>{t('home.bloodPressure.info.type')}</Text>
        <View style={styles.limits}>
          <Text style={[styles.headLimit, styles.headText]}>{t('healthRecord.bloodPressure.systolicType')}</Text>
          <Text style={[styles.headLimit, styles.headText, styles.divided]}>
            {t('healthRecord.bloodPressure.diastolicType')}
          </Text>
        </View>
      </View>
      {PRESSURES.map(([kind, systolic, joined, diastolic]) => (
        <View key={kind} style={styles.pressure}>
          <View style={[styles.kind, styles.kindCell]}>
            <Text style={styles.kindText}>{t(kind)}</Text>
          </View>
          <View style={styles.limits}>
            <Text style={[styles.limit, styles.systolic]}>{systolic}</Text>
            <Text style={styles.joined}>{t(joined)}</Text>
            <Text style={styles.limit}>{diastolic}</Text>
          </View>
        </View>
      ))}
      <Paragraph>{t('home.bloodPressure.info.desc')}</Paragraph>
    </ScrollView>
  </FullPage>
);

// Advice

const SLEEP_ADVICE = [
  'home.sleep.info.item.1',
  'home.sleep.info.item.2',
  'home.sleep.info.item.3',
  'home.sleep.info.item.4',
  'home.sleep.info.item.5',
  'home.sleep.info.item.6',
] as const;

const SleepModal = ({ isVisible, doClose }: PageProps) => (
  <FullPage isVisible={isVisible} title={t('home.sleep.info.title')} onClose={doClose}>
    <ScrollView tabIndex={0} contentContainerStyle={styles.advice}>
      <Picture source={images.bg_image_sleep_info} />
      <Paragraph>{t('home.sleep.info.content')}</Paragraph>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('home.sleep.info.item.title')}
      </Text>
      <Paragraph>{SLEEP_ADVICE.map(t).join('\n')}</Paragraph>
    </ScrollView>
  </FullPage>
);

const ActivityModal = ({ isVisible, doClose }: PageProps) => (
  <FullPage isVisible={isVisible} title={t('home.activity.info.title')} onClose={doClose}>
    <ScrollView tabIndex={0} contentContainerStyle={styles.advice}>
      <Picture source={images.bg_image_activity_info} />
      {AppGlobal.isUSCU ? (
        <>
          <Text style={styles.paragraph}>
            {t('home.activity.info.uscu.contentPrefix')}
            <Text style={styles.source}>{t('home.activity.info.uscu.from')}</Text>
            {t('home.activity.info.uscu.contentSuffix')}
          </Text>
          <Paragraph>{t('home.activity.info.uscu.content2')}</Paragraph>
          <Text style={styles.paragraph}>
            <Text style={styles.tip}>{t('home.activity.info.uscu.tip')}</Text>
            {t('home.activity.info.uscu.tipContent')}
          </Text>
          <Paragraph>{t('home.activity.info.uscu.reference')}</Paragraph>
        </>
      ) : (
        <Paragraph>{t('home.activity.info.content')}</Paragraph>
      )}
    </ScrollView>
  </FullPage>
);

interface Props {
  /** The vital sign that is explained, if any. */
  typeIndex: TypeIndex | null;
  doClose: () => void;
}

/** What is normal, and what helps: a page for each vital sign but glucose. */
export const InfoPages = ({ typeIndex, doClose }: Props) => (
  <>
    <HeartRateModal isVisible={typeIndex === TYPE_INDEX.heartRate} doClose={doClose} />
    <BloodPressureModal isVisible={typeIndex === TYPE_INDEX.bloodPressure} doClose={doClose} />
    <ActivityModal isVisible={typeIndex === TYPE_INDEX.activity} doClose={doClose} />
    <SleepModal isVisible={typeIndex === TYPE_INDEX.sleep} doClose={doClose} />
  </>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: 209 },
  paragraph: { ...text.reading, marginHorizontal: 16, marginTop: 20, color: color.inkSoft, textAlign: 'justify' },
  heading: { ...text.title, marginHorizontal: 16, marginTop: 20, color: color.ink },
  advice: { paddingBottom: 54 },
  source: { fontStyle: 'italic' },
  tip: { fontWeight: 'bold' },

  rate: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 11,
    gap: 8,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  stage: { ...text.body, flex: 3, color: color.ink },
  ages: { ...text.body, flex: 2.4, color: color.inkSoft },
  smallAges: text.small,
  normal: { ...text.body, flex: 2, color: color.ink, textAlign: 'right' },

  pressures: { paddingTop: 16, paddingBottom: 32, gap: 2 },
  pressure: { minHeight: 60, flexDirection: 'row', gap: 2 },
  head: { minHeight: 32 },
  headText: {
    ...text.caption,
    lineHeight: 32,
    color: color.white,
    backgroundColor: color.primary,
    textAlign: 'center',
  },
  headLimit: { flex: 1 },
  divided: { borderLeftWidth: 2, borderLeftColor: color.white },
  kind: { width: 113, textAlign: 'center' },
  kindCell: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.band },
  kindText: { ...text.sub, color: color.inkSoft, textAlign: 'center' },
  limits: { flex: 1, flexDirection: 'row', alignItems: 'center', backgroundColor: color.band },
  limit: { ...text.body, flex: 1, color: color.ink },
  systolic: { textAlign: 'right' },
  joined: { ...text.caption, width: 52, color: color.inkMuted, textAlign: 'center' },
});

import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Pager } from '../../../components/page/Pager';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { BalancedText } from '../../../components/text/BalancedText';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W, IS_SMALLER_DEVICE, PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';

const cards = [
  {
    title: I18n.t('featuresIntroduce.introduction.0.title'),
    subTitle: I18n.t('featuresIntroduce.introduction.0.subTitle'),
    picture: IS_SMALLER_DEVICE ? images.card_funcintro_11x : images.card_funcintro_1,
  },
  {
    title: I18n.t('featuresIntroduce.introduction.1.title'),
    subTitle: I18n.t('featuresIntroduce.introduction.1.subTitle'),
    picture: IS_SMALLER_DEVICE ? images.card_funcintro_21x : images.card_funcintro_2,
  },
  {
    title: I18n.t('featuresIntroduce.introduction.2.title'),
    subTitle: I18n.t('featuresIntroduce.introduction.2.subTitle'),
    picture: IS_SMALLER_DEVICE ? images.card_funcintro_31x : images.card_funcintro_3,
  },
  {
    title: I18n.t('featuresIntroduce.introduction.3.title'),
    subTitle: I18n.t('featuresIntroduce.introduction.3.subTitle'),
    picture: IS_SMALLER_DEVICE ? images.card_funcintro_41x : images.card_funcintro_4,
  },
];

const guides = [
  { icon: images.ic_iotapply_fi, name: I18n.t('featuresIntroduce.iotApplication'), route: 'IotApplication' },
  { icon: images.ic_iotsync_fi, name: I18n.t('featuresIntroduce.iotLink'), route: 'IotLink' },
  { icon: images.ic_key_fi, name: I18n.t('featuresIntroduce.keyReport'), route: 'KeyReportIntro' },
] as const;

/** Introduces the app, and leads to its guides. */
export function FeaturesIntroduce() {
  const { navigate } = useAppNavigation();
  const hasKeyReport = AppGlobal.navigatorIncluded.includes('KeyReportNavigator');
  return (
    <ScreenPage>
      <ScrollView>
        <Pager
          name={I18n.t('menu.label.FeaturesIntroduceNavigator')}
          pages={cards}
          renderPage={({ title, subTitle, picture }) => (
            <View style={styles.card}>
              <Image source={picture} resizeMode="stretch" style={styles.picture} />
              <View style={styles.texts}>
                <Text style={styles.title}>{title}</Text>
                <BalancedText style={styles.subTitle}>{subTitle}</BalancedText>
              </View>
            </View>
          )}
          style={styles.pager}
        />
        <View style={styles.guides}>
          {guides
            .filter(({ route }) => route !== 'KeyReportIntro' || hasKeyReport)
            .map(({ icon, name, route }) => (
              <TolvyTouchableOpacity
                key={route}
                accessibilityRole="button"
                onPress={() => navigate(route)}
                style={styles.guide}
              >
                <Image source={icon} style={styles.icon} />
                <View style={styles.line}>
                  <Text style={styles.name}>{name}</Text>
                  <Image source={images.ic_tablecell_arrow_right_blue} style={styles.arrow} />
                </View>
              </TolvyTouchableOpacity>
            ))}
        </View>
      </ScrollView>
    </ScreenPage>
  );
}

const TEXTS_TOP = (PHONE_OS === 'ios' ? 188 : 178) - (IS_SMALLER_DEVICE ? 17 : 0);

const styles = StyleSheet.create({
  pager: { height: 301 },
  card: { marginTop: 12, marginHorizontal: 10 },
  picture: { width: DEVICE_W - 20, height: 252 },
  texts: { position: 'absolute', top: TEXTS_TOP, left: 20, right: 20 },
  title: { ...text.title, color: color.ink, textAlign: 'center' },
  subTitle: {
    ...text.sub,
    // Its two lines have to end above the card's edge.
    ...(IS_EN && { fontSize: 13, lineHeight: 16 }),
    color: color.primary,
    textAlign: 'center',
  },
  guides: { borderTopWidth: hairline, borderTopColor: color.line, backgroundColor: color.white },
  guide: { height: size.iconRow, paddingLeft: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40 },
  line: {
    flex: 1,
    height: '100%',
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  name: { ...text.body, color: color.ink },
  arrow: { width: 8, height: 13 },
});

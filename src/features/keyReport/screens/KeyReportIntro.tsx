import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Pager } from '../../../components/page/Pager';
import { BalancedText } from '../../../components/text/BalancedText';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { MapPicture } from '../guide/MapPicture';
import { OrganPicture, RulesPicture, SuggestionsPicture } from '../guide/OrganPictures';

interface Card {
  title: string;
  /** The button of its bar. */
  bar: string;
  Picture: ComponentType;
}

const cards: Card[] = [
  {
    title: I18n.t('keyReportIntro.introduction.0.title'),
    bar: I18n.t('keyReportIntro.introduction.0.bar'),
    Picture: MapPicture,
  },
  {
    title: I18n.t('keyReportIntro.introduction.1.title'),
    bar: I18n.t('keyReportIntro.introduction.1.bar'),
    Picture: OrganPicture,
  },
  {
    title: I18n.t('keyReportIntro.introduction.2.title'),
    bar: I18n.t('keyReportIntro.introduction.2.bar'),
    Picture: RulesPicture,
  },
  {
    title: I18n.t('keyReportIntro.introduction.3.title'),
    bar: I18n.t('keyReportIntro.introduction.3.bar'),
    Picture: SuggestionsPicture,
  },
];

/** Explains the key report on four cards. */
export const KeyReportIntro = () => (
  <Pager
    name={I18n.t('menu.label.KeyReportNavigator')}
    pages={cards}
    renderPage={(card) => <GuideCard {...card} />}
    style={styles.page}
  />
);

function GuideCard({ title, bar, Picture }: Card) {
  const barTop = useBarTop();
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.card}>
      <View style={[styles.bar, { marginTop: barTop }]}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
          {I18n.t('menu.label.KeyReportNavigator')}
        </Text>
        <HeaderButton side="right" text={bar} onPress={goBack} />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Picture />
        <BalancedText style={styles.title}>{title}</BalancedText>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  card: { flex: 1 },
  bar: { height: size.header, alignItems: 'flex-end', justifyContent: 'center' },
  name: {
    ...text.title,
    ...(IS_SMALLER_DEVICE && { fontSize: 13 }),
    position: 'absolute',
    left: 88,
    right: 88,
    color: color.ink,
    textAlign: 'center',
  },
  // The dots stand below, not over the end of a long sentence.
  scroll: { marginBottom: 40 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...text.sub,
    marginTop: 16,
    marginBottom: 16,
    marginHorizontal: 26,
    color: color.inkSoft,
    textAlign: 'center',
  },
});

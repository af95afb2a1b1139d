import { type GuideCard, GuidePages } from '../../../components/guide/GuidePages';
import { I18n } from '../../../i18n/I18n';
import { MapPicture } from '../guide/MapPicture';
import { OrganPicture, RulesPicture, SuggestionsPicture } from '../guide/OrganPictures';

const cards: GuideCard[] = [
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
export const KeyReportIntro = () => <GuidePages name={I18n.t('menu.label.KeyReportNavigator')} cards={cards} />;

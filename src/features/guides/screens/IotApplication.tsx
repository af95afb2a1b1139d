import { type GuideCard, GuidePages } from '../../../components/guide/GuidePages';
import { I18n } from '../../../i18n/I18n';
import { ActivityMockUp } from '../mockUps/ActivityMockUp';
import { caption } from '../caption';
import { HealthRecordMockUp } from '../mockUps/HealthRecordMockUp';
import { HomeMockUp } from '../mockUps/HomeMockUp';

const cards: GuideCard[] = [
  {
    title: caption(I18n.t('iotApplication.introduction.0.title')),
    bar: I18n.t('iotApplication.introduction.0.bar'),
    Picture: HomeMockUp,
  },
  {
    title: caption(I18n.t('iotApplication.introduction.1.title')),
    bar: I18n.t('iotApplication.introduction.1.bar'),
    Picture: ActivityMockUp,
  },
  {
    title: caption(I18n.t('iotApplication.introduction.2.title')),
    bar: I18n.t('iotApplication.introduction.2.bar'),
    Picture: HealthRecordMockUp,
  },
];

/** Shows where the data of devices appear. */
export const IotApplication = () => <GuidePages name={I18n.t('menu.label.IotApplicationNavigator')} cards={cards} />;

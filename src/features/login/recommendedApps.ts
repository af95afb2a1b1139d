import { appConfig } from '../../core/appConfig';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';

const TITLES = { ozvinLife: 'OZVIN LiFE', Weighly: 'Weighly', Slumbra: 'Slumbra alarm clock' };

const appOf = (name: keyof typeof TITLES, urlParams = '') => ({
  name,
  title: TITLES[name],
  description: I18n.t(`menu.title.apps.${name}`),
  ...appConfig.recommendedApps[name],
  /** Goes behind the scheme when the app is opened. */
  urlParams,
  icon: images[`ic_app_${name}`],
});
export type RecommendedApp = ReturnType<typeof appOf>;

/** Apps that go well with this one. */
export const getAllRecommendApps = (): RecommendedApp[] => [
  appOf('ozvinLife', 'requests'),
  appOf('Weighly'),
  appOf('Slumbra'),
];

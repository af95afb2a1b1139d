import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';

/** The weekdays from Sunday. */
export const DAYS = ([0, 1, 2, 3, 4, 5, 6] as const).map((day) => I18n.t(`glucose.days.${day}`));

/** The ranges of the glucose diary in days. The last one is searched for by its dates. */
export const SEARCH_ITEMS = [
  { key: 0, txt: I18n.t('glucose.manager.days.today') },
  { key: 3, txt: I18n.t('glucose.manager.days.day_3') },
  { key: 7, txt: I18n.t('glucose.manager.days.day_7') },
  { key: 14, txt: I18n.t('glucose.manager.days.day_14') },
  { key: 30, txt: I18n.t('glucose.manager.days.day_30') },
  { key: -1, txt: '' },
] as const;

/** In the order of `GLUCOSE_TYPES`. */
export const GLUCOSE_TYPE_IMAGES = [
  images.ic_wake,
  images.ic_beforesleep,
  images.ic_midnight,
  images.ic_Beforemeal,
  images.ic_aftermeal,
  images.ic_beforeexercise,
  images.ic_afterexercise,
  images.ic_others,
] as const;

import { I18n } from '../i18n/I18n';
import { type ScreenName, titles } from './routes';

export const titleOf = (name: ScreenName) => {
  const key = titles[name];
  return key ? I18n.t(key) : '';
};

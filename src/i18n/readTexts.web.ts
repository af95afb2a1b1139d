import type { Locale } from './languageCodes';
import type { Texts } from './zh-TW';

const files: Record<Locale, () => Promise<Texts>> = {
  'zh-TW': async () => (await import('./zh-TW')).zhTW,
  'zh-CN': async () => (await import('./zh-CN')).zhCN,
  en: async () => (await import('./en')).en,
};

const NOT_CONNECTED: Record<Locale, string> = {
  'zh-TW': '無法連線上網，請檢查網路狀態',
  'zh-CN': '无法连线上网，请检查网路状态',
  en: 'Unable to connect to the Internet, please check the network status',
};
const PAUSE = 2000;

/** Browsers fetch the language in use. Without it there is nothing to show, so this tries until it comes. */
export async function readTexts(locale: Locale): Promise<Texts> {
  try {
    return await files[locale]();
  } catch (error) {
    console.warn('[TOLVY_Mobile]I18n error:', error);
    document.getElementById('root')?.replaceChildren(NOT_CONNECTED[locale]);
    await new Promise((next) => setTimeout(next, PAUSE));
    return readTexts(locale);
  }
}

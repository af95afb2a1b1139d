const TAGS: Record<string, string> = { 'zh-TW': 'zh-Hant-TW', 'zh-CN': 'zh-Hans-CN', en: 'en' };

/** Browsers choose the shapes of Chinese characters by the language of the page. */
export const setPageLanguage = (locale: string) => {
  document.documentElement.lang = TAGS[locale] ?? locale;
};

import { en } from './en';
import type { Locale } from './languageCodes';
import { zhCN } from './zh-CN';
import { type Texts, zhTW } from './zh-TW';

const tables: Record<Locale, () => Texts> = { 'zh-TW': () => zhTW, 'zh-CN': () => zhCN, en: () => en };

/** Phones have all languages at hand. */
export const readTexts = (locale: Locale): Texts | Promise<Texts> => tables[locale]();

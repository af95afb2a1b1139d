import * as v from 'valibot';
import { appConfig } from '../core/appConfig';
import { parse } from '../core/parse';
import { deviceLanguage } from '../core/ports/deviceLanguage';
import { nativeFileStore } from '../core/storage/nativeFileStore';
import { getDeviceLanguageCode, getServerLanguageCode } from './languageCodes';
import { readTexts } from './readTexts';
import type { TextKey, Texts } from './zh-TW';

const storedList = v.array(v.looseObject({ languageCode: v.string(), device: v.optional(v.boolean()) }));

/** The service's code of the language to start with, null when neither the list nor the phone names one. */
export function chooseLanguage(readList: () => string, deviceTag: string | null | undefined): string | null {
  try {
    const listText = readList();
    console.log('I18n[getLanguagesFromDevice] :', listText);
    if (!listText) return appConfig.defaultLanguageCode;
    const list = parse(storedList, JSON.parse(listText));
    const [only] = list;
    if (only && list.length === 1) return only.languageCode;
    return list.findLast((entry) => entry.device)?.languageCode ?? getServerLanguageCode(deviceTag);
  } catch (error) {
    console.warn('[TOLVY_Mobile]I18n error:', error);
    return appConfig.defaultLanguageCode;
  }
}

console.log('[TOLVY_Mobile]Opening getLanguagesFromDevice................');
const serverLocale = chooseLanguage(nativeFileStore.getLanguagesFromDevice, deviceLanguage());
const locale = getDeviceLanguageCode(serverLocale);

// Nothing is drawn before they are there.
let texts!: Texts;
const take = (read: Texts) => {
  texts = read;
};
const read = readTexts(locale);
const reading = read instanceof Promise ? read.then(take) : take(read);

/** Runs it when the texts are there: at once on phones, in browsers after a moment. */
export const withTexts = (start: () => void) => (reading ? void reading.then(start) : start());

type Values = Record<string, string | number>;

const fill = (text: string, values: Values = {}) =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));

/** The texts in the language of this run; a switch takes effect when the app starts anew. */
export const I18n = {
  /** "zh-TW", "zh-CN" or "en". */
  locale,
  /** The service's code of the language ("zh_TW"), null when the phone's language is none of ours. */
  serverLocale,
  /** The text of a key, with each `{{name}}` replaced by the value of that name. */
  t: (key: TextKey, values?: Values) => fill(texts[key], values),
  /** The text of a key that is put together from data, or else the given text. */
  find: (key: string, otherwise: string) => (Object.hasOwn(texts, key) ? texts[key as TextKey] : otherwise),
};

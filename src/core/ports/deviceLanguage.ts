import { getLocales } from 'expo-localization';

/** The tag of the phone's first language, like "zh-Hant-TW". */
export const deviceLanguage = () => getLocales()[0]?.languageTag;

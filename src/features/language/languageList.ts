import * as v from 'valibot';
import { parse } from '../../core/parse';

/** One language that the service offers; `device` marks the one in use here. */
const languageEntry = v.looseObject({
  languageCode: v.string(),
  showName: v.string(),
  device: v.optional(v.boolean()),
});
export type LanguageEntry = v.InferOutput<typeof languageEntry>;

/** The code of the language in use: of several marked ones the last, "" for none. */
export const getSelectedLanguageCode = (languages: readonly LanguageEntry[] = []) =>
  languages.findLast(({ device }) => device)?.languageCode ?? '';

const readList = (text: string) => {
  try {
    return parse(v.array(languageEntry), JSON.parse(text));
  } catch (error) {
    console.warn('[updateLanguageCodeHandler]setLanguagesToFile error: ', error);
    return [];
  }
};

/** The list to keep after a switch. A stored one that can't name the choice is made anew from the one that was offered. */
export function markLanguage(storedText: string | undefined, offered: readonly LanguageEntry[], chosen: string) {
  const stored = storedText ? readList(storedText) : [];
  const languages = stored.some(({ languageCode }) => languageCode === chosen) ? stored : offered;
  return languages.map(({ languageCode, showName }) => ({ languageCode, showName, device: languageCode === chosen }));
}

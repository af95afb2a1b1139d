import { z } from 'zod';

/** One language that the service offers; `device` marks the one in use here. */
const languageEntry = z.looseObject({
  languageCode: z.string(),
  showName: z.string(),
  device: z.boolean().optional(),
});
export type LanguageEntry = z.infer<typeof languageEntry>;

/** The code of the language in use: of several marked ones the last, "" for none. */
export const getSelectedLanguageCode = (languages: readonly LanguageEntry[] = []) =>
  languages.findLast(({ device }) => device)?.languageCode ?? '';

const readList = (text: string) => {
  try {
    return z.array(languageEntry).parse(JSON.parse(text));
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

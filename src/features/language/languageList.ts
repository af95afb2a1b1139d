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

/** The list to keep after a switch. A missing or unreadable stored list is made anew from the one that was offered. */
export function markLanguage(stored: string | undefined, offered: readonly LanguageEntry[], chosen: string) {
  const mark = (languages: readonly LanguageEntry[]): LanguageEntry[] =>
    languages.map(({ languageCode, showName }) => ({ languageCode, showName, device: languageCode === chosen }));
  if (!stored) return mark(offered);
  try {
    return mark(z.array(languageEntry).parse(JSON.parse(stored)));
  } catch (error) {
    console.warn('[updateLanguageCodeHandler]setLanguagesToFile error: ', error);
    return mark(offered);
  }
}

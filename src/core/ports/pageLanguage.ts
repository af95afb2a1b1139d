/** Phones know the language of their texts. */
export const setPageLanguage = (_locale: string) => undefined;

export const updateLanguageCode = (language: string) =>
  ({ type: 'UPDATE_LANGUAGE_CODE_REQUEST', payload: { language } }) as const;

import { nativeFileStore } from '../../core/storage/nativeFileStore';
import type { Sent } from '../../core/store/Action';
import { type AnswerOf, requestEpic } from '../../core/store/requestEpic';
import type { updateLanguageCode as updateLanguageCodeAction } from './languageActions';
import { markLanguage } from './languageList';
import { updateLanguageCode } from './languageService';

/** The service learns of the choice first; only then is the stored list marked. */
export const updateLanguageCodeEpic = requestEpic(
  {
    request: 'UPDATE_LANGUAGE_CODE_REQUEST',
    success: 'UPDATE_LOCAL_LANGUAGE_CODE_SUCCESS',
    failure: 'UPDATE_LANGUAGE_CODE_FAILURE',
  },
  async ({ payload }: Sent<typeof updateLanguageCodeAction>, { language }) => {
    const [stored] = await Promise.all([nativeFileStore.getStringByKey('languages'), updateLanguageCode(payload)]);
    return markLanguage(stored ? stored.result : undefined, language.languages, payload.language);
  },
);

/** The next start reads the language from the list, so the switch is done once the list has been written. */
export const updateLocalLanguageCodeEpic = requestEpic(
  {
    request: 'UPDATE_LOCAL_LANGUAGE_CODE_SUCCESS',
    success: 'UPDATE_LANGUAGE_CODE_SUCCESS',
    failure: 'UPDATE_LANGUAGE_CODE_FAILURE',
  },
  async ({
    payload,
  }: Extract<AnswerOf<typeof updateLanguageCodeEpic>, { type: 'UPDATE_LOCAL_LANGUAGE_CODE_SUCCESS' }>) => {
    const isWritten = await nativeFileStore.setLanguagesToFile(JSON.stringify(payload));
    if (!isWritten) throw new Error('The language list was not written');
    return payload;
  },
);

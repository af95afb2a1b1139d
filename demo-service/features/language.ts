/*
 * Lists three languages under their own names, with the member's current one as the default, and
 * stores another choice on the member.
 */
import * as v from 'valibot';
import { expectShape, memberOf, type Feature, sayOK } from '../service';

const LANGUAGES = { zh_TW: '繁體中文', zh_CN: '简体中文', en_US: 'English' };
/**
 * Repeats the keys of LANGUAGES, so a language added there can be chosen only once it stands here
 * too.
 */
const choice = v.strictObject({ language: v.picklist(['zh_TW', 'zh_CN', 'en_US']) });

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/getLanguageList', (_request, response) => {
    const { language } = memberOf(response);
    response.json(
      Object.entries(LANGUAGES).map(([languageCode, showName]) => ({
        languageCode,
        showName,
        default: languageCode === language,
      })),
    );
  });

  signedIn.post('/api/setLanguageCode', (request, response) => {
    memberOf(response).language = expectShape(request.body, choice).language;
    sayOK(response);
  });
};

import { AppGlobal } from '../../core/AppGlobal';
import { appService, refusePage } from '../../core/http/appService';

/** Tells the service which language to speak. What it answers does not matter, as long as it is the service. */
export const updateLanguageCode = (body: { language: string }) =>
  appService.post(`${AppGlobal.url}api/setLanguageCode`, body).then(refusePage);

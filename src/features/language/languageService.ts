import { path, post } from '../../core/http/service';

/** Tells the service which language to speak. What it answers does not matter, as long as it is the service. */
export const updateLanguageCode = (body: { language: string }) => post(path`api/setLanguageCode`, body);

export type Locale = 'zh-TW' | 'zh-CN' | 'en';

const first = <Result>(text: string | null | undefined, tests: readonly (readonly [string, Result])[]) =>
  tests.find(([part]) => text?.includes(part))?.[1];

/** The language of the texts for a language code of the service. */
export const getDeviceLanguageCode = (code?: string | null): Locale =>
  first(code, [
    ['zh_TW', 'zh-TW'],
    ['zh_CN', 'zh-CN'],
    ['en', 'en'],
  ]) ?? 'zh-TW';

/** The service's code for a language tag of the phone; null for a language that the app doesn't speak. */
export const getServerLanguageCode = (tag?: string | null) =>
  first(tag, [
    ['zh-TW', 'zh_TW'],
    ['zh-Hant', 'zh_TW'],
    ['zh-CN', 'zh_CN'],
    ['zh-Hans', 'zh_CN'],
    ['en', 'en_US'],
  ]) ?? null;

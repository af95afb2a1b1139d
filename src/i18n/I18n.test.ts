import { en } from './en';
import { chooseLanguage, I18n } from './I18n';
import { transferSourceName } from './localeUtils';
import { type TextKey, zhTW } from './zh-TW';
import { zhCN } from './zh-CN';

const list = (...entries: [string, boolean][]) =>
  JSON.stringify(entries.map(([languageCode, device]) => ({ languageCode, showName: '', device })));

test.each([
  ['no list', '', 'en-US', 'zh_TW'],
  ['the marked one', list(['zh_TW', false], ['en_US', true]), 'zh-Hant-TW', 'en_US'],
  ['the later of two', list(['zh_TW', true], ['zh_CN', true]), 'en', 'zh_CN'],
  ['a single one, marked or not', list(['zh_CN', false]), 'en', 'zh_CN'],
  ["the phone's, with none marked", list(['zh_TW', false], ['zh_CN', false]), 'en-GB', 'en_US'],
  ['an empty list', '[]', 'zh-Hans-CN', 'zh_CN'],
  ['an unknown language', '[]', 'fr-FR', null],
  ['a damaged list', '{"a":', 'en', 'zh_TW'],
  ['a record in its place', '{"languageCode":"en_US"}', 'en', 'zh_TW'],
])('the language follows %s', (_case, stored, tag, code) => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(chooseLanguage(() => stored, tag)).toBe(code);
});

test('a list that can not even be decoded costs the choice, not the start', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(chooseLanguage(() => atob('%'), 'en')).toBe('zh_TW');
});

test('texts take their values; an unknown source keeps its name', () => {
  expect(I18n.t('login.error.wait', { min: 3 })).toContain('3');
  expect(transferSourceName('OZVIN_Manual')).toBe('OZVIN量測');
  expect(transferSourceName('My Watch')).toBe('My Watch');
});

test('the tables ask for the same values, and each speaks its own language', () => {
  const placeholders = (text: string) => (text.match(/\{\{\w+\}\}/g) ?? []).sort().join();
  // These two name the app in words in one language.
  const WORDED = ['iotLink.introduction.1.title', 'iotLink.introduction.5.title'];
  const keys = (Object.keys(zhTW) as TextKey[]).filter((key) => !WORDED.includes(key));
  for (const table of [zhCN, en]) {
    expect(keys.filter((key) => placeholders(table[key]) !== placeholders(zhTW[key]))).toEqual([]);
  }
  expect(keys.filter((key) => /[\u4e00-\u9fff]/.test(en[key]))).toEqual([]);
  // One label is the same in both Chinese tables.
  const simplified = keys.filter((key) => key !== 'common.keyword');
  expect(simplified.filter((key) => /[這們為與時個國務報號實會關檢驗體]/.test(zhCN[key]))).toEqual([]);
});

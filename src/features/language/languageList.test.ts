import { markLanguage } from './languageList';

const offered = [
  { languageCode: 'zh_TW', showName: '繁體中文', device: true },
  { languageCode: 'en_US', showName: 'English', device: false },
];
const stored = [
  { languageCode: 'en_US', showName: 'English (US)', default: true, device: false },
  { languageCode: 'zh_TW', showName: '中文', default: false, device: true },
];

test.each([
  ['the stored list', JSON.stringify(stored), ['English (US)', '中文']],
  ['what is offered, with no list', undefined, ['繁體中文', 'English']],
  ['what is offered, with a damaged list', '{"a":', ['繁體中文', 'English']],
  ['what is offered, with an empty list', '[]', ['繁體中文', 'English']],
  ['what is offered, with a list without the choice', JSON.stringify(stored.slice(1)), ['繁體中文', 'English']],
])('a switch marks the choice in %s', (_case, text, names) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const kept = markLanguage(text, offered, 'en_US');
  expect(kept.map(({ showName }) => showName)).toEqual(names);
  expect(kept.filter(({ device }) => device).map(({ languageCode }) => languageCode)).toEqual(['en_US']);
});

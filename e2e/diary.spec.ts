import type { Page } from '@playwright/test';
import {
  addFault,
  button,
  buttons,
  confirm,
  enter,
  expect,
  heading,
  openSection,
  pressUntil,
  readMessage,
  test,
} from './app';

const words = {
  'zh-TW': {
    diary: '健康日記',
    memo: '日記',
    sad: '難過',
    headache: '頭痛',
    none: '當日沒有日記',
    add: '新增',
    edit: '編輯',
    save: '儲存',
    notSaved: '儲存失敗',
    moderate: '中度',
    severe: '重度',
    all: '看更多',
    filter: '篩選',
    ok: '確定',
    back: '返回',
    statistics: '統計',
    week: '7日',
    count: '次數 : 4次',
  },
  en: {
    diary: 'Health Diary',
    memo: 'Diary',
    sad: 'Sad',
    headache: 'Headache',
    none: 'No diary today',
    add: 'Add',
    edit: 'Edit',
    save: 'Save',
    notSaved: 'Failed to Save',
    moderate: 'Moderate',
    severe: 'Severe',
    all: 'Show More',
    filter: 'Filter',
    ok: 'OK',
    back: 'Back',
    statistics: 'Diary Statistic',
    week: '7 Days',
    count: 'Recorded : 4 time(s)',
  },
} as const;

/** What can be read; screens below the one on top stay in the page. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

for (const language of ['zh-TW', 'en'] as const) {
  const texts = words[language];

  test(`a day is written down, corrected, found by a word and counted, in ${language}`, async ({ page }) => {
    await enter(page, 'demo', language);
    await openSection(page, texts.diary);
    await expect(shown(page, texts.none)).toBeVisible();

    // Nothing of the form is lost when the service refuses.
    await button(page, texts.add).click();
    const sad = page.getByRole('radio', { name: texts.sad });
    const headache = buttons(page, new RegExp(`^${texts.headache}`)).first();
    const memo = page.getByRole('textbox', { name: texts.memo });
    await sad.click();
    await headache.click();
    await headache.click();
    await memo.fill('在捷運上頭很痛');
    await addFault(page, { path: 'api/diary/saveDiary', kind: 500, times: 1 });
    await button(page, texts.save).click();
    await confirm(page, texts.notSaved);
    await expect(sad).toBeChecked();
    await expect(headache).toHaveAccessibleName(`${texts.headache} ${texts.moderate}`);
    await expect(memo).toHaveValue('在捷運上頭很痛');
    await pressUntil(button(page, texts.save), button(page, texts.edit));
    await expect(shown(page, '在捷運上頭很痛')).toBeVisible();

    await button(page, texts.edit).click();
    await expect(sad).toBeChecked();
    await headache.click();
    await memo.fill('在捷運上頭痛，下車就好了');
    await button(page, texts.save).click();
    await expect(shown(page, '在捷運上頭痛，下車就好了')).toBeVisible();
    await expect(page.getByRole('img', { name: texts.severe }).filter({ visible: true })).toHaveCount(1);

    await page.getByRole('link', { name: texts.all }).click();
    const days = page.getByRole('link', { name: /20\d\d/ });
    await expect(days.nth(1)).toBeVisible();
    await button(page, texts.filter).click();
    await page.getByRole('textbox', { name: texts.memo }).fill('捷運');
    await button(page, texts.ok).click();
    await expect(days).toHaveCount(1);
    await expect(shown(page, '在捷運上頭痛，下車就好了')).toBeVisible();

    await button(page, texts.back).click();
    await button(page, texts.statistics).click();
    await expect(heading(page, texts.statistics)).toBeVisible();
    await page.getByRole('tab', { name: texts.week }).click();
    await page.getByRole('tab', { name: new RegExp(`${texts.headache}$`) }).click();
    await expect(page.getByText(texts.count)).toBeVisible();
    await expect(page.getByRole('img', { name: new RegExp(`~.*${texts.severe} 2`) })).toBeVisible();
    await buttons(page, /^\d\d\/\d\d/)
      .first()
      .click();
    await expect(shown(page, '在捷運上頭痛，下車就好了')).toBeVisible();
  });
}

test('an entry that is changed in the list leaves the day below where it was, also after a look at something else', async ({
  page,
}) => {
  const { diary, none, all, save, back } = words['zh-TW'];
  await enter(page);
  await openSection(page, diary);
  await page.getByRole('link', { name: all }).click();
  const days = page.getByRole('link', { name: /20\d\d/ });
  await expect(days.first()).toBeVisible();
  await readMessage(page, diary);
  await days.first().click();
  await page.getByRole('textbox', { name: '日記' }).fill('早上頭痛');
  await button(page, save).click();
  await expect(shown(page, '早上頭痛')).toBeVisible();
  await button(page, back).click();
  await expect(shown(page, none)).toBeVisible();
});

test('a change that is saved while people read a message shows on their next visit, in place of its form', async ({
  page,
}) => {
  const { diary, add, edit, save } = words['zh-TW'];
  const memo = page.getByRole('textbox', { name: '日記' });
  await enter(page);
  await openSection(page, diary);
  await button(page, add).click();
  await memo.fill('早上頭痛');
  await button(page, save).click();
  await button(page, edit).click();
  await memo.fill('中午就好了');

  await addFault(page, { path: 'api/diary/saveDiary', kind: 'slow', ms: 4000, times: 1 });
  const answer = page.waitForResponse(/saveDiary/);
  await button(page, save).click();
  const notice = { data: { pushId: 801 }, userInteraction: true };
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('push', { detail })), notice);
  await expect(heading(page, '推播訊息')).toBeVisible();
  await answer;
  await button(page, '推播訊息列表').click();
  await openSection(page, diary);
  await expect(shown(page, '中午就好了')).toBeVisible();
  await expect(memo).toHaveCount(0);
});

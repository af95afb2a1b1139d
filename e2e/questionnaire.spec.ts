/*
 * Walks through two parts of the app in a browser: a questionnaire that opens in a page of its own
 * and counts as done on return, and articles in an iframe whose titles the app shows as its own
 * headings. The first journey runs once per language with control texts from a table, while the
 * questionnaire's name stays Chinese in both. Both start waiting for the new page before the press
 * that opens it, so that its event can't be missed.
 */
import { answer, button, enter, expect, expectAccessible, heading, openSection, test } from './app';

const words = {
  'zh-TW': {
    section: '問卷專區',
    done: '已完成',
    unDone: '未完成',
    filter: '篩選',
    status: '狀態',
    all: '全部',
    complete: '完成',
    ok: '確定',
  },
  en: {
    section: 'Questionnaire',
    done: 'Done',
    unDone: 'Undone',
    filter: 'Filter',
    status: 'Status',
    all: 'All',
    complete: 'Done',
    ok: 'OK',
  },
} as const;

for (const language of ['zh-TW', 'en'] as const) {
  test(`a questionnaire is done once people come back from its page, in ${language}`, async ({ page, context }) => {
    const texts = words[language];
    const row = (state: string) => page.getByRole('link', { name: `${state} 工作壓力與過勞自我評估` });
    await enter(page, 'demo', language);
    await openSection(page, texts.section);
    const opened = context.waitForEvent('page');
    await row(texts.unDone).click();
    await answer(await opened, page);
    await expect(row(texts.done)).toBeVisible();

    await button(page, texts.filter).click();
    await expectAccessible(page);
    await button(page, `${texts.status} ${texts.all}`).click();
    const wheel = page.getByRole('slider', { name: texts.status });
    // Two rows down from "all" must be the undone ones: below, the done row has to vanish while an
    // undone one stays. The test leans on this order of rows.
    await wheel.press('ArrowDown');
    await wheel.press('ArrowDown');
    await button(page, texts.complete).click();
    await button(page, texts.ok).click();
    await expect(row(texts.done)).toBeHidden();
    await expect(page.getByRole('link', { name: new RegExp(`^${texts.unDone}`) }).first()).toBeVisible();
  });
}

test('a page on allergies brings its title, and one press leads back from it', async ({ page, context }) => {
  await enter(page);
  await openSection(page, '過敏專區');
  // A frame locator looks the iframe up anew at each use, so this one serves for each page that
  // loads into it.
  const pages = page.frameLocator('iframe');
  await pages.getByRole('link', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await pages.getByRole('link', { name: '食物過敏' }).click();
  await expect(heading(page, '食物過敏')).toBeVisible();

  // Each page announces itself anew, the start doesn't.
  await button(page, '返回').click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await expect(pages.getByRole('heading', { name: '早晨起床就打噴嚏？' })).toBeVisible();
  await button(page, '返回').click();
  await expect(heading(page, '過敏專區')).toBeVisible();

  // A page may also change its own content, and the browser's button goes back within it, too.
  const pollen = pages.getByRole('heading', { name: '一到春天就流眼淚？' });
  // Pollen, mites within the same page, then food: each press back undoes one of these steps.
  await pages.getByRole('link', { name: '花粉過敏' }).click();
  await pages.getByRole('button', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await pages.getByRole('link', { name: '食物過敏' }).click();
  await expect(heading(page, '食物過敏')).toBeVisible();
  await button(page, '返回').click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await button(page, '返回').click();
  await expect(heading(page, '花粉過敏')).toBeVisible();
  await expect(pollen).toBeVisible();
  await pages.getByRole('button', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  // The frame's steps belong to the same history as the top page's, so going back out here changes
  // what the frame shows.
  await page.evaluate(() => history.back());
  await expect(heading(page, '花粉過敏')).toBeVisible();
  await expect(pollen).toBeVisible();
  await button(page, '返回').click();
  await expect(heading(page, '過敏專區')).toBeVisible();

  const opened = context.waitForEvent('page');
  await pages.getByRole('button', { name: '過敏原檢測院所' }).click();
  await opened;
  await expect(heading(page, '過敏專區')).toBeVisible();
});

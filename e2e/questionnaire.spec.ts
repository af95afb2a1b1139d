import { answer, expect, expectAccessible, heading, logIn, openSection, speakEnglish, test } from './app';

const words = {
  'zh-TW': {
    menu: '選單',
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
    menu: 'Menu',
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
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const row = (state: string) => page.getByRole('link', { name: `${state} 工作壓力與過勞自我評估` });
    await page.goto('/');
    await logIn(page, { company: 'demo', account: 'demo' });
    if (language === 'en') await speakEnglish(page);
    await button(texts.menu).click();
    await page.getByRole('link', { name: texts.section, exact: true }).click();
    const opened = context.waitForEvent('page');
    await row(texts.unDone).click();
    await answer(await opened, page);
    await expect(row(texts.done)).toBeVisible();

    await button(texts.filter).click();
    await expectAccessible(page);
    await button(`${texts.status} ${texts.all}`).click();
    const wheel = page.getByRole('slider', { name: texts.status });
    await wheel.press('ArrowDown');
    await wheel.press('ArrowDown');
    await button(texts.complete).click();
    await button(texts.ok).click();
    await expect(row(texts.done)).toBeHidden();
    await expect(page.getByRole('link', { name: new RegExp(`^${texts.unDone}`) }).first()).toBeVisible();
  });
}

test('a page on allergies brings its title, and one press leads back from it', async ({ page, context }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSection(page, '過敏專區');
  const pages = page.frameLocator('iframe');
  await pages.getByRole('link', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await pages.getByRole('link', { name: '食物過敏' }).click();
  await expect(heading(page, '食物過敏')).toBeVisible();

  // Each page announces itself anew, the start doesn't.
  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await expect(pages.getByRole('heading', { name: '早晨起床就打噴嚏？' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '過敏專區')).toBeVisible();

  // A page may also change its own content, and the browser's button goes back within it, too.
  const pollen = pages.getByRole('heading', { name: '一到春天就流眼淚？' });
  await pages.getByRole('link', { name: '花粉過敏' }).click();
  await pages.getByRole('button', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await pages.getByRole('link', { name: '食物過敏' }).click();
  await expect(heading(page, '食物過敏')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '花粉過敏')).toBeVisible();
  await expect(pollen).toBeVisible();
  await pages.getByRole('button', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(heading(page, '花粉過敏')).toBeVisible();
  await expect(pollen).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '過敏專區')).toBeVisible();

  const opened = context.waitForEvent('page');
  await pages.getByRole('button', { name: '過敏原檢測院所' }).click();
  await opened;
  await expect(heading(page, '過敏專區')).toBeVisible();
});

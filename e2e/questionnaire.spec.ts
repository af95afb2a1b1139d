import { answer, expect, expectAccessible, heading, logIn, openSection, test } from './app';

test('a questionnaire is done once people come back from its page', async ({ page, context }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSection(page, '問卷專區');
  const row = (state: string) => page.getByRole('link', { name: `${state} 工作壓力與過勞自我評估` });
  const opened = context.waitForEvent('page');
  await row('未完成').click();
  const survey = await opened;
  await answer(survey, page);
  await expect(row('已完成')).toBeVisible();

  await page.getByRole('button', { name: '篩選' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: '狀態 全部' }).click();
  const wheel = page.getByRole('slider', { name: '狀態' });
  await wheel.press('ArrowDown');
  await wheel.press('ArrowDown');
  await page.getByRole('button', { name: '完成', exact: true }).click();
  await page.getByRole('button', { name: '確定', exact: true }).click();
  await expect(row('已完成')).toBeHidden();
  await expect(page.getByRole('link', { name: /^未完成/ }).first()).toBeVisible();
});

test('a page on allergies brings its title, and one press leads back from it', async ({ page, context }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSection(page, '過敏專區');
  const pages = page.frameLocator('iframe');
  await pages.getByRole('link', { name: '塵蟎過敏' }).click();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await pages.getByRole('link', { name: '食物過敏' }).click();
  await expect(heading(page, '食物過敏')).toBeVisible();

  await page.getByRole('button', { name: '返回' }).click();
  await expect(heading(page, '過敏專區')).toBeVisible();
  await expect(pages.getByRole('heading', { name: '早晨起床就打噴嚏？' })).toBeVisible();
  await expect(heading(page, '塵蟎過敏')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();

  const opened = context.waitForEvent('page');
  await pages.getByRole('button', { name: '過敏原檢測院所' }).click();
  await opened;
  await expect(heading(page, '過敏專區')).toBeVisible();
});

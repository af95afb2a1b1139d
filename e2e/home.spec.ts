import { addFault, expect, heading, logIn, test } from './app';

test('home shows how the person is doing and what is coming up, whatever a part of the service answers', async ({
  page,
}) => {
  await page.goto('/');
  await addFault(page, { path: 'client/visit', kind: 500 });
  await logIn(page, { company: 'demo', account: 'demo' });

  // The first sync fills the empty charts by itself.
  await expect(page.getByRole('button', { name: /^血壓 .* 收縮壓 \d+/ })).toBeVisible({ timeout: 30_000 });
  const reservations = page.getByRole('button', { name: /週末河濱健走/ });
  await expect(reservations.last()).toBeVisible();
  await expect(page.getByRole('button', { name: /家醫科/ })).toHaveCount(0);

  await reservations.last().click();
  await expect(heading(page, '預約單內容')).toBeVisible();
  await expect(page.getByText('父親 - 申請中')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '個人首頁')).toBeVisible();

  const range = page.getByRole('button', { name: /^\d{4}\/\d\d\/\d\d/ }).first();
  await page.getByRole('tab', { name: '週' }).click();
  const thisWeek = await range.textContent();
  await page.getByRole('button', { name: '上一頁' }).click();
  await expect(range).not.toHaveText(thisWeek ?? '');

  // The next card brings its vital sign.
  await page.getByRole('button', { name: /^血壓 \d/ }).focus();
  await page.keyboard.press('ArrowRight');
  await page.getByRole('tab', { name: '7日' }).click();
  await page.getByRole('button', { name: /^血糖 \d/ }).click();
  await expect(heading(page, '血糖管理')).toBeVisible();
});

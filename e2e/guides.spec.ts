import { button, buttons, enter, expect, expectAccessible, heading, openSection, openSettings, test } from './app';

// The next card, already drawn beside the first, has the same title and button.
test('each guide opens from where it helps, and its button leads back there', async ({ page }) => {
  // The first sync of health data runs beside it.
  test.slow();
  await enter(page);

  await button(page, 'IoT應用').click();
  await expect(page.getByText('可於「個人首頁」點選要檢視的項目。')).toBeVisible();
  await buttons(page, 'Skip').first().click();
  await expect(heading(page, '個人首頁')).toBeVisible();

  await openSection(page, '生活紀錄');
  await button(page, 'IoT連結').click();
  const steps = page.getByRole('group', { name: 'IoT連結' });
  await steps.press('ArrowRight');
  await expect(page.getByRole('img', { name: '2 / 3' })).toBeVisible();
  await steps.press('ArrowRight');
  await button(page, 'Got it!').click();
  await expect(heading(page, '生活紀錄')).toBeVisible();

  await openSettings(page);
  await button(page, '功能介紹').click();
  await expect(page.getByText('健康帶著走')).toBeVisible();
  await expectAccessible(page);
  for (const [name, leave] of [
    ['IoT應用', 'Skip'],
    ['IoT連結', 'Skip'],
    ['關鍵報告', '略過'],
  ] as const) {
    await button(page, name).click();
    await expect(heading(page, name).first()).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
    await buttons(page, leave).first().click();
    await expect(heading(page, '功能介紹')).toBeVisible();
  }

  await button(page, '返回').click();
  await button(page, '清除快取').click();
  await page.getByRole('checkbox', { name: '快取檔案' }).click();
  await button(page, '立即清除').click();
  await expect(page.getByText('清除快取成功!')).toBeVisible();
  await expectAccessible(page);
  await button(page, '返回').click();
  await button(page, 'OZVIN Ardemia+').click();
  await button(page, '服務條款及隱私權政策').click();
  await expect(page.frameLocator('iframe').getByText('一、適用範圍')).toBeVisible();
  await expectAccessible(page);
});

import { button, enter, expect, fingerOn, heading, test } from './app';

test.use({ hasTouch: true, viewport: { width: 390, height: 600 } });

test('a long press reads off a bar, a drag leads on, and the page still scrolls', async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('widgets')));
  await button(page, 'Charts').click();

  const chart = page.getByRole('img', { name: /^心率/ }).first();
  const popUp = page.locator('[aria-live=polite]').filter({ hasText: '最高' });
  // The year comes in pieces, the newest first.
  await expect(async () => {
    await button(page, 'Previous').click();
    await expect(chart).toHaveAccessibleName(/最高 \d+/, { timeout: 500 });
  }).toPass();

  const box = (await chart.boundingBox())!;
  const [last, y] = [box.x + box.width - 80, box.y + 120];
  const finger = await fingerOn(page);
  const press = async (x: number) => {
    await finger.down(x, y);
    await page.waitForTimeout(250);
    await finger.move(x + 1, y);
  };
  let first = box.x + 30;
  await press(first);
  // The wristband lies in a drawer now and then, and leaves days without a bar.
  const isReadOff = async () => {
    await popUp.waitFor({ timeout: 1000 }).catch(() => undefined);
    return popUp.isVisible();
  };
  while (!(await isReadOff())) {
    await finger.up();
    await press((first += 45));
  }
  const before = await popUp.innerText();
  for (let x = first; x <= last; x += 40) await finger.move(x, y);
  await expect(popUp).not.toHaveText(before);
  await finger.up();
  await expect(popUp).toBeVisible();

  // A finger that scrolls the page selects nothing, and leaves nothing behind for the next range.
  await finger.down(first, y);
  await expect(popUp).toBeHidden();
  for (let step = 1; step <= 12; step++) await finger.move(first, y - step * 10);
  await finger.up();
  await expect.poll(async () => (await chart.boundingBox())?.y).toBeLessThan(box.y - 20);
  await button(page, 'Previous').click();
  await expect(chart).toHaveAccessibleName(/最高 \d+/);
  await expect(popUp).toBeHidden();

  // Another piece of the year draws the chart anew, without what was read off.
  await expect(async () => {
    await chart.press('ArrowRight');
    await expect(popUp).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.keyboard.press('Escape');
  await expect(popUp).toBeHidden();
});

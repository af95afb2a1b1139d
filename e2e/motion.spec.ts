/*
 * Checks that screens and sheets glide into place, or jump there when the system asks for less
 * motion. Both settings run the same course, and the number of different transforms written during
 * a press tells the two apart.
 */
import type { Page } from '@playwright/test';
import { enter, expect, openSection, openSettings, test } from './app';

/** How many places things pass on the screen while something is done. */
async function countPlaces(page: Page, act: () => Promise<void>) {
  // A handle leaves the set in the page, where it goes on filling while act runs; evaluate would
  // hand over its result before anything had moved.
  const places = await page.evaluateHandle(() => {
    const seen = new Set<string>();
    new MutationObserver((changes) => {
      for (const { target } of changes) seen.add((target as HTMLElement).style.transform);
    }).observe(document.body, { subtree: true, attributeFilter: ['style'] });
    return seen;
  });
  await act();
  // Lets a slide run to its end before the places are counted.
  await page.waitForTimeout(700);
  return places.evaluate(({ size }) => size);
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`screens and sheets slide in and out, unless the system asks for no motion: ${reducedMotion}`, async ({
    page,
  }) => {
    await page.emulateMedia({ reducedMotion });
    await enter(page);
    const pressAndLook = async (name: string) => {
      const button = page.getByRole('button', { name, exact: true });
      await expect(button).toBeVisible();
      // Without motion a thing is here, then there.
      expect((await countPlaces(page, () => button.click())) > 2, name).toBe(reducedMotion === 'no-preference');
    };

    await openSection(page, '健檢報告');
    await pressAndLook('身高');
    await pressAndLook('關閉');
    await openSettings(page);
    await pressAndLook('語言');
    await pressAndLook('返回');
  });
}

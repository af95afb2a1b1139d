// Measures the health diary with everything tracked: a press on a symptom, and the list of ten years page by page.
import { fling, longestTask, openApp, openSection, press } from './app.mjs';

const PRESSES = 20;
/**
 * The first page is there already, so the loop below starts at 1 and presses 39 times: 10 + 39 ×
 * 10 = 400 entries.
 */
const PAGES = 40;

/** How long each of some presses takes until the symptom says its new severity, and how many frames. */
const pressSymptom = (page, name) =>
  page.evaluate(
    async ([label, presses]) => {
      // The label goes on with the severity, so only its beginning is compared. Of several matches
      // the last is taken.
      const symptom = [...document.querySelectorAll(`button[aria-label^="${label}"]`)].at(-1);
      const steps = [];
      for (let turn = 0; turn < presses; turn++) {
        const before = symptom.ariaLabel;
        const start = performance.now();
        symptom.click();
        let frames = 0;
        // Waits for the label to change, frame by frame. A change within the click itself counts 0
        // frames, and after 100 the wait ends, so a press without effect can't hang the page.
        for (; symptom.ariaLabel === before && frames < 100; frames++) await new Promise(requestAnimationFrame);
        steps.push({ time: performance.now() - start, frames });
        await new Promise((resolve) => setTimeout(resolve, 50));
      }
      return {
        'slowest (ms)': Math.round(Math.max(...steps.map(({ time }) => time))),
        'most frames': Math.max(...steps.map(({ frames }) => frames)),
      };
    },
    [name, PRESSES],
  );

export async function measureDiary(browser, origin) {
  const page = await openApp(browser, origin, 'large');
  const results = {};
  await openSection(page, '健康日記');
  await press(page, '新增');
  const groups = page.locator('button[aria-expanded="false"]');
  await groups.first().waitFor();
  // An opened group no longer matches the locator, so the first match is the next closed one,
  // until none is left.
  while (await groups.count()) await groups.first().click();
  // Asking empties the list of tasks: what opening the groups took must not count for the presses.
  await longestTask(page);
  const answer = await pressSymptom(page, '咳嗽');
  results['a symptom of 49, pressed'] = { 'longest task (ms)': await longestTask(page), ...answer };
  await press(page, '取消');

  await page.getByRole('link', { name: '看更多' }).click();
  const more = page.getByRole('button', { name: '看更多', exact: true });
  await page
    .getByRole('link', { name: /20\d\d/ })
    .first()
    .waitFor();
  // The wheel turns what lies under the pointer, so it has to be over the list first.
  await page.mouse.move(200, 600);
  await longestTask(page);
  for (let turn = 1; turn < PAGES; turn++) {
    while (!(await more.last().isVisible())) {
      await page.mouse.wheel(0, 900);
      await page.waitForTimeout(100);
    }
    await more.last().click();
  }
  results['400 entries of 20 symptoms, ten by ten'] = { 'longest task (ms)': await longestTask(page) };
  // Back to the top, as the fling goes down and would find nothing left to scroll at the end. The
  // work of this jump is waited for and thrown away.
  await page.mouse.wheel(0, -1_000_000);
  await page.waitForTimeout(1000);
  await longestTask(page);
  await fling(page);
  results['400 entries, scrolled'] = { 'longest task (ms)': await longestTask(page) };
  await page.close();
  return results;
}

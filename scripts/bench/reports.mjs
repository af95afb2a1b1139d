// Measures what people feel in the checkup reports: scrolling a long one, leafing through images and brightening them.
import { fling, longestTask, openApp, openSection, press } from './app.mjs';

/** How long each of some presses takes until the next image is handed to the graphics context, and how many frames. */
const leaf = (page, name) =>
  page.evaluate(async (label) => {
    const gl = document.querySelector('canvas').getContext('webgl');
    const load = gl.texImage2D.bind(gl);
    let loads = 0;
    gl.texImage2D = (...input) => {
      loads += 1;
      load(...input);
    };
    const steps = [];
    for (let turn = 0; turn < 20; turn++) {
      const before = loads;
      const start = performance.now();
      document.querySelector(`button[aria-label="${label}"]`).click();
      let frames = 0;
      for (; loads === before && frames < 100; frames++) await new Promise(requestAnimationFrame);
      steps.push({ time: performance.now() - start, frames });
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    return { time: Math.max(...steps.map(({ time }) => time)), frames: Math.max(...steps.map(({ frames }) => frames)) };
  }, name);

export async function measureReports(browser, origin) {
  const page = await openApp(browser, origin, 'demo');
  await openSection(page, '健檢報告');
  const results = {};

  await page.getByText('飯前血糖').first().waitFor();
  await longestTask(page);
  await press(page, /24小時/);
  await page.getByText('00:00 收縮壓').waitFor();
  results['report of 600 items, opened'] = { 'longest task (ms)': await longestTask(page) };
  await fling(page);
  results['report of 600 items, scrolled'] = { 'longest task (ms)': await longestTask(page) };

  await page
    .getByRole('button', { name: /年度健康檢查/ })
    .first()
    .click();
  await press(page, '更多');
  await press(page, '醫療影像');
  await press(page, '(300)');
  for (let index = 2; index <= 21; index++) {
    await press(page, '下一張影像');
    await page.getByText(`${index} / 300`).waitFor();
  }
  await longestTask(page);
  const { time, frames } = await leaf(page, '上一張影像');
  results['cached images, leafed through'] = {
    'longest task (ms)': await longestTask(page),
    'slowest (ms)': Math.round(time),
    'most frames': frames,
  };

  await press(page, '亮度');
  const drawn = page.evaluate(async () => {
    let [frameCount, slowest, last] = [0, 0, performance.now()];
    for (const end = last + 1500; last < end; frameCount++) {
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      slowest = Math.max(slowest, now - last);
      last = now;
    }
    return { 'frames a second': Math.round(frameCount / 1.5), 'slowest (ms)': Math.round(slowest) };
  });
  await page.mouse.move(200, 300);
  await page.mouse.down();
  for (let turn = 0; turn < 80; turn++) {
    await page.mouse.move(200, 301 + turn);
    await page.waitForTimeout(12);
  }
  await page.mouse.up();
  results['brightness under the finger'] = await drawn;
  await page.close();
  return results;
}

/** Drags a finger over a chart, and says how long the page was busy at a stretch. */
export async function dragCharts(page) {
  const longest = await page.evaluateHandle(() => globalThis.charts.watchDrag());
  const session = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 30, y: 150 });
  await page.waitForTimeout(250);
  for (let x = 30; x < 330; x++) await touch('touchMove', { x, y: 150 });
  const selected = await page.locator('[aria-live=polite]').innerText();
  await touch('touchEnd');
  if (!selected) throw new Error('The finger has selected nothing');
  const task = await longest.evaluate((get) => get());
  return `A finger dragged over a month of bars: ${task ? `a task of ${task} ms` : 'no task over 50 ms'}`;
}

// Opens and flings the longest lists: medicine, key report, passbook, calendar, messages, questionnaires, bookings, grants.
import { field, fling, longestTask, openApp, openSection, press } from './app.mjs';

/** Screens below the one on top stay in the page. */
const shown = (page, text) => page.getByText(text).filter({ visible: true }).first().waitFor();

const REST = 800;

export async function measureLists(browser, origin) {
  const page = await openApp(browser, origin, 'large');
  const results = {};
  // Measures one act. The first rest and question clear away what the step before still had to do;
  // the second rest takes in the work that follows once `act` has returned. Results are kept by
  // name, so a name used twice would lose its first value.
  const watch = async (name, act) => {
    await page.waitForTimeout(REST);
    await longestTask(page);
    await act();
    await page.waitForTimeout(REST);
    results[name] = { 'longest task (ms)': await longestTask(page) };
  };
  // Opens a list and then flings it, as two results. The fling starts wherever `open` leaves the
  // page, so `open` has to end at the top of the list.
  const measure = async (name, open) => {
    await watch(`${name}, opened`, open);
    await watch(`${name}, scrolled`, () => fling(page));
  };

  await openSection(page, '關鍵報告');
  await measure('20,000 characters of advice', async () => {
    await press(page, /^中風/);
    await shown(page, '定義/影響');
  });
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, -100_000);
  // Nothing is awaited after the press; the rest in `watch` gives the values their time to appear.
  await measure('200 values behind a rule', () => press(page, '評估規則'));
  await measure('50 articles on an organ', () => page.getByRole('tab', { name: '健康知識' }).click());
  await press(page, '返回');

  await openSection(page, '健康行事曆');
  // Tabs count from 0, so `year(1)` is the second one.
  const year = (index) => page.getByRole('tab').nth(index).click();
  await shown(page, /^\d\d\/\d\d$/);
  await measure('a calendar year of 200 dates, ten by ten', async () => {
    await year(1);
    const more = page.getByRole('button', { name: '看更多' });
    // A button that doesn't come within two seconds means the end of the list, so the timeout
    // becomes an answer instead of an error.
    const isOffered = () =>
      more.waitFor({ timeout: 2000 }).then(
        () => true,
        () => false,
      );
    await page.mouse.move(200, 600);
    // Each turn goes to the bottom and asks for ten more, until no button is offered there.
    for (;;) {
      await page.mouse.wheel(0, 100_000);
      if (!(await isOffered())) break;
      await more.click();
    }
    // Without the way back the fling would start at the end and measure a list that stands still.
    await page.mouse.wheel(0, -100_000);
  });
  await measure('another year of the calendar', () => year(2));

  // Also used further down, to open the same messages again after another section was shown.
  const openMessages = async () => {
    await openSection(page, '推播訊息');
    await shown(page, /^流感疫苗施打/);
  };
  await measure('2,000 push messages', openMessages);
  await press(page, '編輯');
  // After the flings it's open which message is in view, so the click goes to a place on the
  // screen, not to a name.
  await watch('2,000 push messages, one ticked', () => page.mouse.click(30, 400));
  await press(page, '取消');

  await measure('300 questionnaires', async () => {
    await openSection(page, '問卷專區');
    await shown(page, /第 300 份/);
  });
  await watch('2,000 push messages, opened again', openMessages);

  await measure('600 visits to health rooms', async () => {
    await openSection(page, '服務預約');
    await shown(page, '物理治療');
  });
  await measure('200 reservations of activities', async () => {
    await openSection(page, '活動預約');
    await shown(page, /^健康步道/);
  });
  await measure('300 open activities', async () => {
    await press(page, '活動報名');
    await shown(page, /^第 1 季/);
  });
  await page
    .getByRole('button', { name: /^健康步道/ })
    .filter({ visible: true })
    .first()
    .click();
  await press(page, '同仁');
  await measure('1,000 colleagues', async () => {
    await field(page, '查詢帳號或姓名').fill('同仁');
    await field(page, '查詢帳號或姓名').press('Enter');
    await shown(page, /^e10000/);
  });
  // One press after the other, as each button belongs to the screen that the press before has
  // uncovered.
  for (const name of ['返回', '關閉', '返回']) await press(page, name);

  await openSection(page, '藥典查詢');
  await press(page, '查詢');
  await measure('2,002 drugs', async () => {
    await field(page, '中文品名').press('Enter');
    await shown(page, '晴安止痛錠');
  });
  await measure('600 drugs looked up before', async () => {
    await press(page, '歷史查詢紀錄');
    await shown(page, '晴悅');
  });
  await page.evaluate(() => dispatchEvent(new Event('widgets')));
  await measure('400 records of a passbook', async () => {
    await press(page, 'HealthBook');
    await shown(page, '西醫門診');
  });
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, -100_000);
  await measure('passbook record of 200 rows', async () => {
    await page.getByRole('link', { name: /住院/ }).click();
    await shown(page, '三人病房費');
  });
  for (const name of ['返回', '返回', 'DataGrant']) await press(page, name);
  await press(page, /看更多/);
  await measure('600 sensitive codes in one group', async () => {
    await press(page, '物質使用疾患');
    await shown(page, /^F10\.10/);
  });
  // Only the page is closed here; the browser belongs to the caller.
  await page.close();
  return results;
}

/*
 * Leads a browser through the sections, activities, diary, settings and checkup booking of the app
 * and runs expectAccessible on the screens it meets. Before most of these checks a test waits for
 * a text or button of the screen, so that it isn't judged while still empty. Dialogs, pickers and
 * error messages are opened on purpose, as they have to pass too. The last test is about the
 * keyboard instead: where the focus is after a record was closed.
 */
import {
  button,
  buttons,
  chooseYear,
  confirm,
  enter,
  expect,
  expectAccessible,
  heading,
  openSection,
  openSettings,
  test,
} from './app';
import { answer, findMonth, freeDays, start } from './checkup';

/**
 * By the name of a section, a text that shows that its content has arrived. The heading alone may
 * be there sooner.
 */
const SECTIONS = {
  個人首頁: '預約項目',
  生活紀錄: '血糖',
  血糖管理: '血糖紀錄',
  健康日記: '當日沒有日記',
  藥典查詢: '您尚未查詢任何藥典資料',
  健檢報告: '飯前血糖',
  醫療影像: /胸部電腦斷層/,
  基因專區: 'APOE',
  關鍵報告: '中風',
  服務預約: '臺北總公司醫務室 王醫師',
  公告: '最新消息',
  健康知識: '熱門文章',
  推播訊息: '洗牙通知：距離上次洗牙已滿半年',
  問卷專區: '工作壓力與過勞自我評估',
  妊娠通報: '最新通報資料',
  過敏專區: '過敏專區',
  說明及設定: '語言',
};

test('no section keeps out people who use a screen reader', async ({ page }) => {
  // There are many of them.
  test.slow();
  await enter(page);
  for (const [section, content] of Object.entries(SECTIONS)) {
    await openSection(page, section);
    await expect(heading(page, section)).toBeVisible();
    // A string has to match the whole text, a pattern just a part of it. `first` is needed because
    // an assertion on several matches fails.
    await expect(page.getByText(content, { exact: typeof content === 'string' }).first()).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
  }
});

test('nor does an activity, from its list to its code', async ({ page }) => {
  test.slow();
  await enter(page);
  await openSection(page, '活動預約');
  const press = (name: string | RegExp) => button(page, name).click();
  // Waits for the title and the content, then checks. Covered screens can hold the same text, so
  // the hidden matches are left out and the last visible one counts.
  const read = async (title: string, content: string) => {
    await expect(heading(page, title)).toBeVisible();
    await expect(page.getByText(content).filter({ visible: true }).last()).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
  };
  await read('活動預約列表', '週末河濱健走');
  await press('QR Code 週末河濱健走');
  await expect(heading(page, 'QR Code')).toBeVisible();
  await expectAccessible(page);
  await press('關閉');
  await press('活動報名');
  await read('活動報名', '家庭日');
  await chooseYear(page, 74);
  await press(/^陽明山親子健行/);
  await read('活動內容', '目前報名狀態');
  await press('同行者');
  await read('同行者', '周雅雯');
  await press('返回');
  await press('同仁');
  // Searches without typing a name, which has to list colleagues to check.
  await page.getByRole('textbox').press('Enter');
  await read('邀請同仁', 'colleague/王志豪');
  await press('返回');
  await press('眷屬');
  await read('眷屬報名', '林國棟');
  await press(/^林國棟/);
  await read('眷屬成員', '身分證字號');
});

test('nor does the diary', async ({ page }) => {
  test.slow();
  await enter(page);
  await openSection(page, '健康日記');
  // The diary's screens are told apart by their content; no heading is awaited here.
  const read = async (content: string | RegExp) => {
    await expect(page.getByText(content).filter({ visible: true }).first()).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
  };
  const back = () => button(page, '返回').click();
  // The page of today has no entry, as SECTIONS expects of it, so the test turns back to one that
  // has.
  await button(page, '上一頁').click();
  await read('感冒第三天');
  await button(page, '編輯').click();
  await read('最近常用');
  await button(page, '說明').click();
  await read('點選圖示可設定症狀的嚴重程度。');
  // Closes the explanation first; the button after it leaves the editor without saving.
  await button(page, '確認').click();
  await button(page, '取消').click();
  await button(page, '資料設定').click();
  await read('顯示症狀');
  await back();
  await button(page, '統計').click();
  await read(/^次數/);
  await button(page, '查詢').click();
  await read('日期起日');
  await button(page, '關閉').click();
  await back();
  await page.getByRole('link', { name: '看更多' }).click();
  await read('顯示全部');
  await button(page, '篩選').click();
  await read('消化系統');
});

test('nor do the data of a person', async ({ page }) => {
  test.slow();
  await enter(page);
  await openSettings(page);
  const read = async (content: string) => {
    await expect(page.getByText(content).filter({ visible: true }).last()).toBeVisible();
    await expectAccessible(page);
  };
  const press = (name: string) => button(page, name).click();
  await press('個人資料');
  // Personal data are expected with asterisks in them, here and in the address below.
  await read('林*慧');
  await press('變更照片');
  await read('選擇照片');
  await press('取消');
  await press('企業資訊');
  await read('產品經理');
  await press('返回');
  await press('密碼更改');
  await read('密碼長度至少為8個字元');
  await press('返回');
  await press('聯絡資料');
  await read('臺北市信義區*****');
  await press('編輯');
  // Not an address, so that the error message appears and is checked along with its field.
  await page.getByRole('textbox', { name: '主要e-Mail' }).fill('demo');
  await read('e-Mail格式不正確');
  await press('聯絡人關係 家人');
  await read('配偶');
  // Closes the list of relationships. The editor below it is left by the first step of the loop.
  await press('取消');

  // Goes up one level at a time. Without waiting for each title, the next press could still hit
  // the screen that is closing.
  for (const title of ['聯絡資料', '個人資料', '說明及設定']) {
    await press('返回');
    await expect(heading(page, title)).toBeVisible();
  }
  await press('指標設定');
  await read('每日步數');
  // Opens the picker of the time, which is recognised by its cancel button.
  await press('就寢時間 23:00');
  await read('取消');
});

test('no step of a checkup that is booked keeps them out', async ({ page }) => {
  test.slow();
  // Also handed to `start`, which gets the booking to its first reply.
  const check = () => expectAccessible(page, { hasPaleColours: true });
  await start(page, 'yearly', check);
  await expect(button(page, '送出回覆')).toBeVisible();
  await check();
  await answer(page, '健檢前健康問卷');
  // There can be several programs of this centre; any will do, so the first is taken.
  const program = buttons(page, /^示範健檢中心\(A級\)/).first();
  await expect(program).toBeVisible();
  await check();
  await program.click();
  await button(page, '示範健檢中心A級').click();
  await expect(buttons(page, '看更多').first()).toBeVisible();
  await check();
  await button(page, '選擇日期 基本方案').click();
  await findMonth(page);
  await freeDays(page).last().click();
  await check();
  await button(page, '確認').click();
  await button(page, '申請').click();
  // The press on the button before has to bring the keyboard to the postal address. Waiting for
  // this also makes sure that the form is there when it is checked.
  await expect(page.getByRole('textbox', { name: /^郵寄地址/ })).toBeFocused();
  await check();
  await button(page, '返回').click();
  // Going back from the form asks first. Afterwards the booking has to stand as not sent.
  await confirm(page);
  await expect(page.getByText('未送出', { exact: true })).toBeVisible();
  await check();
});

test('back from a record the keyboard is on its row again', async ({ page }) => {
  await enter(page);
  await openSection(page, '健康行事曆');
  // The locator is looked up anew at each use, so the last line asks for the first link of the
  // list as it is then.
  const row = page.getByRole('link').first();
  // Pressing a key on an element focuses it first, as for people who use no mouse.
  await row.press('Enter');
  await button(page, '關閉').press('Enter');
  await expect(row).toBeFocused();
});

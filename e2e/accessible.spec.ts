import { expect, expectAccessible, heading, logIn, openSection, test } from './app';

const SECTIONS = {
  個人首頁: '預約項目',
  生活紀錄: '血糖',
  血糖管理: '血糖紀錄',
  藥典查詢: '您尚未查詢任何藥典資料',
  健檢報告: '飯前血糖',
  醫療影像: /胸部電腦斷層/,
  基因專區: 'APOE',
  關鍵報告: '中風',
  服務預約: '臺北總公司醫務室 王醫師',
  推播訊息: '洗牙通知：距離上次洗牙已滿半年',
  說明及設定: '語言',
};

test('no section keeps out people who use a screen reader', async ({ page }) => {
  // There are many of them.
  test.slow();
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  for (const [section, content] of Object.entries(SECTIONS)) {
    await openSection(page, section);
    await expect(heading(page, section)).toBeVisible();
    await expect(page.getByText(content, { exact: typeof content === 'string' }).first()).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
  }
});

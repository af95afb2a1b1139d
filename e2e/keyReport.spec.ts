import type { Page } from '@playwright/test';
import {
  addFault,
  button,
  confirm,
  dialog,
  enter,
  expect,
  heading,
  openPushMessage,
  openSection,
  pressUntil,
  test,
} from './app';

const words = {
  'zh-TW': {
    title: '關鍵報告',
    stroke: '中風',
    allergy: '過敏',
    brain: '腦部疾病',
    assess: '風險評估',
    submit: '送出',
    missing: '請選擇答案',
    notSaved: '問卷送出失敗',
    waiting: '風險評估讀取中，請稍候。',
    notExecuted: '無法執行',
    contactUs: '聯絡我們',
    tryAgain: '再試一次',
    suggest: '建議',
    urgent: '請立即就醫',
    assessed: '中風風險問卷評估',
    back: '返回',
  },
  en: {
    title: 'Risk Assessment',
    stroke: 'Stroke',
    allergy: 'Allergy',
    brain: 'Brain',
    assess: 'Risk Assessment',
    submit: 'Submit',
    missing: 'Please choose an answer',
    notSaved: 'Submit questionnaire failed',
    waiting: 'Loading risk assessment. Please wait a moment.',
    notExecuted: 'Unable to Execute',
    contactUs: 'Contact Us',
    tryAgain: 'Try Again',
    suggest: 'Suggest',
    urgent: 'see a doctor at once',
    assessed: 'Stroke: risk from your answers',
    back: 'Back',
  },
} as const;
type Words = (typeof words)['zh-TW' | 'en'];

const organ = (page: Page, name: string) => button(page, new RegExp(`^${name}`));

async function openOrgan(page: Page, { title }: Words, name: string) {
  await openSection(page, title);
  await organ(page, name).click();
}

/** Answers the questionnaire on allergy, which leads to no finding. */
async function answerAllergy(page: Page) {
  const survey = page.frameLocator('iframe');
  await survey.getByRole('checkbox', { name: '花粉' }).check();
  await survey.getByRole('radio', { name: '否' }).check();
}

test('a member with a key report to read starts on it', async ({ page }) => {
  await enter(page, 'report');
  await expect(heading(page, '關鍵報告')).toBeVisible();
  await expect(organ(page, '代謝症候群')).toBeEnabled();
  await expect(organ(page, '腦部疾病')).toBeDisabled();
  await page.reload();
  await expect(heading(page, '個人首頁')).toBeVisible();
});

for (const language of ['zh-TW', 'en'] as const) {
  const texts: Words = words[language];

  test(`from the figure through a questionnaire to its result, in ${language}`, async ({ page }) => {
    await enter(page, 'demo', language);
    await openOrgan(page, texts, texts.stroke);
    await expect(page.getByText(texts.urgent)).toBeVisible();
    await button(page, texts.assess).click();

    const survey = page.frameLocator('iframe');
    await survey.getByRole('textbox', { name: '最近一次量測的收縮壓' }).fill('138');
    await button(page, texts.submit).click();
    await expect(survey.getByText(texts.missing).first()).toBeVisible();
    await survey.getByRole('radio', { name: '否' }).check();
    await survey.getByRole('checkbox', { name: '高血壓' }).check();
    await survey.getByRole('radio', { name: '不抽' }).check();

    await addFault(page, { path: 'client/questionnaire', kind: 500, times: 1 });
    await pressUntil(button(page, texts.submit), dialog(page, texts.notSaved));
    await confirm(page);

    const saves: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes('createQuestionnaire')) saves.push(request.postData() ?? '');
    });
    await pressUntil(button(page, texts.submit), page.getByText(texts.waiting));
    await expect(heading(page, texts.assessed)).toBeVisible();
    expect(saves).toHaveLength(1);
    await button(page, texts.back).click();
    await expect(organ(page, texts.stroke)).toBeVisible();
    await expect(heading(page, texts.assessed)).toBeHidden();
  });
}

test('a figure that could not be had is no figure without findings, and findings need no articles', async ({
  page,
}) => {
  const { stroke, allergy, tryAgain, back } = words['zh-TW'];
  await enter(page);
  await addFault(page, { path: 'api/keyreport/newfindAllLatestKeyReport', kind: 500, times: 1 });
  await openSection(page, '關鍵報告');
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await expect(organ(page, stroke)).toHaveCount(0);
  await button(page, tryAgain).click();

  await addFault(page, { path: 'api/km/search/keyReport', kind: 500, times: 1 });
  await organ(page, stroke).click();
  await expect(page.getByText('請立即就醫')).toBeVisible();
  await page.getByRole('tab').last().click();
  await button(page, tryAgain).click();
  await expect(page.getByText('取得資料失敗')).toHaveCount(0);
  await button(page, back).click();

  await addFault(page, { path: 'api/hraapi/getnewLastRunPreHRAReport/HRA/allergy', kind: 500, times: 1 });
  await organ(page, allergy).click();
  await button(page, tryAgain).click();
  await expect(page.getByText('過敏原檢測。')).toBeVisible();
});

test('an organ that is pressed while another one opens leaves that one on show', async ({ page }) => {
  const { allergy, stroke } = words['zh-TW'];
  await enter(page);
  await openSection(page, '關鍵報告');
  const second = await organ(page, allergy).elementHandle();
  await organ(page, stroke).click();
  await expect(page.getByText('請立即就醫')).toBeVisible();
  await second?.evaluate((button: HTMLElement) => button.click());
  await expect(heading(page, '中風風險評估')).toBeVisible();
  await expect(page.getByText('請立即就醫')).toBeVisible();
});

test('a run that fails or finds nothing leads on, and nobody is locked in while it lasts', async ({ page }) => {
  const texts = words['zh-TW'];
  await enter(page);
  await openOrgan(page, texts, texts.allergy);
  await addFault(page, { path: 'repo/dnoteversion', kind: 500, times: 1 });
  await button(page, texts.assess).click();
  await expect(page.getByText('取得問卷內容失敗')).toBeVisible();
  await button(page, texts.tryAgain).click();
  await answerAllergy(page);

  await addFault(page, { path: 'api/hraapi/getEngineStatus', kind: 500, times: 1 });
  await button(page, texts.submit).click();
  await expect(dialog(page, texts.notExecuted)).toBeVisible();
  await confirm(page);

  const submitAgain = () => pressUntil(button(page, texts.submit), page.getByText(texts.waiting));
  await submitAgain();
  await button(page, texts.tryAgain).click();
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByText('過敏原檢測。')).toBeVisible();

  await button(page, texts.assess).click();
  await answerAllergy(page);
  await submitAgain();
  await button(page, texts.contactUs).click();
  await expect(heading(page, texts.contactUs)).toBeVisible();
  await button(page, texts.back).click();
  await expect(organ(page, texts.allergy)).toBeVisible();

  await organ(page, texts.allergy).click();
  await button(page, texts.assess).click();
  await answerAllergy(page);
  await addFault(page, { path: 'api/hraapi/getEngineStatus', kind: 'slow', ms: 20_000 });
  await submitAgain();
  await button(page, texts.back).click();
  await expect(page.getByText('過敏原檢測。')).toBeVisible();
});

test('a page in the place of a questionnaire counts as not loaded, and one that comes late keeps its answers', async ({
  page,
}) => {
  const texts = words['zh-TW'];
  const survey = page.frameLocator('iframe');
  const path = '**/assets/booking/Survey.html';
  await enter(page);
  await openOrgan(page, texts, texts.allergy);
  await page.route(path, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Hotel</h1><form><input><button>Sign in</button></form>' }),
  );
  await button(page, texts.assess).click();
  await expect(dialog(page, '取得問卷內容失敗')).toBeVisible();
  await confirm(page);
  await expect(button(page, texts.submit)).toHaveCount(0);

  // The page asks for its questionnaire only after it has been filled.
  await page.unroute(path);
  await page.route(path, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/post\(\{ action: 'load' \}\);/, 'setTimeout(() => { $& }, 2000);');
    await route.fulfill({ response, body });
  });
  await button(page, texts.tryAgain).click();
  await survey.getByRole('checkbox', { name: '花粉' }).check();
  await page.waitForTimeout(2000);
  await expect(survey.getByRole('checkbox', { name: '花粉' })).toBeChecked();
});

test('stored answers are assessed wherever people have gone, and the result waits in the place of the form', async ({
  page,
}) => {
  test.slow();
  const texts = words['zh-TW'];
  const survey = page.frameLocator('iframe');
  const answerStroke = async () => {
    await survey.getByRole('textbox', { name: '最近一次量測的收縮壓' }).fill('138');
    await survey.getByRole('radio', { name: '否' }).check();
    await survey.getByRole('checkbox', { name: '高血壓' }).check();
    await survey.getByRole('radio', { name: '不抽' }).check();
    await button(page, texts.submit).click();
    await expect(page.getByText(texts.waiting)).toBeVisible();
  };
  await enter(page);
  await addFault(page, { path: 'client/questionnaire/createQuestionnaire', kind: 'slow', ms: 4000 });
  await openOrgan(page, texts, texts.stroke);
  await button(page, texts.assess).click();
  await answerStroke();
  const run = page.waitForRequest(/startHraEngineForAPPOverview/);
  await button(page, texts.back).click();
  await button(page, texts.back).click();
  await organ(page, texts.allergy).click();
  await button(page, texts.assess).click();
  expect((await run).url()).toMatch(/PRE\/stroke$/);
  await expect(survey.getByRole('checkbox', { name: '花粉' })).toBeVisible();

  await button(page, texts.back).click();
  await button(page, texts.back).click();
  await organ(page, texts.stroke).click();
  await button(page, texts.assess).click();
  await answerStroke();
  const isAssessed = page.waitForResponse(/getPreHRAReport/);
  await openPushMessage(page);
  await isAssessed;
  await expect(heading(page, texts.assessed)).toBeHidden();
  await button(page, '推播訊息列表').click();
  await openSection(page, texts.title);
  await expect(heading(page, texts.assessed)).toBeVisible();
});

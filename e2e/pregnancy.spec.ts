/*
 * Tests reporting a pregnancy at work: filing the report, filling in its assessment form,
 * searching for another report, and leaving while something is still being sent. A report comes
 * first and its forms follow. The questions sit in an iframe, while the date, the workplace and
 * the submit button belong to the page around it. Listeners gather requests or responses in
 * arrays, which tell what went out and what has been answered when the screen alone does not.
 */
import type { Page } from '@playwright/test';
import {
  addFault,
  button,
  confirm,
  dialog,
  enter,
  expect,
  expectAccessible,
  field,
  heading,
  openPushMessage,
  openSection,
  pressUntil,
  readMessage,
  test,
} from './app';

const FORM = '工作場所環境及作業危害評估表';

/**
 * Each language brings a time zone, one ahead of UTC and one behind it, so a day worked out in UTC
 * would show. At 03:00 in Taipei UTC still has yesterday; at 21:00 in New York it already has
 * tomorrow.
 */
const words = {
  'zh-TW': {
    zone: 'Asia/Taipei',
    section: '妊娠通報',
    start: '開始通報',
    none: '目前沒有任何通報紀錄',
    add: '新增通報資料',
    dueDay: '預產期',
    choose: '請選擇',
    ok: '確定',
    supervisor: '主管姓名',
    phone: '主管公司電話',
    mail: '主管公司e-Mail',
    done: '完成',
    notFiled: '通報失敗',
    fill: '填寫評估表',
    day: '評估日期',
    place: '評估工作場所',
    submit: '送出',
    missing: '必填欄位',
    notSent: '問卷送出失敗',
    latest: '最新通報資料',
    back: '返回',
    search: '查詢',
    reportDay: '通報日期',
    notFound: '取得通報失敗',
  },
  en: {
    zone: 'America/New_York',
    section: 'Pregnancy',
    start: 'Start the reporting',
    none: 'No reporting records.',
    add: 'Add Pregnant',
    dueDay: 'Expected production date',
    choose: 'Please Choose',
    ok: 'OK',
    supervisor: "Supervisor's name",
    phone: 'Supervisor office telephone',
    mail: 'Supervisor office email',
    done: 'Done',
    notFiled: 'Fail',
    fill: 'Fill Evaluation Form',
    day: 'Evaluation date',
    place: 'Checked workplace',
    submit: 'Submit',
    missing: 'Require',
    notSent: 'Submit questionnaire failed',
    latest: 'Latest Pregnant Record',
    back: 'Back',
    search: 'Search',
    reportDay: 'Reporting date',
    notFound: 'Fail',
  },
} as const;

for (const language of ['zh-TW', 'en'] as const) {
  const texts = words[language];

  test.describe(texts.zone, () => {
    // The zone holds for a whole describe block, which is why each language gets one of its own.
    test.use({ timezoneId: texts.zone });

    test(`from the regulation to a report with its form, in ${language}`, async ({ page }) => {
      // It is a long way.
      test.slow();
      const sent: Record<string, unknown>[] = [];
      // A request is noted as it leaves, whatever the answer, so tries that fail are in the list
      // as well.
      page.on('request', (request) => {
        const isSent = /insertMaternalPregnancy|createQuestionnaire/.test(request.url());
        if (isSent) sent.push(request.postDataJSON() as Record<string, unknown>);
      });
      // Worked out in the page, which runs in the zone set above, while Node may be in another.
      // The Japanese format puts the year first and pads with zeros, as in 2027/03/05.
      const today = await page.evaluate(() => new Intl.DateTimeFormat('ja-JP', { dateStyle: 'medium' }).format());

      await enter(page, 'large', language);
      await openSection(page, texts.section);
      await button(page, texts.start).click();
      await expect(page.getByText(texts.none)).toBeVisible();
      await button(page, texts.add).click();

      await button(page, `${texts.dueDay} ${texts.choose}`).click();
      // Confirmed untouched, the picker yields today, which the body of the request is compared
      // with later.
      await button(page, texts.ok).click();
      await field(page, texts.supervisor).fill('許文彬');
      await field(page, texts.phone).fill('2108');
      // The mail address is the last field still empty, and it alone keeps the button locked.
      await expect(button(page, texts.done)).toBeDisabled();
      await field(page, texts.mail).fill('wenbin@qingchuan.example');
      await expectAccessible(page);
      await addFault(page, { path: 'client/pregnancy/insertMaternalPregnancy', kind: 500, times: 1 });
      await button(page, texts.done).click();
      await expect(dialog(page, texts.notFiled)).toBeVisible();
      await confirm(page);
      const choice = page.getByRole('checkbox', { name: FORM });
      // The fault is used up, so sending the same entries again files the report, and the choice
      // of forms comes up.
      await pressUntil(button(page, texts.done), choice);
      await choice.click();
      await expectAccessible(page);
      await button(page, texts.ok).click();

      const survey = page.frameLocator('iframe');
      await survey.getByRole('checkbox', { name: '都不會' }).check();
      await survey.getByRole('textbox', { name: '每天需要久站多久' }).fill('2');
      // The wheel scrolls what lies under the pointer, so the pointer has to be over the form
      // first.
      await page.mouse.move(200, 600);
      await page.mouse.wheel(0, 2000);
      await survey.getByRole('radio', { name: '否' }).check();
      await button(page, texts.submit).click();
      // The two fields outside the iframe, day and workplace, are both empty, and each gets its
      // own notice.
      await expect(page.getByText(texts.missing)).toHaveCount(2);
      await button(page, `${texts.day} ${texts.choose}`).click();
      await button(page, texts.ok).click();
      await field(page, texts.place).fill('8 樓');
      await addFault(page, { path: 'client/pregnancy/createQuestionnaire', kind: 'html', times: 1 });
      await pressUntil(button(page, texts.submit), dialog(page, texts.notSent));
      await confirm(page);
      await pressUntil(button(page, texts.submit), heading(page, texts.latest));

      await expect(page.getByText(today).first()).toBeVisible();
      // Four bodies went out: the report that failed, the report that was filed, the form that
      // failed and the form that arrived. Index 1 is therefore the filed report, and the last is
      // the form that was kept.
      expect(sent.at(1)).toMatchObject({ informDate: today, deliveryExpDate: today });
      expect(sent.at(-1)).toMatchObject({ evalDate: today, workPlace: '8 樓' });
      expect(sent).toHaveLength(4);

      await button(page, new RegExp(FORM)).click();
      // A form that was sent opens again with its answers, but without a button to send it once
      // more.
      await expect(survey.getByRole('checkbox', { name: '都不會' })).toBeChecked();
      await expect(button(page, texts.submit)).toBeHidden();
      await button(page, texts.back).click();
      await expect(heading(page, texts.latest)).toBeVisible();
    });
  });
}

for (const language of ['zh-TW', 'en'] as const) {
  test(`another report comes with its forms, and a failed search leaves the one on show, in ${language}`, async ({
    page,
  }) => {
    const texts = words[language];
    await enter(page, 'demo', language);
    await openSection(page, texts.section);
    const form = button(page, new RegExp(FORM));
    await expect(form).toBeAttached();
    await expectAccessible(page, { hasPaleColours: true });

    const openSearch = () => button(page, texts.search).click();
    const search = async () => {
      await button(page, new RegExp(`^${texts.reportDay}`)).click();
      // Takes the button whose name starts with four digits, as a year does, so the test is not
      // tied to a certain day.
      await button(page, /^\d{4}/).click();
      await button(page, texts.ok).click();
    };
    // Set only after the form on show has loaded; any earlier, the fault would hit that load and
    // not the search.
    await addFault(page, { path: 'client/pregnancy/getQuestionnaireList', kind: 503, times: 1 });
    await openSearch();
    await search();
    await confirm(page, texts.notFound);
    await expect(form).toBeAttached();
    await expect(button(page, texts.fill)).toBeVisible();

    // A message that people read meanwhile takes nothing from the search.
    await openSearch();
    await readMessage(page, texts.section);
    await search();
    // The former form has to go and another one come, which shows that the search changed the
    // report and not just closed its sheet.
    await expect(form).toHaveCount(0);
    await expect(button(page, /母性健康自我評估表/)).toBeAttached();
  });
}

/**
 * Starts in the section and ends with the press that sends the report, without waiting for an
 * answer, so the callers can act while it is under way. Its labels are Chinese, so the app has to
 * run in that language.
 */
async function fileReport(page: Page) {
  await button(page, '新增通報資料').click();
  await button(page, '預產期 請選擇').click();
  await button(page, '確定').click();
  await field(page, '主管姓名').fill('許文彬');
  await field(page, '主管公司電話').fill('2108');
  await field(page, '主管公司e-Mail').fill('wenbin@qingchuan.example');
  await button(page, '完成').click();
}

test('a report that is left while it is being sent shows once it is filed, and can be filed no second time', async ({
  page,
}) => {
  await enter(page);
  await openSection(page, '妊娠通報');
  await addFault(page, { path: 'client/pregnancy/insertMaternalPregnancy', kind: 'slow', ms: 1500, times: 1 });
  await fileReport(page);
  // While the first report is on its way the button is locked, so a second press cannot send it
  // twice.
  await expect(button(page, '完成')).toBeDisabled();
  await button(page, '取消').click();
  // This text belongs to a report that has no forms yet, so the report was filed although its
  // screen had been left.
  await expect(page.getByText('目前沒有評估資料')).toBeAttached();
  await fileReport(page);
  await expect(dialog(page, '資料已存在')).toBeVisible();
});

test('whoever opens a message while a report or a form is being sent finds neither of them waiting afterwards', async ({
  page,
}) => {
  test.slow();
  const sent: string[] = [];
  // Counts answers, not requests as the first test does: going back makes sense only when the
  // service has replied while another screen was open.
  page.on('response', (response) => {
    const path = new URL(response.url()).pathname;
    if (/insertMaternalPregnancy|createQuestionnaire/.test(path)) sent.push(path);
  });
  const comeBack = async (count: number) => {
    // A plain expect looks at an array once; toPass repeats it until the answer has come in.
    await expect(() => expect(sent).toHaveLength(count)).toPass();
    await button(page, '推播訊息列表').click();
    await openSection(page, '妊娠通報');
  };
  await enter(page);
  await openSection(page, '妊娠通報');
  // Without times, both calls stay slow throughout. Four seconds leave room to open a message
  // before the answer arrives.
  await addFault(page, { path: 'client/pregnancy/insertMaternalPregnancy', kind: 'slow', ms: 4000 });
  await addFault(page, { path: 'client/pregnancy/createQuestionnaire', kind: 'slow', ms: 4000 });
  await fileReport(page);
  await openPushMessage(page);
  await comeBack(1);
  // The report is filed by now, so the choice of forms has to be there in place of the fields that
  // were left.
  await page.getByRole('checkbox', { name: '母性健康自我評估表' }).click();
  await button(page, '確定').click();

  const survey = page.frameLocator('iframe');
  await survey.getByRole('checkbox', { name: '都沒有' }).check();
  await survey.getByRole('radio', { name: '否' }).check();
  await button(page, '評估日期 請選擇').click();
  await button(page, '確定').click();
  await button(page, '送出').click();
  await openPushMessage(page);
  // The count goes on from before: the answer to the report and the one to the form.
  await comeBack(2);
  await expect(heading(page, '最新通報資料')).toBeVisible();
});

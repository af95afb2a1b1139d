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
  openSection,
  pressUntil,
  test,
} from './app';

const words = {
  'zh-TW': {
    section: '體溫回報',
    statement: '健康聲明書',
    noSymptom: '無',
    submit: '送出',
    saved: '儲存成功',
    notSaved: '儲存失敗',
    measure: '量測體溫',
    thanks: '感謝您的回報！',
    end: '關閉',
    hint: /您已填寫過健康聲明書/,
  },
  en: {
    section: 'Take Temperature',
    statement: 'Health Declaration Card',
    noSymptom: 'None',
    submit: 'Submit',
    saved: 'Saved Successfully',
    notSaved: 'Failed to Save',
    measure: 'Take a temperature',
    thanks: 'Thanks.',
    end: 'Close',
    hint: /You have already filled in the health declaration/,
  },
} as const;

for (const language of ['zh-TW', 'en'] as const) {
  test(`nobody reports a temperature before the statement is signed, in ${language}`, async ({ page }) => {
    const texts = words[language];
    await enter(page, 'report', language);
    await openSection(page, texts.section);

    await expect(heading(page, texts.statement)).toBeVisible();
    await expect(button(page, texts.submit)).toBeDisabled();
    await page.getByRole('checkbox', { name: texts.noSymptom, exact: true }).click();
    await expectAccessible(page, { hasPaleColours: true });
    await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 500, times: 1 });
    await button(page, texts.submit).click();
    await expect(dialog(page, texts.notSaved)).toBeVisible();
    await confirm(page);
    await pressUntil(button(page, texts.submit), dialog(page, texts.saved));
    // The form is signed, however people take that note away.
    await page.keyboard.press('Escape');
    await confirm(page);

    // Whoever has just signed gets no hint.
    await field(page, texts.measure).fill('36,5');
    await expect(button(page, texts.submit)).toBeDisabled();
    await field(page, texts.measure).fill('36.5');
    await expectAccessible(page, { hasPaleColours: true });
    await button(page, texts.submit).click();
    await expect(dialog(page, texts.thanks)).toBeVisible();
    await button(page, texts.end).click();
    await expect(field(page, texts.measure)).toHaveValue('');
  });
}

test('whoever has signed before is reminded at each visit, and learns what became of a statement', async ({ page }) => {
  const { hint, measure, submit, noSymptom, notSaved } = words['zh-TW'];
  await enter(page);
  await openSection(page, '體溫回報');
  const reminder = dialog(page, hint);
  await button(reminder, measure).click();
  await openSection(page, '過敏專區');
  await openSection(page, '體溫回報');
  await button(reminder, '填寫聲明書').click();

  await page.getByRole('checkbox', { name: noSymptom, exact: true }).click();
  await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 'slow', ms: 1500 });
  await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 500 });
  await button(page, submit).click();
  await button(page, '返回').click();
  await expect(dialog(page, notSaved)).toBeVisible();
});

test('whoever goes elsewhere while something is being sent is told, and need not sign again', async ({ page }) => {
  const { measure, submit, noSymptom, saved, thanks, statement } = words['zh-TW'];
  await enter(page, 'report');
  await addFault(page, { path: 'api/bodyTemp/save', kind: 'slow', ms: 1500 });

  await openSection(page, '體溫回報');
  await expect(heading(page, statement)).toBeVisible();
  await page.getByRole('checkbox', { name: noSymptom, exact: true }).click();
  await button(page, submit).click();
  await openSection(page, '過敏專區');
  await expect(dialog(page, saved)).toBeVisible();
  await confirm(page);

  await openSection(page, '體溫回報');
  await field(page, measure).fill('36.5');
  await button(page, submit).click();
  await openSection(page, '過敏專區');
  await expect(dialog(page, thanks)).toBeVisible();
});

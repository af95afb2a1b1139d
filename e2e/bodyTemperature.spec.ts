import { addFault, expect, expectAccessible, field, heading, logIn, openSection, speakEnglish, test } from './app';

const words = {
  'zh-TW': {
    menu: '選單',
    section: '體溫回報',
    statement: '健康聲明書',
    noSymptom: '無',
    submit: '送出',
    saved: '儲存成功',
    notSaved: '儲存失敗',
    confirm: '確認',
    measure: '量測體溫',
    thanks: '感謝您的回報！',
    end: '關閉',
    hint: /您已填寫過健康聲明書/,
  },
  en: {
    menu: 'Menu',
    section: 'Take Temperature',
    statement: 'Health Declaration Card',
    noSymptom: 'None',
    submit: 'Submit',
    saved: 'Saved Successfully',
    notSaved: 'Failed to Save',
    confirm: 'Confirm',
    measure: 'Take a temperature',
    thanks: 'Thanks.',
    end: 'Close',
    hint: /You have already filled in the health declaration/,
  },
} as const;

for (const language of ['zh-TW', 'en'] as const) {
  test(`nobody reports a temperature before the statement is signed, in ${language}`, async ({ page }) => {
    const texts = words[language];
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const dialog = (name: string | RegExp) => page.getByRole('alertdialog', { name });
    await page.goto('/');
    await logIn(page, { company: 'demo', account: 'report' });
    if (language === 'en') await speakEnglish(page);
    await button(texts.menu).click();
    await page.getByRole('link', { name: texts.section, exact: true }).click();

    await expect(heading(page, texts.statement)).toBeVisible();
    await expect(button(texts.submit)).toBeDisabled();
    await page.getByRole('checkbox', { name: texts.noSymptom, exact: true }).click();
    await expectAccessible(page, { hasPaleColours: true });
    await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 500, times: 1 });
    await button(texts.submit).click();
    await expect(dialog(texts.notSaved)).toBeVisible();
    await button(texts.confirm).click();
    await expect(async () => {
      await button(texts.submit).click();
      await expect(dialog(texts.saved)).toBeVisible({ timeout: 1000 });
    }).toPass();
    await button(texts.confirm).click();

    // Whoever has just signed gets no hint.
    await field(page, texts.measure).fill('36,5');
    await expect(button(texts.submit)).toBeDisabled();
    await field(page, texts.measure).fill('36.5');
    await expectAccessible(page, { hasPaleColours: true });
    await button(texts.submit).click();
    await expect(dialog(texts.thanks)).toBeVisible();
    await button(texts.end).click();
    await expect(field(page, texts.measure)).toHaveValue('');
  });
}

test('whoever has signed before is reminded at each visit, and learns what became of a statement', async ({ page }) => {
  const { hint, measure, submit, noSymptom, notSaved } = words['zh-TW'];
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSection(page, '體溫回報');
  const reminder = page.getByRole('alertdialog', { name: hint });
  await reminder.getByRole('button', { name: measure }).click();
  await openSection(page, '過敏專區');
  await openSection(page, '體溫回報');
  await reminder.getByRole('button', { name: '填寫聲明書' }).click();

  await page.getByRole('checkbox', { name: noSymptom, exact: true }).click();
  await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 'slow', ms: 1500 });
  await addFault(page, { path: 'api/bodyTemp/saveHealthStatement', kind: 500 });
  await page.getByRole('button', { name: submit }).last().click();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('alertdialog', { name: notSaved })).toBeVisible();
});

test('whoever goes elsewhere while something is being sent is told, and need not sign again', async ({ page }) => {
  const { measure, submit, noSymptom, saved, confirm, thanks, statement } = words['zh-TW'];
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'report' });
  await addFault(page, { path: 'api/bodyTemp/save', kind: 'slow', ms: 1500 });

  await openSection(page, '體溫回報');
  await expect(heading(page, statement)).toBeVisible();
  await page.getByRole('checkbox', { name: noSymptom, exact: true }).click();
  await button(submit).click();
  await openSection(page, '過敏專區');
  await expect(page.getByRole('alertdialog', { name: saved })).toBeVisible();
  await button(confirm).click();

  await openSection(page, '體溫回報');
  await field(page, measure).fill('36.5');
  await button(submit).click();
  await openSection(page, '過敏專區');
  await expect(page.getByRole('alertdialog', { name: thanks })).toBeVisible();
});

import { addFault, expect, field, heading, logIn, logOut, openSettings, test } from './app';

test('who has a weak password stays until it is changed, and the new one counts from then on', async ({ page }) => {
  test.slow();
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'password' });
  const question = page.getByRole('alertdialog');
  await question.getByRole('button', { name: '確認' }).click();
  await expect(heading(page, '密碼更改')).toBeVisible();
  await expect(question).toBeHidden();

  for (const goBack of [() => page.getByRole('button', { name: '返回' }).last().click(), () => page.goBack()]) {
    await goBack();
    await expect(question).toContainText('請變更密碼');
    await question.getByRole('button', { name: '確認' }).click();
    await expect(question).toBeHidden();
    await expect(heading(page, '密碼更改')).toBeVisible();
  }

  const change = async (old: string) => {
    await field(page, '舊密碼').fill(old);
    await field(page, '新密碼').fill('Morning#2027');
    await field(page, '確認密碼').fill('Morning#2027');
    await page.getByRole('button', { name: '完成' }).click();
  };
  await change('wrong');
  await question.getByRole('button', { name: '確認' }).click();
  await page.waitForTimeout(2000); // The header drops a second press within this time.
  await change('Health2026');
  await expect(question).not.toContainText('舊密碼');
  await question.getByRole('button', { name: '確認' }).click();
  await logOut(page);
  await logIn(page, { company: 'demo', account: 'password', password: 'Morning#2027' });
  await expect(heading(page, '個人首頁')).toBeVisible({ timeout: 60_000 });
});

test('what people save of themselves is there after a reload, and a failed save says so', async ({ page }) => {
  test.slow();
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSettings(page);
  await page.getByRole('button', { name: '個人資料' }).click();
  await page.getByRole('button', { name: '聯絡資料' }).click();
  await page.getByRole('button', { name: '編輯' }).click();
  await field(page, '次要e-Mail').fill('jiahui@mail.example');
  await addFault(page, { path: '/api/updatePersonalData', kind: 500, times: 1 });
  const alert = page.getByRole('alertdialog');
  const save = page.getByRole('button', { name: '儲存', exact: true });
  await save.click();
  await alert.getByRole('button', { name: '確認' }).click();
  await expect(field(page, '次要e-Mail')).toHaveValue('jiahui@mail.example');
  await page.waitForTimeout(2000);
  await save.click();
  await alert.getByRole('button', { name: '確認' }).click();
  await expect(page.getByText('jia*****@mail.example')).toBeVisible();

  await page.reload();
  await openSettings(page);
  await page.getByRole('button', { name: '指標設定' }).click();
  await field(page, '收縮壓 ≤').fill('135');
  await save.click();
  await page.getByRole('button', { name: '指標設定' }).click();
  await expect(field(page, '收縮壓 ≤')).toHaveValue('135');
  await addFault(page, { path: '/api/updatePersonalDefinedData', kind: 500, times: 1 });
  await field(page, '收縮壓 ≤').fill('140');
  await page.waitForTimeout(2000);
  await save.click();
  await expect(alert).toContainText('儲存');
});

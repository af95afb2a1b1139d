/*
 * Follows one member through the drug search: a search that fails, one that succeeds, the photos,
 * the details and the history. Both faults strike once, so repeating the same step shows that
 * people get on without starting over.
 */
import { addFault, button, enter, expect, field, heading, openSection, test } from './app';

test('somebody looks up a drug, sees its photo, and finds it again', async ({ page }) => {
  await enter(page, 'few');
  await openSection(page, '藥典查詢');
  await expect(page.getByText('您尚未查詢任何藥典資料')).toBeVisible();

  // The service is down for a moment; what was typed stays.
  await addFault(page, { path: 'api/medicineDictionary/queryMedicine', kind: 500, times: 1 });
  await button(page, '查詢').click();
  await field(page, '英文品名').fill('qingan throat');
  await field(page, '英文品名').press('Enter');
  await expect(page.getByText('取得資料失敗').filter({ visible: true }).last()).toBeVisible();
  await expect(field(page, '英文品名')).toBeEditable();
  await expect(field(page, '英文品名')).toHaveValue('qingan throat');
  await field(page, '中文品名').fill('晴安止痛');
  // The English name is emptied so that the search goes by the Chinese one alone; Enter works from
  // the empty field too.
  await field(page, '英文品名').fill('');
  await field(page, '英文品名').press('Enter');

  const drug = page.getByRole('link', { name: '晴安止痛錠 500 毫克' });
  await button(page, '藥品照片 晴安止痛錠 500 毫克').click();
  await button(page, '藥品照片3.pdf').click();
  await button(page, '關閉').click();

  // A page of HTML arrives where data is expected, and it has to read as a failed load. Going back
  // and pressing the same link asks again.
  await addFault(page, { path: 'api/medicineDictionary/queryMedicineItem', kind: 'html', times: 1 });
  await drug.click();
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await button(page, '返回').click();
  await drug.click();
  await expect(page.getByText('衛部藥製字第 099012 號')).toBeVisible();
  await button(page, '返回').click();

  await button(page, '歷史查詢紀錄').click();
  await expect(heading(page, '歷史查詢紀錄')).toBeVisible();
  await expect(page.getByRole('link', { name: '晴安止痛錠 500 毫克' }).last()).toBeVisible();
});

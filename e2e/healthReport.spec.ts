import { addFault, button, buttons, dialog, enter, expect, heading, openSection, test } from './app';

const failure = '取得資料失敗';

test.beforeEach(async ({ page }) => {
  await enter(page);
});

test('a report shows what is abnormal, how it came and what it means, and no failure looks like good news', async ({
  page,
}) => {
  const more = async (name: string) => {
    await button(page, '更多').click();
    await button(page, name).click();
  };
  const back = () => button(page, '返回').click();

  await addFault(page, { path: 'api/healthReport/reportContent', kind: 500, times: 1 });
  await openSection(page, '健檢報告');
  await expect(page.getByText(failure)).toBeVisible();
  await buttons(page, /年度健康檢查 示範健檢中心/)
    .first()
    .click();

  await expect(page.getByRole('img', { name: '異常 108 mg/dL' })).toBeVisible();
  await button(page, '建議 飯前血糖').click();
  await expect(dialog(page, /飯前血糖略高於標準值/)).toBeVisible();
  await button(page, '確認').click();
  await button(page, '飯前血糖').click();
  const chart = page.getByRole('dialog', { name: '飯前血糖' });
  await expect(chart.getByRole('img', { name: /108$/ })).toBeVisible();
  await button(chart, '下一個').click();
  await button(page.getByRole('dialog', { name: '糖化血色素' }), '關閉').click();

  // A filter that fails leaves the whole report, and says so.
  await more('篩選');
  await page.getByRole('checkbox', { name: '內分泌系統' }).click();
  await addFault(page, { path: 'api/healthReport/reportContent', kind: 500, times: 1 });
  await button(page, '確定').click();
  await expect(dialog(page, failure)).toBeVisible();
  await button(page, '確認').click();
  await expect(page.getByText('身高', { exact: true })).toBeVisible();
  await more('篩選');
  await page.getByRole('checkbox', { name: '內分泌系統' }).click();
  await page.getByRole('checkbox', { name: '僅顯示異常' }).click();
  await button(page, '確定').click();
  await expect(page.getByText('身高', { exact: true })).toBeHidden();
  await expect(page.getByText('飯前血糖', { exact: true })).toBeVisible();

  // Findings rest on the whole report, also while a filter hides half of it.
  await more('評估小幫手');
  await expect(heading(page, '血脂偏高')).toBeVisible();
  await expect(page.getByText('總膽固醇', { exact: true })).toBeVisible();
  await addFault(page, { path: 'api/hraapi/getResultsGroupByReport', kind: 'html', times: 1 });
  await button(page, '重新評估').click();
  await expect(dialog(page)).toContainText('風險評估執行失敗！');
  await button(page, '確認').click();
  await expect(heading(page, '血脂偏高')).toBeVisible();
  await back();
  await expect(page.getByText('飯前血糖', { exact: true })).toBeVisible();

  await addFault(page, { path: 'api/healthReport/geneReportContent', kind: 'empty', times: 1 });
  await more('基因報告');
  await button(page, '再試一次').click();
  await expect(page.getByText('MTHFR A1298C')).toBeVisible();
});

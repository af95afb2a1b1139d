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
  openSettings,
  pressUntil,
  test,
} from './app';

const words = {
  'zh-TW': {
    contactUs: '聯絡我們',
    type: /^問題類型/,
    content: '問題內容',
    send: '送出',
    notSent: '傳送失敗',
    ok: '確定',
    sent: '傳送成功',
    history: '歷史提問紀錄',
    answered: '您的問題已回覆',
    save: '儲存',
    notSaved: '儲存失敗',
    saved: '儲存成功!',
    sync: '數據同步',
    more: /看更多$/,
    codes: '敏感資料',
    close: '關閉',
  },
  en: {
    contactUs: 'Contact Us',
    type: /^Type/,
    content: 'Content of Question',
    send: 'Send Out',
    notSent: 'Transmission Failed',
    ok: 'OK',
    sent: 'Successful Delivery',
    history: 'Record',
    answered: 'Your question has been answered',
    save: 'Save',
    notSaved: 'Failed to Save',
    saved: 'Saved Successfully!',
    sync: 'Sync Health Records',
    more: /More$/,
    codes: 'Sensitive Data',
    close: 'Close',
  },
} as const;

for (const language of ['zh-TW', 'en'] as const) {
  const texts = words[language];

  test(`a question is sent and its reply read, and a consent taken back, in ${language}`, async ({ page }) => {
    test.slow();
    // Once is enough: it takes its time.
    const check = async () => {
      if (language === 'en') await expectAccessible(page);
    };
    const read = async (title: string) => {
      await expect(heading(page, title)).toBeVisible();
      await check();
    };
    await enter(page, 'demo', language);

    // Its types fail at first.
    await addFault(page, { path: 'client/contactUs/questionTypeList', kind: 500, times: 1 });
    await openSettings(page);
    await button(page, texts.contactUs).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await button(page, texts.type).click();
    await button(page, '健康存摺').click();
    await field(page, texts.content).fill('Where are my teeth?');
    await page.keyboard.press('Enter');
    await page.keyboard.type('I need them.');
    await expect(field(page, texts.content)).toHaveValue('Where are my teeth?\nI need them.');
    await read(texts.contactUs);
    await addFault(page, { path: 'client/contactUs', kind: 500, times: 1 });
    await button(page, texts.send).click();
    await expect(dialog(page)).toContainText(texts.notSent);
    await button(page, texts.ok).click();
    await pressUntil(button(page, texts.send), page.getByText(texts.sent));
    await expect(field(page, texts.content)).toHaveValue('');

    const answer = 'They come with the next download.';
    await page.request.post('/service/demo/reply', { data: { account: 'demo', answer } });
    await button(page, texts.history).click();
    await read(texts.history);
    await page.getByRole('link', { name: /Where are my teeth/ }).click();
    await expect(page.getByText(texts.answered)).toBeVisible();
    await expect(page.getByText(answer)).toBeVisible();
    await check();

    const openScreen = async (name: string) => {
      await page.evaluate(() => dispatchEvent(new Event('widgets')));
      await button(page, name).click();
    };
    const toggle = (name: string) => page.getByRole('switch', { name, exact: true });
    await openScreen('DataGrant');
    await toggle('用藥紀錄').click();
    await addFault(page, { path: 'api/dataGrant/saveSelfDataGrant', kind: 500, times: 1 });
    await button(page, texts.save).click();
    await expect(dialog(page)).toContainText(texts.notSaved);
    await confirm(page);
    await expect(toggle('用藥紀錄')).not.toBeChecked();
    await button(page, texts.more).click();
    await read(texts.codes);
    await button(page, texts.close).click();
    await check();
    await pressUntil(button(page, texts.save), page.getByText(texts.saved));

    await openScreen('DataSync');
    await addFault(page, { path: 'api/updatePersonalPartialData', kind: 500, times: 1 });
    await toggle(texts.sync).click();
    await expect(dialog(page)).toContainText(texts.notSaved);
    await confirm(page);
    await expect(toggle(texts.sync)).toBeChecked();
    await toggle(texts.sync).click();
    await expect(page.getByText(texts.saved)).toBeVisible();
    await expect(toggle(texts.sync)).toBeEnabled();
    await read(texts.sync);
    const handedOver = page.waitForResponse(/demo\/vitalSigns/);
    await page.reload();
    expect(await (await handedOver).json()).toBeNull();
  });
}

/*
 * Reads, marks and deletes push messages, reached from a banner or the list, and turns off a
 * reminder whose saving fails. Both courses run once in Chinese and once in English, with the
 * labels taken from words, while the titles of the messages stay Chinese. openBanner plays the
 * part of the phone by sending the page a push event.
 */
import type { Page } from '@playwright/test';
import { addFault, button, confirm, enter, expect, openSection, openSettings, test } from './app';

/**
 * Both languages need the same keys: texts may be either half, so a key that only one has does not
 * compile where it is used.
 */
const words = {
  'zh-TW': {
    home: '個人首頁',
    messages: '推播訊息',
    unread: '有未讀',
    isUnread: '未讀',
    article: '查看文章',
    list: '推播訊息列表',
    back: '返回',
    edit: '編輯',
    markRead: '標示為已讀',
    remove: '刪除',
    confirm: '確認',
    reminders: '訊息通知',
    teeth: '洗牙通知',
    removed: '删除成功',
    notSaved: '儲存失敗',
  },
  en: {
    home: 'Dashboard',
    messages: 'Notifications',
    unread: 'unread',
    isUnread: 'Unread',
    article: 'Click to See Article',
    list: 'List of Push Messages',
    back: 'Back',
    edit: 'Edit',
    markRead: 'Mark as read',
    remove: 'Delete',
    confirm: 'Confirm',
    reminders: 'Message Notifications',
    teeth: 'Teeth Clean Notify',
    removed: 'Removed Successfully',
    notSaved: 'Failed to Save',
  },
} as const;

/** Rows of the list; an unread one says so before its title. */
const row = (page: Page, name: string) => page.getByRole('link', { name: new RegExp(`^${name}`) }).first();

/**
 * Ends on the message's own page, from which the callers press on to the article or the list.
 */
async function openBanner(page: Page) {
  const notice = { foreground: true, message: '流感疫苗開始施打', data: { pushId: 801 } };
  // The notice is handed over as an argument because the function runs in the browser, where the
  // variables of this file do not exist.
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('push', { detail })), notice);
  await page.getByText(notice.message).click();
  await expect(page.getByRole('heading', { name: /^流感疫苗施打/ })).toBeVisible();
}

for (const language of ['zh-TW', 'en'] as const) {
  const texts = words[language];

  test(`people read messages from a banner and in the list, in ${language}`, async ({ page }) => {
    await enter(page, 'large', language);
    const bell = button(page, new RegExp(`^${texts.messages}`));
    // The bell says in its name whether something is unread: "Notifications, unread" here, and
    // plain "Notifications" at the end of the test.
    await expect(bell).toHaveAccessibleName(`${texts.messages}, ${texts.unread}`);

    await openBanner(page);
    await button(page, texts.article).click();
    await expect(page.locator('iframe').last().contentFrame().getByText('誰該打')).toBeVisible();
    await button(page, texts.back).click();
    await openBanner(page);
    await button(page, texts.list).click();
    await expect(row(page, '流感疫苗施打')).toBeVisible();

    // From home, two of 2,000 are marked as read and one is deleted; then nothing is left to read.
    await openSection(page, texts.home);
    await bell.click();
    await button(page, texts.edit).click();
    for (const title of ['您的年度健康檢查報告', '冬季心血管保健講座']) {
      // The word for unread is part of the checkbox's name, so finding it also shows that the
      // message has not been read yet.
      await page.getByRole('checkbox', { name: `${texts.isUnread} ${title}` }).click();
    }
    await button(page, texts.markRead).click();
    await button(page, texts.confirm).click();
    await row(page, '您的年度健康檢查報告').click();
    await button(page, texts.remove).click();
    await button(page, texts.confirm).click();
    await confirm(page, texts.removed);
    await expect(row(page, '冬季心血管保健講座')).toBeVisible();
    await expect(row(page, '您的年度健康檢查報告')).toHaveCount(0);
    await button(page, texts.back).click();
    // The banner's message has been opened, one of the two others was marked and the other deleted
    // as well, so the bell drops its addition.
    await expect(bell).toHaveAccessibleName(texts.messages);
  });

  test(`a reminder that could not be saved says so, in ${language}`, async ({ page }) => {
    await enter(page, 'demo', language);
    await openSettings(page);
    await button(page, texts.reminders).click();
    await addFault(page, { path: 'api/pushMsgNotify/update', kind: 500, times: 1 });
    const teeth = page.getByRole('switch', { name: texts.teeth });
    await teeth.click();
    await confirm(page, texts.notSaved);
    // The switch stays where it was put although the save failed. Only leaving the screen and
    // coming back shows the stored setting, which is still on.
    await expect(teeth).not.toBeChecked();
    await button(page, texts.back).click();
    await button(page, texts.reminders).click();
    await expect(teeth).toBeChecked();
  });
}

/*
 * Tests what members change about themselves: a weak password, norms, photo and address, in both
 * languages. The saves are first made to fail and then repeated, so each course shows the message,
 * what stays as it was, and the change that finally counts. The labels come from the app's own
 * texts by key, through textsIn. Later steps look for the effect elsewhere, such as on the start
 * screen's chart or in the menu, and after a reload.
 */
import type { Page } from '@playwright/test';
import type { TextKey } from '../src/i18n/zh-TW';
import {
  addFault,
  button,
  confirm,
  dialog,
  enter,
  expect,
  field,
  heading,
  type Language,
  logIn,
  open,
  openMenu,
  openSection,
  openSettings,
  pressUntil,
  test,
  textsIn,
} from './app';

const LANGUAGES: readonly Language[] = ['zh-TW', 'en'];

/** A photo as a phone's camera makes it: 12 million points in 8 MB. */
async function cameraPhoto(page: Page) {
  // Drawn in the page because Node has no canvas of its own. 4032 by 3024 makes 12,192,768 points,
  // with the top 1,000 rows black.
  const picture = await page.evaluate(async () => {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: 4032, height: 3024 }).getContext('2d')?.fillRect(0, 0, 4032, 1000);
    return canvas.toDataURL('image/jpeg');
  });
  // The slice still begins with the comma, which Node's base64 decoder skips.
  const jpeg = Buffer.from(picture.slice(picture.indexOf(',')), 'base64');
  // A JPEG ends at its own end mark, so the zeros behind it raise the size to that of a camera's
  // file without touching the picture.
  return { name: 'IMG_0001.JPG', mimeType: 'image/jpeg', buffer: Buffer.concat([jpeg, Buffer.alloc(8_000_000)]) };
}

for (const language of LANGUAGES) {
  const t = textsIn(language);

  test(`who has a weak password stays until it is changed, and the new one is remembered, in ${language}`, async ({
    page,
  }) => {
    test.slow();
    await open(page, language);
    await button(page, t('login.companyLogin')).click();
    await page.getByRole('switch', { name: t('login.remember') }).click();
    await button(page, t('common.back')).click();
    await logIn(page, { company: 'demo', account: 'password' }, language);
    // Stands for whichever dialog is open at the moment, so it serves for the warning, the answers
    // and the logout alike.
    const question = dialog(page);
    await confirm(page);
    await expect(heading(page, t('editPassword.title'))).toBeVisible();
    await expect(question).toBeHidden();

    // The browser's own back is the phone's, too.
    for (const goBack of [() => button(page, t('common.back')).click(), () => page.goBack()]) {
      // Neither way may lead past the change: the question comes back, and confirming it ends on
      // the same screen.
      await goBack();
      await expect(question).toContainText(t('login.passwordNotStrong'));
      await confirm(page);
      await expect(question).toBeHidden();
      await expect(heading(page, t('editPassword.title'))).toBeVisible();
    }

    const change = async (old: string) => {
      await field(page, t('editPassword.oldPassword')).fill(old);
      await field(page, t('editPassword.newPassword')).fill('Morning#2027');
      await field(page, t('editPassword.confirmPassword')).fill('Morning#2027');
      await button(page, t('common.complete')).click();
    };
    await addFault(page, { path: '/api/user/changePassword', kind: 500, times: 1 });
    // The order counts. The right old password meets the single fault, the wrong one is refused,
    // and the right one then goes through because the fault is used up.
    for (const [old, answer] of [
      ['Health2026', t('common.error_save')],
      ['wrong', t('editPassword.userInfo.error.originPWD')],
      ['Health2026', t('editPassword.userInfo.updatePwd')],
    ] as const) {
      // The header drops a second press within two seconds.
      await expect(async () => {
        // A dropped press brings no dialog, so after a second without the expected answer all
        // fields are filled and the button pressed again.
        await change(old);
        await expect(question).toContainText(answer, { timeout: 1000 });
      }).toPass();
      await confirm(page);
      await expect(question).toBeHidden();
    }
    await button(page, t('logout')).click();
    await button(question, t('logout')).click();
    await button(page, t('login.companyLogin')).click();
    // The account was remembered with its old password before the change. Finding the new one here
    // shows that the stored entry followed, and the login that comes next uses it untyped.
    await expect(field(page, t('login.password'))).toHaveValue('Morning#2027');
    await button(page, t('login.login')).click();
    await expect(heading(page, t('menu.label.HomeNavigator'))).toBeVisible({ timeout: 60_000 });
  });

  test(`what people save of themselves shows wherever it counts, and a lost save says so, in ${language}`, async ({
    page,
  }) => {
    test.slow();
    await enter(page, 'demo', language);
    const press = (key: TextKey) => button(page, t(key)).click();
    const goTo = (section: TextKey) => openSection(page, t(section));
    // Loses one save only, so each part below can try twice: once in vain, once for good.
    const lose = (path: string, kind = 500) => addFault(page, { path, kind, times: 1 });

    // Norms, which the chart on the start screen draws as a band.
    const band = page.locator('rect[fill="rgba(208,2,27,0.3)"]').first();
    const reach = async () => Number(await band.getAttribute('height'));
    // Taken before anything is changed, as the measure for both rounds.
    const former = await reach();
    await lose('/api/updatePersonalDefinedData', 503);
    for (const isLost of [true, false]) {
      await openSettings(page);
      await press('introAndSetting.standardSetting');
      const systolic = field(page, `${t('initSetup.systolic')} ≤`);
      // Holds in both rounds: after the lost save the field has to show 120 again, not the 160
      // that was typed.
      await expect(systolic).toHaveValue('120');
      await systolic.fill('160');
      await press('common.save');
      if (isLost) await confirm(page, t('common.error_save'));
      await goTo('menu.label.HomeNavigator');
      // After a lost save the band must be as high as before. After a good one the chart may need
      // time to redraw, so its height is polled until raising the limit from 120 to 160 has more
      // than doubled it.
      if (isLost) expect(await reach()).toBe(former);
      else await expect.poll(reach).toBeGreaterThan(former * 2);
    }

    // A photo, which the menu shows as well.
    await openSettings(page);
    await press('introAndSetting.personalFile');
    const photo = button(page, t('personalFile.changePhotoMsg')).locator('img').first();
    const shown = async () => (await photo.getAttribute('src')) ?? '';
    const first = await shown();
    const picture = await cameraPhoto(page);
    await lose('/api/updatePhoto');
    for (const isLost of [true, false]) {
      await pressUntil(button(page, t('personalFile.changePhotoMsg')), page.getByText(t('personalFile.choosePhoto')));
      // The wait starts before the press that opens the chooser, or the event could be over before
      // anyone listens.
      const choosing = page.waitForEvent('filechooser');
      await page.getByText(t('personalFile.choosePhoto')).click();
      await (await choosing).setFiles(picture);
      await confirm(page, t('personalFile.confirmMsg'));
      if (isLost) await confirm(page, t('common.error_save'));
      // The source must equal the first one after the lost save and differ from it after the good
      // one, which is what comparing with isLost says for both rounds.
      await expect.poll(async () => (await shown()) === first).toBe(isLost);
    }

    // How they are reached.
    await press('personalFile.contactData');
    await press('common.edit');
    await field(page, t('personalFile.address')).last().fill('高雄市前鎮區示範路 9 號');
    await lose('/api/updatePersonalData');
    await press('common.save');
    await confirm(page, t('common.error_save'));
    await pressUntil(button(page, t('common.save')), dialog(page, t('personalFile.editSuccess')));
    await confirm(page, t('personalFile.editSuccess'));
    // The address shows its first six characters and five stars in place of the rest.
    await expect(page.getByText('高雄市前鎮區*****')).toBeVisible();

    // Clears what the page holds in memory, so the photo that shows next must have been kept
    // outside it.
    await page.reload();
    await openSettings(page);
    await press('introAndSetting.personalFile');
    await expect(photo).toHaveAttribute('src', /^data:image\/jpeg/);
    expect(await shown()).not.toBe(first);
    await press('personalFile.changePhotoMsg');
    await page.getByText(t('personalFile.deletePhoto')).click();
    await confirm(page, t('personalFile.deleteConfirmMsg'));
    await expect(photo).toHaveAttribute('src', /AVATAR_SOURCE/);
    await press('common.back');
    await openMenu(page);
    await expect(page.locator('img[src*="AVATAR_SOURCE"]')).toBeVisible();
  });
}

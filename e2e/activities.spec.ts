/*
 * Plays through registering for activities: for oneself, with colleagues and with family, up to
 * the code shown at the door. Some tests use a second page, `other`, logged in as another person,
 * to see what one does arrive at the other. Later ones slow down or replace answers of the service
 * and leave the screen meanwhile, to see that results are still told and nothing is sent twice.
 * Helpers open the lists and activities, and waits between steps fix the order in which the
 * service hears of them.
 */
import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import {
  addFault,
  button,
  chooseYear,
  confirm,
  dialog,
  enter,
  expect,
  heading,
  openPushMessage,
  openSection,
  test,
} from './app';

/** Screens below the one on top stay in the page. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

/**
 * `account` decides who is logged in: `demo` is 林家慧 and `colleague` is 王志豪 in the texts below.
 */
async function openActivities(page: Page, account: string) {
  await enter(page, account);
  await openSection(page, '活動預約');
  await expect(heading(page, '活動預約列表')).toBeVisible();
}

/** Opens an activity that begins in so many days. */
async function openActivity(page: Page, name: string, days: number) {
  await button(page, '活動報名').click();
  await expect(heading(page, '活動報名')).toBeVisible();
  // The list goes by year, and so many days from now can lie in the next one.
  await chooseYear(page, days);
  // Bound to the start of the name, so that a button such as the one for the QR code, which has
  // the activity at its end, doesn't match.
  await button(page, new RegExp(`^${name}`)).click();
  await expect(shown(page, '活動名稱')).toBeVisible();
}

/** Invites somebody at work to the activity on show. */
async function invite(page: Page, name: string) {
  await button(page, '同仁').click();
  const search = page.getByRole('textbox', { name: '查詢帳號或姓名' });
  await search.fill(name);
  await search.press('Enter');
  // The box appears with the results of the search; the click waits for it.
  await page.getByRole('checkbox', { name: new RegExp(name) }).click();
  await button(page, '確認').click();
  await confirm(page);
}

/** What was sent to a call. */
function sentTo(page: Page, call: string) {
  // Filled while the test goes on, so call this before the request and read the list after it.
  // Addresses that go on after the call's name, as with a query, aren't counted.
  const bodies: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(call)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

/** What a code reader makes of the screen. */
async function readCode(page: Page) {
  // jsQR wants bare pixels, not a PNG. The page itself decodes the picture on a canvas and hands
  // back the pixels as a plain list, four numbers to each.
  const picture = (await page.screenshot()).toString('base64');
  const { width, height, data } = await page.evaluate(async (source) => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${source}`)).blob());
    const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
    context?.drawImage(image, 0, 0);
    const pixels = context?.getImageData(0, 0, image.width, image.height);
    return { width: image.width, height: image.height, data: [...(pixels?.data ?? [])] };
  }, picture);
  // Undefined as long as no code is found, so that a caller can poll.
  return jsQR(Uint8ClampedArray.from(data), width, height)?.data;
}

test('a registration is cancelled, made again, approved, and shown at the door', async ({ page }) => {
  test.slow();
  const sent = sentTo(page, 'registerSelf');
  await openActivities(page, 'colleague');
  await expect(shown(page, /沒有活動預約/)).toBeVisible();
  await openActivity(page, '春節飲食不失控', 23);
  await button(page, '本人').click();
  // Pressed twice in a row, as impatient people do; the list of sent bodies below must still hold
  // one.
  await button(dialog(page), '確認').dblclick();
  await expect(shown(page, '申請中')).toBeVisible();
  expect(sent).toEqual([{ defineId: 521, answer: null, answerHtml: null, propertyJson: null }]);
  // Who is registered isn't offered it again. After the cancellation the button is back.
  await expect(button(page, '本人')).toBeHidden();

  await button(page, '取消報名 王志豪').click();
  await confirm(page);
  await expect(shown(page, '取消')).toBeVisible();
  await button(page, '本人').click();
  // Waits from before the confirmation, as the answer could otherwise be over before anyone
  // listens.
  const reload = page.waitForResponse(/activeContent/);
  await confirm(page);
  // The cancelled registration may still be listed, so the new one is taken from the end.
  const { reservations } = (await (await reload).json()) as { reservations: { id: number }[] };
  // Approves through the demo service directly, in place of the people who decide on
  // registrations.
  await page.request.post('/service/demo/decide', {
    data: { id: reservations.at(-1)?.id, status: 'ACTIVITY-APPROVE' },
  });

  // The activity is opened from its list again to show the new state.
  await button(page, '關閉').click();
  await expect(shown(page, '已報名')).toBeVisible();
  await button(page, '返回').click();
  await chooseYear(page, 23);
  await expect(shown(page, '已核准')).toBeVisible();
  await button(page, 'QR Code 春節飲食不失控').click();
  await expect(heading(page, 'QR Code')).toBeVisible();
  // The code may not be drawn yet at the first look, so the screen is read until the text is
  // right.
  await expect.poll(() => readCode(page)).toBe('{"checkinNo":"colleague","activityId":521}');
  await button(page, '關閉').click();
  await openSection(page, '個人首頁');
  await expect(shown(page, '春節飲食不失控')).toBeVisible();
});

test('an invitation is accepted on one phone and shows on the other', async ({ page, other }) => {
  test.slow();
  await openActivities(page, 'demo');
  await openActivity(page, '春節飲食不失控', 23);
  await invite(page, '王志豪');
  await expect(heading(page, '同行者')).toBeVisible();
  await expect(shown(page, '邀請中')).toBeVisible();

  // The second person comes after the invitation is on show, so it has reached the service.
  await openActivities(other, 'colleague');
  await openActivity(other, '春節飲食不失控', 23);
  await button(other, '接受 林家慧').click();
  await confirm(other);
  await expect(shown(other, '接受邀請')).toBeVisible();

  // The first screen was loaded before the answer; opening the activity again fetches it.
  await button(page, '關閉').click();
  await openActivity(page, '春節飲食不失控', 23);
  await button(page, '同行者').click();
  await expect(shown(page, '接受邀請')).toBeVisible();
});

test('whoever refuses can be invited again, and a withdrawn invitation counts no more', async ({ page, other }) => {
  test.slow();
  await openActivities(page, 'demo');
  await openActivity(page, '新品試飲會', 40);
  await invite(page, '王志豪');
  await openActivities(other, 'colleague');
  await openActivity(other, '新品試飲會', 40);
  await button(other, '拒絕 林家慧').click();
  await confirm(other);
  await expect(shown(other, '拒絕邀請')).toBeVisible();

  await button(page, '關閉').click();
  await openActivity(page, '新品試飲會', 40);
  await invite(page, '王志豪');
  // Leaves and opens the activity to see the second invitation.
  await button(other, '關閉').click();
  await button(other, /^新品試飲會/).click();
  await expect(button(other, '接受 林家慧')).toBeVisible();
  // Withdrawn while the other screen still offers to accept it. That outdated button is what the
  // last step presses.
  await button(page, '取消邀請 王志豪').click();
  await confirm(page);
  await expect(button(page, '取消邀請 王志豪')).toBeHidden();

  await button(other, '接受 林家慧').click();
  await confirm(other);
  // The service has the last word: accepting now brings a message that the invitation no longer
  // holds.
  await expect(other.getByText('此邀請已失效')).toBeVisible();
});

test('of two people who want the last place one reads that it is gone', async ({ page, other }) => {
  test.slow();
  await openActivities(other, 'colleague');
  await openActivities(page, 'demo');
  // Both open the activity before either registers, so both still see a free place.
  for (const each of [page, other]) await openActivity(each, '農場一日體驗', 109);
  for (const each of [page, other]) {
    await button(each, '本人').click();
    await confirm(each);
    // The first registration has to be through before the second is sent; otherwise either of them
    // could get the place.
    if (each === page) await expect(shown(page, '申請中')).toBeVisible();
  }
  await expect(other.getByText('很抱歉，名額已滿')).toBeVisible();
  await confirm(other);
  // After the message the screen has to show the full activity and offer no registration.
  await expect(shown(other, '名額已滿')).toBeVisible();
  await expect(button(other, '本人')).toBeHidden();
});

test('after a time-out nobody is registered twice, and no answer is lost', async ({ page }) => {
  // Comes before the app is opened, so that its timers run on the clock that the test can move.
  await page.clock.install();
  await openActivities(page, 'demo');
  await openActivity(page, '陽明山親子健行', 74);
  await button(page, '本人').click();
  // The questionnaire is a page of its own in a frame, so its fields are looked up through the
  // frame.
  const survey = page.frameLocator('iframe[title="活動前測問卷"]');
  await survey.getByText('每週').click();

  // The delay passes in the service, in real time. Moving the clock of the page doesn't shorten
  // it.
  await addFault(page, { path: 'client/activity/registerSelf', kind: 'slow', ms: 1500, times: 1 });
  await button(page, '送出回覆').click();
  await confirm(page);
  // Half a minute passes for the app at once, while the answer is still under way, so the app
  // gives up waiting.
  await page.clock.fastForward(31_000);
  await expect(shown(page, /逾時/)).toBeVisible();
  await expect(page.getByText(/無法確定是否已送達/)).toBeVisible();
  await confirm(page);
  // The answers must survive the failure, or people would have to fill them in again.
  await expect(survey.getByRole('radio', { name: '每週' })).toBeChecked();

  // By now the service has registered her all the same.
  await page.waitForTimeout(1500);
  // Sent a second time, this meets the registration that the first one left behind.
  await button(page, '送出回覆').click();
  await confirm(page);
  await expect(page.getByText('林家慧已報名此活動')).toBeVisible();
  await confirm(page);
  // The banner can be closed, too.
  await expect(shown(page, /逾時/)).toBeHidden();
  await button(page, '關閉').click();
  // Exactly one: the repeated sending must not have added another.
  await expect(page.getByText('申請中').filter({ visible: true })).toHaveCount(1);
});

test('whatever people send is heard to its end, though they go back at once', async ({ page }) => {
  test.slow();
  // Holds for the next call alone, so later ones are quick again.
  const slow = (path: string) => addFault(page, { path, kind: 'slow', ms: 4000, times: 1 });
  const registered = sentTo(page, 'registerSelf');
  const saved = sentTo(page, 'saveOrUpdate');
  await openActivities(page, 'demo');

  // Refused
  await openActivity(page, '農場一日體驗', 109);
  // The test answers in place of the service here: a refusal that comes four seconds after people
  // have pressed the button.
  await page.route(
    /registerSelf/,
    async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 4000));
      await route.fulfill({ json: { success: false, msg: '很抱歉，名額已滿' } });
    },
    { times: 1 },
  );
  await button(page, '本人').click();
  await confirm(page);
  // Leaves while the answer is outstanding. The refusal then has to appear over the list.
  await button(page, '關閉').click();
  await expect(heading(page, '活動報名')).toBeVisible();
  await expect(page.getByText('很抱歉，名額已滿')).toBeVisible();
  await confirm(page);

  // Done, while the activity is open again
  await slow('client/activity/registerSelf');
  await chooseYear(page, 23);
  await button(page, /^春節飲食不失控/).click();
  await button(page, '本人').click();
  await confirm(page);
  await button(page, '關閉').click();
  // Opened again before the registration is through. The button must go when the late answer
  // arrives, without another visit.
  await button(page, /^春節飲食不失控/).click();
  await expect(shown(page, '活動名稱')).toBeVisible();
  await expect(button(page, '本人')).toBeHidden();
  // The refused one and this one. Requests that the test answers itself are counted too.
  expect(registered).toHaveLength(2);

  // A member of the family
  await button(page, '眷屬').click();
  await slow('accountRelationship/saveOrUpdate');
  await button(page, /^林國棟/).click();
  await page.getByRole('textbox', { name: '姓名' }).fill('林大棟');
  await button(page, '儲存').click();
  // Too late to stop the saving: the new name has to be in the list nevertheless, sent once.
  await button(page, '取消').click();
  await expect(shown(page, '林大棟')).toBeVisible();
  expect(saved).toHaveLength(1);

  // Registered after a check that people didn't wait for
  await slow('client/activity/validateFamily');
  await page.getByRole('checkbox', { name: '林大棟' }).click();
  await button(page, '報名').click();
  await button(page, '返回').click();
  // The question comes after the slow check, when its screen has been left, and still has to be
  // answered and acted on.
  await confirm(page);
  await button(page, '同行者').click();
  await expect(shown(page, '林大棟')).toBeVisible();
});

test('a form that is saved while people read a message has gone when they come back', async ({ page }) => {
  await openActivities(page, 'demo');
  await openActivity(page, '春節飲食不失控', 23);
  await button(page, '眷屬').click();
  await button(page, /^陳美玲/).click();
  await page.getByRole('textbox', { name: '姓名' }).fill('陳小玲');
  await addFault(page, { path: 'accountRelationship/saveOrUpdate', kind: 'slow', ms: 4000, times: 1 });
  // Set up before the press, since the answer comes while the test is busy with the message.
  const saved = page.waitForResponse(/saveOrUpdate/);
  await button(page, '儲存').click();
  await openPushMessage(page);
  // The form is covered when the answer arrives; going back earlier would test something else.
  await saved;
  await button(page, '推播訊息列表').click();
  const lists: string[] = [];
  // Listens from here on, so that requests from before the return don't count.
  page.on('request', (request) => {
    // Other addresses give no match, and the empty list in its place leaves `list` undefined.
    const [list] = /availableAllActivityByGroup|getReservationByYear/.exec(request.url()) ?? [];
    if (list) lists.push(list);
  });
  await openSection(page, '活動預約');
  await expect(shown(page, '陳小玲')).toBeVisible();
  // Both lists below need the same.
  await page.waitForLoadState('networkidle');
  // Once each and in this order. The wait before it gives a repeated request the time to show up.
  expect(lists).toEqual(['availableAllActivityByGroup', 'getReservationByYear']);
});

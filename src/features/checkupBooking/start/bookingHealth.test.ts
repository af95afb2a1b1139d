import { configureStore } from '../../../app/store/configureStore';
import { I18n } from '../../../i18n/I18n';
import { ask } from '../../../test/app';
import { playService } from '../../../test/service';
import { getCheckResvRuleAction } from './bookingHealthActions';

const RULE = 'client/booking/checkResvRule';
const rule = { id: 1, fileName: 'booking.pdf' };
const passed = { rule, seniorityNotMatch: true };

test.each([
  [[], I18n.t('bookingIndex.error.notAvailable')],
  [{ clLeverNotGiven: true, crLevelLimit: true }, I18n.t('bookingIndex.error.clLeverNotGiven')],
  [{ ...passed, crLevelLimit: true, crLevel: 'B' }, '您的健檢類別(B)不允許自行預約'],
  [{ systemRoleLimit: 'Y', systemRole: '約聘' }, '您的使用者類別(約聘)不允許自行預約'],
  [{ invalidInfo: true, seniorityNotMatch: true }, I18n.t('bookingIndex.error.notAvailable')],
  [{ ...passed, invalidInfo: true, leaving: true }, I18n.t('bookingIndex.error.invalidInfo')],
  [{ rule, leaving: true }, I18n.t('bookingIndex.error.seniorityNotMatch')],
  [{ ...passed, leaving: true }, I18n.t('bookingIndex.error.leaving')],
  [{ ...passed, leaving: '0' }, ''],
])('of all that speaks against a booking the first is told: %j', async (answer, errorMsg) => {
  playService({ [RULE]: answer });
  const store = configureStore();
  await ask(store, getCheckResvRuleAction());
  // Whoever may book still waits for the number of reservations.
  expect(store.getState().bookingHealth).toMatchObject({ errorMsg, isError: errorMsg !== '', isLoading: !errorMsg });
});

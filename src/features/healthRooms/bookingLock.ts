import dayjs from 'dayjs';
import { I18n } from '../../i18n/I18n';
import type { EarlierVisit, RoomSetting, VisitTimeSlot } from './visitService';

/** What earlier visits to a subject stand in the way of a new one, in the order in which it is told. */
function lockOf(visits: readonly EarlierVisit[], { isWriteRecord, lockTimes, lockDays }: RoomSetting) {
  const finished = isWriteRecord ? 'VISIT-CHECKED' : 'VISIT-FINISH';
  const missed = visits.filter(({ status }) => status === 'VISIT-NONFINISH').length;
  if (visits.some(({ status }) => status === 'VISIT-APPLY')) return I18n.t('bookingServiceCalendar.uncheckresv');
  if (visits.some(({ status, isFinished }) => status === finished && isFinished === false)) {
    return I18n.t('bookingServiceCalendar.satisfyMsg');
  }
  if (missed === 0 || missed < (lockTimes ?? 0)) return null;
  const [had, locked, until] = (['loseMsg0', 'loseMsg1', 'loseMsg2'] as const).map((part) =>
    I18n.t(`bookingServiceCalendar.${part}`),
  );
  return [had, lockTimes ?? 0, locked, lockDays, until].join('');
}

/** Why a slot can't be booked now, or null. Seconds count: a minute after its end is over, and so is a second. */
export function refusalOfSlot(
  slot: VisitTimeSlot | undefined,
  visits: readonly EarlierVisit[],
  setting: RoomSetting,
  now: Date,
) {
  if (!slot) return I18n.t('bookingServiceCalendar.calendarMessage');
  const lock = setting.isResvCheck ? lockOf(visits, setting) : null;
  if (lock) return lock;
  const { resvFinalTime } = setting;
  const today = dayjs(now).format('YYYY-MM-DD');
  const isLate = resvFinalTime && slot.visitDate === today && now > dayjs(`${today}T${resvFinalTime}`).toDate();
  return isLate ? resvFinalTime + I18n.t('bookingServiceCalendar.timeMsg') : null;
}

import { validateEmail } from '../../../components/fields/validators';
import type { BookingContentState } from './bookingContentReducer';
import type { FormValues, ReservationContent } from './bookingContentService';

export const valuesOf = (record: ReservationContent): FormValues => ({
  contactAddr: record.contactAddr,
  contactEmail: record.contactEmail,
  otherEmail: record.otherEmail,
  contactMobile: record.contactMobile,
  contactCmobile: record.contactCmobile,
  officePhone: record.officePhone,
  contactName: record.contactName,
  contactPhone: record.contactPhone,
  deptContact: record.deptContact,
  deptPhone: record.deptPhone,
  resvDate: record.resvDate,
  resvMemo: record.resvMemo,
});

const EMAIL_IDS = ['contactEmail', 'otherEmail'] as const;
export const isEmailId = (id: string) => (EMAIL_IDS as readonly string[]).includes(id);

/** An empty address is none. */
export const isValidEmail = (email: string) => email === '' || validateEmail(email);
export const doValidEmails = (values: Pick<FormValues, (typeof EMAIL_IDS)[number]>) =>
  EMAIL_IDS.every((id) => isValidEmail(values[id]));

/** The reservation as it will be, once the day and slot that were chosen in the calendar are saved. */
export function movedTo(record: ReservationContent, changed: BookingContentState['changed']): ReservationContent {
  if (!changed || record.status !== 'CR-PENDING') return record;
  const { selectedDay, slot } = changed;
  const { resvDate } = selectedDay;
  if (!slot) return { ...record, resvDate, resvCntId: selectedDay.id };
  const { id: resvCntId, startTime, endTime, locationName: location } = slot;
  return { ...record, resvDate, resvCntId, startTime, endTime, location };
}

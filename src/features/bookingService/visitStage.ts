import dayjs from 'dayjs';
import { I18n } from '../../i18n/I18n';
import type { VisitReservation } from '../reservations/visitReservation';

interface Stage {
  text?: string;
  dot?: string;
  canCancel?: boolean;
}

const RUNNING = '#339FAF';
const NEAR = '#3B6D99';

/** How far a visit is, and whether it can still be cancelled. */
export function stageOf(visit: VisitReservation, now: number): Stage {
  const { visitDate, startTime, endTime, status, statusName, preCancelHour } = visit;
  if (status !== 'VISIT-APPLY') return { text: statusName };
  const start = dayjs(`${visitDate}T${startTime}`);
  if (now >= dayjs(`${visitDate}T${endTime}`).valueOf()) return { text: I18n.t('bookingService.visitApply') };
  if (now >= start.valueOf()) return { text: I18n.t('bookingService.visitStart'), dot: RUNNING };
  const hours = preCancelHour ?? 0;
  if (now < start.valueOf() - hours * 3_600_000) return { canCancel: true };
  return { text: I18n.t('bookingService.visitNotCancel', { preCancelHour: hours }), dot: NEAR };
}

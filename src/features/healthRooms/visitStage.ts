import dayjs from 'dayjs';
import { I18n } from '../../i18n/I18n';
import { statusColors } from '../reservations/statusColors';
import type { VisitReservation } from '../reservations/visitReservation';

interface Stage {
  text?: string;
  dot?: string;
  canCancel?: boolean;
}

/** How far a visit is, and whether it can still be cancelled. */
export function stageOf(visit: VisitReservation, now: number): Stage {
  const { visitDate, startTime, endTime, status, statusName, preCancelHour } = visit;
  if (status !== 'VISIT-APPLY') return { text: statusName };
  const start = dayjs(`${visitDate}T${startTime}`);
  if (now >= dayjs(`${visitDate}T${endTime}`).valueOf()) return { text: I18n.t('bookingService.visitApply') };
  if (now >= start.valueOf()) return { text: I18n.t('bookingService.visitStart'), dot: statusColors('visitStart').dot };
  const hours = preCancelHour ?? 0;
  if (now < start.valueOf() - hours * 3_600_000) return { canCancel: true };
  return {
    text: I18n.t('bookingService.visitNotCancel', { preCancelHour: hours }),
    dot: statusColors('visitNotCancel').dot,
  };
}

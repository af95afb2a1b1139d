import { showDate } from '../../components/dateFormat';
import { color } from '../../components/theme';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { participantLines } from '../home/shared/participantLines';
import type { ReservationRow } from '../home/shared/ReservationRows';
import { spanOf } from '../home/shared/spanOf';
import type { ActivityContent, HealthReservation, VisitReservation } from './healthScheduleService';

const row = (label: TextKey, value: string, more?: Partial<ReservationRow>): ReservationRow => ({
  label: I18n.t(label),
  value,
  ...more,
});

const statusText = (kind: 'statusActivity' | 'statusHealth', status: string) =>
  I18n.find(`healthScheduleResv.${kind}.${status}`, status);

/** Who takes part in an activity, and how far each reservation is. */
const setStatus = (reservations: ActivityContent['reservations']) =>
  participantLines(
    reservations.map(({ rType, name, status }) => ({
      who: rType === 'self' || rType === 'colleague' ? rType : name,
      state: statusText('statusActivity', status),
    })),
  ).join('\n');

export function activityRows({ actDefine, reservations }: ActivityContent) {
  const { name, place, agreement, desc } = actDefine;
  return [
    row('healthScheduleResv.activity.name', name),
    row('healthScheduleResv.activity.place', place),
    row('healthScheduleResv.activity.date', spanOf(actDefine, ' - ')),
    row('healthScheduleResv.activity.agreement', agreement),
    row('healthScheduleResv.activity.status', setStatus(reservations)),
    ...(desc ? [row('healthScheduleResv.activity.desc', '', { html: desc })] : []),
  ];
}

export const serviceRows = ({ visitDate, period, startTime, endTime, ...visit }: VisitReservation) => [
  row('healthScheduleResv.service.date', showDate(visitDate, AppGlobal.formatDate)),
  row(
    'healthScheduleResv.service.time',
    `${I18n.find(`healthScheduleResv.range.${period}`, '')} (${startTime}-${endTime})`,
  ),
  row('healthScheduleResv.service.name', `${visit.groupName} - ${visit.typeName}`),
  row('healthScheduleResv.service.doctor', visit.doctorName),
];

export const healthRows = ({ progName, status, subSeq, subName, hospitalName }: HealthReservation) => [
  row('healthScheduleResv.health.name', progName),
  row('healthScheduleResv.health.status', statusText('statusHealth', status), {
    color: status === 'CR-APPLY' ? color.primary : color.ink,
  }),
  row('healthScheduleResv.health.subName', subName && `${subSeq}. ${subName}`),
  row('healthScheduleResv.health.hospital', hospitalName),
];

import { I18n } from '../../i18n/I18n';
import type { ActivityContent } from '../reservations/activityReservation';
import type { HealthReservation } from '../reservations/healthReservation';
import { activityRows, healthRows, visitRows } from '../reservations/shared/rowsOf';
import type { VisitReservation } from '../reservations/visitReservation';

const statusText = (kind: 'statusActivity' | 'statusHealth', status: string) =>
  I18n.find(`healthScheduleResv.${kind}.${status}`, status);

export const activityContentRows = ({ actDefine, reservations }: ActivityContent) =>
  activityRows(
    actDefine,
    reservations.map(({ rType, name, status }) => ({
      who: rType === 'self' || rType === 'colleague' ? rType : name,
      state: statusText('statusActivity', status),
    })),
    {
      name: 'healthScheduleResv.activity.name',
      place: 'healthScheduleResv.activity.place',
      date: 'healthScheduleResv.activity.date',
      agreement: 'healthScheduleResv.activity.agreement',
      status: 'healthScheduleResv.activity.status',
      desc: 'healthScheduleResv.activity.desc',
    },
  );

export const serviceRows = (visit: VisitReservation) =>
  visitRows(visit, {
    date: 'healthScheduleResv.service.date',
    time: 'healthScheduleResv.service.time',
    name: 'healthScheduleResv.service.name',
    doctor: 'healthScheduleResv.service.doctor',
  });

export const checkupRows = (checkup: HealthReservation) =>
  healthRows(
    { ...checkup, statusDesc: statusText('statusHealth', checkup.status) },
    {
      name: 'healthScheduleResv.health.name',
      status: 'healthScheduleResv.health.status',
      subName: 'healthScheduleResv.health.subName',
      hospital: 'healthScheduleResv.health.hospital',
    },
  );

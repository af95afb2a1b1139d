import { showDate } from '../../../components/dateFormat';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import type { ActivityContent } from '../activityReservation';
import type { HealthReservation } from '../healthReservation';
import { statusColors } from '../statusColors';
import type { VisitReservation } from '../visitReservation';
import { type Participant, participantLines } from './participantLines';
import type { ReservationRow } from './ReservationRows';
import { spanOf } from './spanOf';

/** What the rows are called: each screen has texts of its own. */
type Labels<Row extends string> = Readonly<Record<Row, TextKey>>;

const row = (label: TextKey, value: string, more?: Partial<ReservationRow>): ReservationRow => ({
  label: I18n.t(label),
  value,
  ...more,
});

/** "早上" */
export const periodText = ({ period }: Pick<VisitReservation, 'period'>) =>
  I18n.find(`bookingService.period.${period}`, '');

export const healthRows = (
  { progName, status, statusDesc, subSeq, subName, hospitalName }: HealthReservation,
  labels: Labels<'name' | 'status' | 'subName' | 'hospital'>,
) => [
  row(labels.name, progName),
  row(labels.status, statusDesc, { color: statusColors(status).page }),
  row(labels.subName, subName && `${subSeq}. ${subName}`),
  row(labels.hospital, hospitalName),
];

export const visitRows = (visit: VisitReservation, labels: Labels<'date' | 'time' | 'name' | 'doctor'>) => [
  row(labels.date, showDate(visit.visitDate, AppGlobal.formatDate)),
  row(labels.time, `${periodText(visit)} (${visit.startTime}-${visit.endTime})`),
  row(labels.name, `${visit.groupName} - ${visit.typeName}`),
  row(labels.doctor, visit.doctorName),
];

type Activity = Pick<ActivityContent['actDefine'], 'name' | 'place' | 'startDate' | 'endDate' | 'agreement' | 'desc'>;

export const activityRows = (
  activity: Activity,
  participants: readonly Participant[],
  labels: Labels<'name' | 'place' | 'date' | 'agreement' | 'status' | 'desc'>,
) => [
  row(labels.name, activity.name),
  row(labels.place, activity.place),
  row(labels.date, spanOf(activity, ' - ')),
  row(labels.agreement, activity.agreement),
  row(labels.status, participantLines(participants).join('\n')),
  ...(activity.desc ? [row(labels.desc, '', { html: activity.desc })] : []),
];

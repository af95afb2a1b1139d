import dayjs from 'dayjs';
import { parseDate, showDate } from '../../components/dateFormat';
import { type FieldType, isFieldValid } from '../../components/fields/checkField';
import type { FieldOption } from '../../components/fields/fieldLines';
import { appConfig } from '../../core/appConfig';
import { AppGlobal } from '../../core/AppGlobal';
import type { MaternalNotice } from './pregnancyService';
import { DELIVERY, type MaternalRecord, PREGNANCY, weeksOf } from './reports';

/** What is filled in of a new report. Days are written as the service takes them. */
export interface ReportForm {
  informDate: string;
  informType: string;
  shift: string;
  age: string;
  deliveryExpDate: string;
  deliveryDate: string;
  pregnantWeeks: string;
  officeTel: string;
  supervisor: string;
  supervisorOffTel: string;
  supervisorEmail: string;
  workerEmail: string;
}

interface ReportField {
  /** The name of its label, too. */
  id: keyof ReportForm;
  /** Where a filed report holds the value as people read it. */
  filedAs: keyof MaternalRecord;
  /** Nobody can change a value without one. */
  type?: FieldType;
  isOptional?: boolean;
  maxLength?: number;
  /** The only type of report that has the field. */
  informType?: string;
  /** Takes half a line of a filed report. */
  isShort?: boolean;
}

const fields: readonly ReportField[] = [
  { id: 'informDate', filedAs: 'informDateTxt', isShort: true },
  { id: 'informType', filedAs: 'type', type: 'select', isShort: true },
  { id: 'shift', filedAs: 'shift', type: 'text', isOptional: true, isShort: true },
  { id: 'age', filedAs: 'age', isShort: true },
  { id: 'deliveryExpDate', filedAs: 'deliveryExpDateTxt', type: 'date', informType: PREGNANCY, isShort: true },
  { id: 'deliveryDate', filedAs: 'deliveryDateTxt', type: 'date', informType: DELIVERY },
  { id: 'pregnantWeeks', filedAs: 'pregnantWeeks', informType: PREGNANCY, isShort: true },
  { id: 'officeTel', filedAs: 'officeTel', type: 'text', maxLength: 25 },
  { id: 'supervisor', filedAs: 'supervisor', type: 'text', maxLength: 50, isShort: true },
  { id: 'supervisorOffTel', filedAs: 'supervisorOffTel', type: 'text', maxLength: 25, isShort: true },
  { id: 'supervisorEmail', filedAs: 'supervisorEmail', type: 'email' },
  { id: 'workerEmail', filedAs: 'email', type: 'email' },
];

/** What a report of a type tells, both while it is filled in and once it is filed. */
export const fieldsOf = (informType: string) =>
  fields.filter((field) => field.informType === undefined || field.informType === informType);

/** The years between the calendar years, whatever the birthday. */
const ageOf = (birthday: string | undefined) => {
  const year = showDate(birthday, 'YYYY', '');
  return year && String(dayjs().year() - Number(year));
};

export const newReport = ([firstType]: readonly FieldOption[]): ReportForm => ({
  informDate: dayjs().format(appConfig.FORMAT_DATE),
  informType: firstType?.key ?? '',
  shift: '',
  age: ageOf(AppGlobal.birthday),
  deliveryExpDate: '',
  deliveryDate: '',
  pregnantWeeks: '',
  officeTel: AppGlobal.officeTelExt ?? '',
  supervisor: '',
  supervisorOffTel: '',
  supervisorEmail: '',
  workerEmail: AppGlobal.mail ?? '',
});

export function changeReport(form: ReportForm, id: keyof ReportForm, input: string): ReportForm {
  const dueDay = id === 'deliveryExpDate' ? parseDate(input, appConfig.FORMAT_DATE) : null;
  return { ...form, [id]: input, ...(dueDay && { pregnantWeeks: String(weeksOf(dueDay.valueOf(), Date.now())) }) };
}

export const isComplete = (form: ReportForm) =>
  fieldsOf(form.informType).every(
    ({ id, type, isOptional = false }) => type === undefined || isFieldValid(type, !isOptional, form[id]),
  );

/** What is sent of a report, with the day by which it can be found again. */
export function noticeOf(form: ReportForm): [notice: MaternalNotice, informDay: number] {
  const { informDate, informType, shift, age, deliveryExpDate, deliveryDate } = form;
  const { officeTel, supervisor, supervisorOffTel, supervisorEmail, workerEmail } = form;
  const notice: MaternalNotice = {
    informDate,
    informType,
    ...(informType === PREGNANCY && { deliveryExpDate }),
    ...(informType === DELIVERY && { deliveryDate }),
    shift,
    ...(age && { age: Number(age) }),
    officeTel,
    supervisor,
    supervisorOffTel,
    supervisorEmail,
    email: workerEmail,
  };
  return [notice, Date.parse(informDate.replaceAll('/', '-'))];
}

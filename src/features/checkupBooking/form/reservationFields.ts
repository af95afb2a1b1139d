import { showDate } from '../../../components/dateFormat';
import { validateEmail } from '../../../components/fields/validators';
import type { FormRow, InputRow } from '../../../components/form/formRows';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import { statusColors } from '../../reservations/statusColors';
import type { FormValues, ReservationContent } from './bookingContentService';

interface Given {
  record: ReservationContent;
  /** Nothing can be changed any more. */
  isRead: boolean;
  hasWrongEmail: boolean;
  doOpenBookingDatePage: () => void;
}

type Row = FormRow<keyof FormValues>;
/** An entry of a table: the rows that it becomes. */
type Field = (given: Given) => readonly Row[];

type EndOf<Start extends string, Key = TextKey> = Key extends `${Start}.${infer End}` ? End : never;
type Label = EndOf<'bookingContent.content'>;
type Hint = EndOf<'bookingContent.empty'>;

const labelOf = (label: Label) => I18n.t(`bookingContent.content.${label}`);

export const getStatusValueColor = (status: string) => statusColors(status).form;

const section =
  (label: Label): Field =>
  () => [{ kind: 'section', label: labelOf(label) }];

const notice =
  (label: Label): Field =>
  () => [{ kind: 'notice', text: labelOf(label) }];

/** Where to reach people who work abroad: of no use where the company is. */
const phoneNotice: Field = (given) => (AppGlobal.isUSCU ? [] : notice('phoneNotice')(given));

/** One line that nobody changes here. What the record lacks has none. */
const fixed = (label: string, text: string | undefined, more?: { color?: string; isRequired?: boolean }): Row[] =>
  text === undefined ? [] : [{ kind: 'value', label, value: text.replace(/[()]/g, ''), ...more }];

const value =
  (label: Label, read: (record: ReservationContent) => string | undefined): Field =>
  ({ record }) =>
    fixed(labelOf(label), read(record));

const status: Field = ({ record }) =>
  fixed(labelOf('status'), record.statusDesc, { color: getStatusValueColor(record.status) });

/** A text across the page, below its name. */
const whole =
  (label: Label, read: (record: ReservationContent) => string | undefined): Field =>
  ({ record }) => {
    const text = read(record);
    return text === undefined
      ? []
      : [
          { kind: 'section', label: labelOf(label) },
          { kind: 'value', value: text },
        ];
  };

const resvDate: Field = ({ record, isRead, doOpenBookingDatePage }) => {
  const label = labelOf('resvDate');
  const text = showDate(record.resvDate, AppGlobal.formatDate, '');
  if (isRead) return fixed(label, text, { isRequired: true });
  return [{ kind: 'link', id: 'resvDate', label, text, isRequired: true, onPress: doOpenBookingDatePage }];
};

interface InputOptions extends Partial<InputRow<keyof FormValues>> {
  /** Where it isn't called by its id. */
  name?: string;
}

const input =
  (id: Exclude<keyof FormValues, 'resvDate'>, hint: Hint, { name, ...more }: InputOptions = {}): Field =>
  ({ record, isRead }) => {
    const label = name ?? labelOf(id);
    if (isRead) return fixed(label, record[id], { isRequired: more.isRequired });
    const placeholder = I18n.t(`bookingContent.empty.${hint}`);
    return [{ kind: 'input', id, label, placeholder, requiredHint: placeholder, maxLength: 100, ...more }];
  };

/** A longer text, in a box below its name. */
const box =
  (id: 'contactAddr' | 'resvMemo', hint: Hint, more: { lines: number; maxLength?: number }): Field =>
  (given) =>
    given.isRead
      ? whole(id, (record) => record[id])(given)
      : [...section(id)(given), ...input(id, hint, { ...more, hidesLabel: true })(given)];

const isRequired = true;
const email = { keyboardType: 'email-address', isValid: validateEmail, untouched: 'checked' } as const;
const phone = { keyboardType: 'phone-pad' } as const;

const telephone: Field = ({ isRead, hasWrongEmail }) => [
  {
    kind: 'section',
    label: labelOf('telephone'),
    fault: !isRead && hasWrongEmail ? I18n.t('common.error.emailFormat') : undefined,
  },
];
const mobile: Field = (given) =>
  input('contactMobile', 'phone', {
    ...phone,
    isRequired,
    name: labelOf('contactMobile') + (AppGlobal.isUSCU ? '' : labelOf('taiwan')),
  })(given);

const person: Field[] = [
  value('accountId', (record) => record.accountId),
  value('accountName', (record) => record.accountName),
  value('deptName', (record) => record.deptName),
  value('sectionName', (record) => record.sectionName),
];
const category = value('checkTypeDesc', (record) => record.checkTypeDesc);
const phones: Field[] = [
  telephone,
  mobile,
  input('contactCmobile', 'phone', phone),
  input('officePhone', 'phone', phone),
  phoneNotice,
];
const administration: Field[] = [
  input('deptContact', 'deptContact', { maxLength: 50 }),
  input('deptPhone', 'deptPhone', phone),
];
const emergency: Field[] = [
  section('emergency'),
  input('contactName', 'name', { isRequired, maxLength: 50 }),
  input('contactPhone', 'phone', { ...phone, isRequired }),
];
const booking: Field[] = [
  value('resvNo', (record) => record.resvNo),
  status,
  value('progTypeDesc', (record) => record.progTypeDesc),
  value('hospitalName', (record) => record.hospitalName),
  resvDate,
];
const resvNotice = whole('resvNotice', (record) => record.resvNotice || undefined);

const YEAR_FIRST = 'YYYY/MM/DD';

const fieldsData: Field[] = [
  ...booking,
  section('contact'),
  ...person,
  value('availableDate', ({ availableDate }) =>
    showDate(availableDate, AppGlobal.isUSCU ? 'MM/DD/YYYY' : YEAR_FIRST, ''),
  ),
  category,
  input('contactEmail', 'email', { ...email, isRequired }),
  input('otherEmail', 'email', email),
  ...phones,
  input('contactAddr', 'addr', { isRequired }),
  notice('addrNotice'),
  ...administration,
  ...emergency,
  whole('progName', (record) => record.progName),
  whole('progDesc', (record) => record.progDesc),
  whole('subName', ({ subSeq, subName }) => subName && `${subSeq}. ${subName}`),
  box('resvMemo', 'memo', { lines: 2, maxLength: 500 }),
  resvNotice,
];

/** A check as the service writes it: its name, a point, and what it is. */
const specialChecks: Field = ({ record }) =>
  record.specialCheckName.flatMap((check) => {
    const [name = '', text] = check.split('.');
    return fixed(name, text);
  });

const tourFieldsData: Field[] = [
  ...booking,
  value('resvTime', ({ startTime, endTime }) => `${startTime} ~ ${endTime}`),
  value('location', (record) => record.location),
  section('programInfo'),
  value('progName', (record) => record.progName),
  value('progSubName', (record) => record.subName),
  section('specialChk'),
  specialChecks,
  section('userContact'),
  ...person,
  value('availableDate', (record) => showDate(record.availableDate, YEAR_FIRST, '')),
  category,
  section('contactInfo'),
  (given) => input('contactEmail', 'email', { ...email, isRequired, name: labelOf('email1') })(given),
  (given) => input('otherEmail', 'email', { ...email, name: labelOf('email2') })(given),
  ...phones,
  box('contactAddr', 'addr', { lines: 1 }),
  notice('addrNotice'),
  section('deptContactInfo'),
  ...administration,
  ...emergency,
  box('resvMemo', 'memo', { lines: 1, maxLength: 500 }),
  resvNotice,
];

const rowsOf = (fields: readonly Field[]) => (given: Given) => fields.flatMap((field) => field(given));

/** The form of a yearly checkup, and of one on tour. */
export const getNormalFields = rowsOf(fieldsData);
export const getTourFields = rowsOf(tourFieldsData);

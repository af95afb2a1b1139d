/*
 * Shows two sample forms, a reservation and a person's contact data, each opened over the showcase
 * as a full page. A form is described twice over: a plain object holds the starting values, and a
 * list of rows whose ids are keys of that object says how to draw them. useForm takes the values,
 * and its result goes to Form together with the rows. The header button runs the form's check.
 * FormSamples holds which page is open and mounts just that one.
 */
import { useMemo, useState } from 'react';
import { showAlert } from '../../components/dialogs/showAlert';
import { validateEmail } from '../../components/fields/validators';
import { Form } from '../../components/form/Form';
import type { FormRow } from '../../components/form/formRows';
import { useForm } from '../../components/form/useForm';
import { FullPage } from '../../components/page/FullPage';
import { HeaderButton } from '../../components/page/HeaderButton';
import { ScreenPage } from '../../components/page/ScreenPage';
import { NoteStrip } from '../../components/page/NoteStrip';
import { I18n } from '../../i18n/I18n';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Starting values, and also the source of the row ids: FormRow is typed by the keys of this
 * object, so an input row with an id that is missing here does not compile. Filled and empty
 * fields are mixed, so required rows appear in both states.
 */
const reservation = {
  resvDate: '2027/01/15',
  contactEmail: 'chiahui.lin@qingchuan.example',
  otherEmail: 'chiahui@example',
  contactMobile: '0912-345-678',
  officePhone: '',
  contactAddr: '',
  contactName: '',
  resvMemo: '',
};

/**
 * Shared by both email rows through a spread. Without "as const" the strings would widen to plain
 * string and no longer fit the literal types of a row.
 */
const emailField = { keyboardType: 'email-address', isValid: validateEmail, untouched: 'checked' } as const;

/**
 * Builds the rows from the current language at the time of the call. The flag changes one thing
 * only, the fault text on the telephone section, which stands right below the two email inputs.
 * The rows keep the order of this array.
 */
function reservationRows(hasWrongEmail: boolean): FormRow<keyof typeof reservation>[] {
  // The translation keys carry the same names as the fields, so renaming a field of the
  // reservation also needs a new key in the language files.
  const label = (name: 'hospitalName' | 'status' | keyof typeof reservation) =>
    I18n.t(`bookingContent.content.${name}`);
  // This text and the next one are each used twice in their row, as the placeholder and as the
  // hint for a required field.
  const name = I18n.t('bookingContent.empty.name');
  const addr = I18n.t('bookingContent.empty.addr');
  return [
    { kind: 'value', label: label('status'), value: '未送出', color: '#FF362B' },
    { kind: 'value', label: label('hospitalName'), value: '青田醫院附設健康管理中心（臺北市大安區院區）' },
    { kind: 'link', id: 'resvDate', label: label('resvDate'), isRequired: true, onPress: () => undefined },
    { kind: 'section', label: I18n.t('bookingContent.content.contact') },
    { kind: 'input', id: 'contactEmail', label: label('contactEmail'), isRequired: true, ...emailField },
    { kind: 'input', id: 'otherEmail', label: label('otherEmail'), ...emailField },
    {
      kind: 'section',
      label: I18n.t('bookingContent.content.telephone'),
      fault: hasWrongEmail ? I18n.t('common.error.emailFormat') : undefined,
    },
    {
      kind: 'input',
      id: 'contactMobile',
      label: label('contactMobile') + I18n.t('bookingContent.content.taiwan'),
      isRequired: true,
      keyboardType: 'phone-pad',
    },
    {
      kind: 'input',
      id: 'officePhone',
      label: label('officePhone'),
      placeholder: I18n.t('bookingContent.empty.phone'),
    },
    { kind: 'notice', text: I18n.t('bookingContent.content.phoneNotice') },
    {
      kind: 'input',
      id: 'contactAddr',
      label: label('contactAddr'),
      isRequired: true,
      placeholder: addr,
      requiredHint: addr,
    },
    { kind: 'notice', text: I18n.t('bookingContent.content.addrNotice') },
    { kind: 'section', label: I18n.t('bookingContent.content.emergency') },
    {
      kind: 'input',
      id: 'contactName',
      label: label('contactName'),
      isRequired: true,
      placeholder: name,
      requiredHint: name,
    },
    { kind: 'section', label: label('resvMemo') },
    {
      kind: 'input',
      id: 'resvMemo',
      label: label('resvMemo'),
      hidesLabel: true,
      lines: 2,
      maxLength: 500,
      placeholder: I18n.t('bookingContent.empty.memo'),
    },
    { kind: 'section', label: I18n.t('bookingContent.content.resvNotice') },
    { kind: 'value', value: '檢查前一晚十點後請勿進食，可以喝少量白開水。\n請攜帶健保卡，並於報到時間前十分鐘抵達。' },
  ];
}

/**
 * An empty text counts as not wrong, and the validator is not asked about it. That leaves
 * emptiness to isRequired, so the optional second address may stay blank without a fault.
 */
const isWrong = (text: string) => text !== '' && !validateEmail(text);

const ReservationForm = ({ onClose }: { onClose: () => void }) => {
  const form = useForm(reservation);
  // The state starts from the preset second address, so a fault there can show before anything is
  // typed.
  const [hasWrongEmail, setWrongEmail] = useState(isWrong(reservation.otherEmail));
  // Typing that leaves the flag as it was reuses the same array. The rows are built anew only when
  // the flag flips between true and false.
  const rows = useMemo(() => reservationRows(hasWrongEmail), [hasWrongEmail]);
  return (
    <FullPage
      isVisible
      title={I18n.t('bookingContent.edit_title')}
      onClose={onClose}
      right={<HeaderButton side="right" text={I18n.t('bookingContent.btn.apply')} onPress={() => form.check()} />}
    >
      <ScreenPage>
        <Form
          form={form}
          rows={rows}
          top={<NoteStrip text={I18n.t('bookingContent.msg.applyNotice')} />}
          onChange={(id, text) => {
            // Only the two email fields touch the flag. Edits to other fields, such as the memo,
            // leave the rows alone.
            if (id === 'contactEmail' || id === 'otherEmail') setWrongEmail(isWrong(text));
          }}
        />
      </ScreenPage>
    </FullPage>
  );
};

/**
 * The keys are what the form stores and the labels are what is shown: the preset relationship '1'
 * of the person stands for the first label here.
 */
const relations = [
  { key: '1', label: '家人' },
  { key: '2', label: '朋友' },
  { key: '3', label: '同事' },
];

/**
 * The casts on gender and birthday widen their types. Without them both would be inferred as just
 * undefined, and a chosen text would not fit. They start unset so that the required picker and
 * date begin without a choice.
 */
const person = {
  emailOffice: 'demo@qingchuan.example',
  mobile: '0900000111',
  postalNo: '110',
  address: '臺北市信義區示範路 11 號 8 樓',
  relationship: '1',
  gender: undefined as string | undefined,
  birthday: undefined as string | undefined,
};

/**
 * A function rather than a constant, so that the texts are looked up when the form mounts and not
 * when the module loads, which may be before the language is set.
 */
const personRows = (): FormRow<keyof typeof person>[] => [
  { kind: 'gap', height: 16 },
  {
    kind: 'input',
    id: 'emailOffice',
    label: I18n.t('personalFile.mainEmail'),
    isRequired: true,
    mask: 'email',
    message: I18n.t('common.error.emailFormat'),
    keyboardType: 'email-address',
    isValid: validateEmail,
  },
  { kind: 'input', id: 'mobile', label: I18n.t('personalFile.mobile'), mask: 'phone', keyboardType: 'phone-pad' },
  { kind: 'gap' },
  { kind: 'input', id: 'postalNo', label: I18n.t('personalFile.address'), keyboardType: 'numeric', maxLength: 10 },
  {
    kind: 'input',
    id: 'address',
    label: I18n.t('personalFile.placeholder.newAddress'),
    hidesLabel: true,
    lines: 2,
    mask: 'address',
  },
  { kind: 'gap' },
  {
    kind: 'picker',
    id: 'relationship',
    label: I18n.t('personalFile.relationship'),
    options: relations,
    isWheel: true,
  },
  {
    kind: 'picker',
    id: 'gender',
    label: I18n.t('personalFile.gender'),
    isRequired: true,
    options: (['M', 'F'] as const).map((key) => ({ key, label: I18n.t(`personalFile.male.${key}`) })),
  },
  {
    kind: 'date',
    id: 'birthday',
    label: I18n.t('personalFile.birthday'),
    isRequired: true,
    format: 'YYYY/MM/DD',
  },
];

/**
 * One page for both versions. A fixed form gets the plain values and no save button, an editable
 * one gets the form object. The useForm call stays outside that choice because hooks must run in
 * the same order on each render.
 */
const PersonForm = ({ isFixed, onClose }: { isFixed: boolean; onClose: () => void }) => {
  const form = useForm(person);
  // Built once for each mount, since these rows depend on no state.
  const rows = useMemo(personRows, []);
  // The alert appears only when check returns a falsy value. Otherwise nothing more happens here.
  const save = () => {
    if (!form.check()) showAlert({ content: I18n.t('personalFile.confirmSave') });
  };
  return (
    <FullPage
      isVisible
      title={I18n.t('personalFile.contactData')}
      onClose={onClose}
      right={isFixed ? undefined : <HeaderButton side="right" text={I18n.t('common.save')} onPress={save} />}
    >
      <ScreenPage>{isFixed ? <Form values={person} rows={rows} /> : <Form form={form} rows={rows} />}</ScreenPage>
    </FullPage>
  );
};

/**
 * The state names the open page, and null means none. Closing unmounts the form component, so
 * opening it again mounts a new one that starts from the preset values. 'person' and 'fixed' share
 * one component and differ in isFixed alone.
 */
export const FormSamples = () => {
  const [open, setOpen] = useState<'reservation' | 'person' | 'fixed' | null>(null);
  const close = () => setOpen(null);
  return (
    <Sample title="Form">
      <DemoButton label="Reservation form" onPress={() => setOpen('reservation')} />
      <DemoButton label="Contact data" onPress={() => setOpen('person')} />
      <DemoButton label="The same, fixed" onPress={() => setOpen('fixed')} />
      {open === 'reservation' && <ReservationForm onClose={close} />}
      {(open === 'person' || open === 'fixed') && <PersonForm isFixed={open === 'fixed'} onClose={close} />}
    </Sample>
  );
};

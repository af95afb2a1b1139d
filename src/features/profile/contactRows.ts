import { validateEmail } from '../../components/fields/validators';
import type { FormRow, InputRow } from '../../components/form/formRows';
import type { MaskType } from '../../components/text/masks';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { ContactField, Relationship } from './profileService';

const GAP = { kind: 'gap' } as const;

const email = (id: ContactField, label: TextKey, isRequired = false): InputRow<ContactField> => ({
  kind: 'input',
  id,
  label: I18n.t(label),
  isRequired,
  maxLength: 225,
  keyboardType: 'email-address',
  placeholder: I18n.t('personalFile.placeholder.newEmailAddress'),
  isValid: validateEmail,
  message: I18n.t('common.error.emailFormat'),
  // Whatever the service holds goes back as it came.
  untouched: 'trusted',
  mask: 'email',
});

const phone = (id: ContactField, label: TextKey, hint: TextKey, maxLength: number): InputRow<ContactField> => ({
  kind: 'input',
  id,
  label: I18n.t(label),
  maxLength,
  keyboardType: 'phone-pad',
  placeholder: I18n.t(hint),
  mask: 'phone',
});

const line = (id: ContactField, label: TextKey, hint: TextKey, maxLength: number, mask?: MaskType) =>
  ({ kind: 'input', id, label: I18n.t(label), maxLength, placeholder: I18n.t(hint), mask }) as const;

/**
 * How a person can be reached, and who is called in an emergency: to be read and to be changed. The record names the
 * relationship itself until the list has come.
 */
export const contactRows = (
  relationships: readonly Relationship[],
  emrRelationshipName?: string,
): FormRow<ContactField>[] => [
  { kind: 'gap', height: 16 },
  email('emailOffice', 'personalFile.mainEmail', true),
  email('emailOther', 'personalFile.secondEmail'),
  GAP,
  phone('phone', 'personalFile.phone', 'personalFile.placeholder.newPhone', 20),
  phone('mobile', 'personalFile.mobile', 'personalFile.placeholder.newMobile', 40),
  phone('officeTelExt', 'personalFile.officeTelExt', 'personalFile.placeholder.newOfficeTel', 50),
  GAP,
  {
    ...line('Emp_PostalNo', 'personalFile.address', 'personalFile.postalNo', 10),
    keyboardType: 'numeric',
  },
  {
    ...line('Emp_address', 'personalFile.address', 'personalFile.placeholder.newAddress', 255, 'address'),
    lines: 2,
    hidesLabel: true,
  },
  GAP,
  line('emergencyName', 'personalFile.emergencyName', 'personalFile.placeholder.text', 50, 'name'),
  {
    kind: 'picker',
    id: 'emrRelationship',
    label: I18n.t('personalFile.relationship'),
    options: relationships.map(({ key, name }) => ({ key, label: name })),
    text: emrRelationshipName,
    isWheel: true,
  },
  phone('emergencyPhone', 'personalFile.emergencyPhone', 'personalFile.placeholder.text', 50),
];

import { I18n } from '../../i18n/I18n';
import { validateEmail } from './validators';

export type FieldType = 'text' | 'email' | 'number' | 'date' | 'select';

/** What a labelled form field tells its owner about a new value. */
export interface FieldResult {
  id: string;
  /** The text, or the key of the chosen option. */
  input: string;
  /** False for a keystroke; true for the Done key, a chosen date or a chosen option. */
  isSubmit: boolean;
  isValid: boolean;
  /** The label of the chosen option. */
  optionName: string;
}

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)$/;

export function isFieldValid(type: FieldType, isRequired: boolean, input: string | null) {
  if (isRequired && !input?.trim()) return false;
  if (!input) return true;
  if (type === 'email') return validateEmail(input);
  return type !== 'number' || DECIMAL.test(input);
}

/** Goes by the type first: an emptied e-mail field asks for an e-mail address. */
export function fieldMessage(type: FieldType) {
  if (type === 'email') return I18n.t('common.error.emailFormat');
  return I18n.t(type === 'number' ? 'common.error.numFormat' : 'common.error.require');
}

import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { FieldOption } from '../fields/fieldLines';
import type { MaskType } from '../text/masks';

/** A heading band. */
interface SectionRow {
  kind: 'section';
  label: string;
  /** Says at its right what is wrong with a field of the section. */
  fault?: string;
}

/** Explains the rows around it. */
interface NoticeRow {
  kind: 'notice';
  text: string;
}

/** Room between two groups. */
interface GapRow {
  kind: 'gap';
  height?: number;
}

/** What nobody can change here. */
export interface ValueRow {
  kind: 'value';
  /** Without one the text takes the full width, below the section or row that names it. */
  label?: string;
  value: string | null | undefined;
  /** Draws the star: elsewhere people have to fill this in. */
  isRequired?: boolean;
  color?: string;
  mask?: MaskType;
}

interface FieldBase<Id> {
  /** The name of its value. */
  id: Id;
  label: string;
  isRequired?: boolean;
  /**
   * What holds for a value nobody has edited. By default it only has to be there. `checked`: it has to be right, too.
   * `trusted`: it passes as it came, even empty.
   */
  untouched?: 'checked' | 'trusted';
  /** Says below the value what is wrong with it. Without it the wrong text only turns red. */
  message?: string;
  /** How the fixed twin of the form hides a part of the value. */
  mask?: MaskType;
}

export interface InputRow<Id = string> extends FieldBase<Id> {
  kind: 'input';
  placeholder?: string;
  /** Takes the place of the hint while a required field is empty. */
  requiredHint?: string;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  autoComplete?: TextInputProps['autoComplete'];
  /** Judges a text that isn't empty. */
  isValid?: (text: string) => boolean;
  /** Gives the text a box of its own below the label, at least so many lines high. */
  lines?: number;
  /** For a box that belongs to the row or section above it. The label is then only spoken. */
  hidesLabel?: boolean;
}

export interface PickerRow<Id = string> extends FieldBase<Id> {
  kind: 'picker';
  /** The value is the key of an option. */
  options: readonly FieldOption[];
  /** Names the value while no option has its key. */
  text?: string;
  placeholder?: string;
  /** Turns through the options on a wheel. */
  isWheel?: boolean;
}

export interface DateRow<Id = string> extends FieldBase<Id> {
  kind: 'date';
  /** How the value is written and shown. */
  format: string;
  placeholder?: string;
  minDate?: string;
  maxDate?: string;
  isBirthday?: boolean;
}

/** A value that another screen changes. */
export interface LinkRow<Id = string> extends FieldBase<Id> {
  kind: 'link';
  /** What is shown, if it isn't the value itself. */
  text?: string;
  placeholder?: string;
  onPress: () => void;
}

export type FieldRow<Id = string> = InputRow<Id> | PickerRow<Id> | DateRow<Id> | LinkRow<Id>;
export type FormRow<Id = string> = SectionRow | NoticeRow | GapRow | ValueRow | FieldRow<Id>;

/** Where a row has no name of its own, and belongs to the one above it. */
export const isNameless = (row: FormRow<unknown>) =>
  row.kind === 'value' ? row.label === undefined : row.kind === 'input' && row.hidesLabel === true;

/** The same field where nobody can change it. */
export function fixed(row: FieldRow<unknown>, value: string | null | undefined): ValueRow {
  const { label, isRequired, mask } = row;
  const chosen = row.kind === 'picker' ? row.options.find(({ key }) => key === value)?.label : undefined;
  const text = row.kind === 'picker' || row.kind === 'link' ? row.text : undefined;
  return {
    kind: 'value',
    label: isNameless(row) ? undefined : label,
    // The key of a choice says nothing to people, not even while its options are still loading.
    value: chosen ?? text ?? (row.kind === 'picker' ? '' : value),
    isRequired,
    mask,
  };
}

export const isField = <Id>(row: FormRow<Id>): row is FieldRow<Id> => 'id' in row;

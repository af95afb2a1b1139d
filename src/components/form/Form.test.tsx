/*
 * Tests the form at three levels: the verdicts of `faultOf` alone, an editable `Form` on a real
 * `FormState`, and a fixed form that gets `values` instead. In the second test the order of steps
 * counts, because the typing has to clear what the check has marked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { validateEmail } from '../fields/validators';
import { faultOf } from './faultOf';
import { Form } from './Form';
import type { FormRow, InputRow, PickerRow } from './formRows';
import { FormState } from './useForm';

/**
 * The given parts come last, so a case can override the defaults.
 */
const input = (row: Partial<InputRow>): InputRow => ({ kind: 'input', id: 'mail', label: 'Mail', ...row });
const isValid = validateEmail;

test.each<[string, Partial<InputRow>, string | null | undefined, string?, string?]>([
  // What it is, the row, the value, its fault while nobody has edited it, and afterwards.
  ['an optional field may be empty', { isValid }, '', undefined, undefined],
  ['a required one may not', { isRequired: true }, undefined, 'missing', 'missing'],
  ['a stored text is right', { isValid }, 'a@b', undefined, 'wrong'],
  ['unless it is to be checked', { isValid, untouched: 'checked' }, 'a@b', 'wrong', 'wrong'],
  ['a trusted one may even be missing', { isRequired: true, untouched: 'trusted' }, null, undefined, 'missing'],
])('%s', (_, row, value, untouched, edited) => {
  // Only `isJudged` differs between the two calls: "a@b" passes as a stored text and is "wrong"
  // once judged.
  expect(faultOf(input(row), { value, isJudged: false })).toBe(untouched);
  expect(faultOf(input(row), { value, isJudged: true })).toBe(edited);
});

test('typing draws one row, and a check marks what is missing before it lets anything through', () => {
  // Accepts everything. Its calls show whether the mail row was judged again.
  const judged = jest.fn(() => true);
  // `relation` starts out undefined and `name` empty, so the first check finds two required fields
  // without a value.
  const values: { mail: string; name: string; relation?: string } = { mail: 'a@b.example', name: '' };
  const form = new FormState(values);
  const rows: FormRow<keyof typeof values>[] = [
    { kind: 'input', id: 'mail', label: 'Mail', untouched: 'checked', isValid: judged },
    { kind: 'input', id: 'name', label: 'Name', isRequired: true, message: 'Who?' },
    { kind: 'picker', id: 'relation', label: 'Relation', isRequired: true, options: [{ key: 'f', label: 'Friend' }] },
  ];
  // Typing a name also sets the relation, the way a screen may fill one field from another. `Form`
  // has stored the name by the time this handler runs.
  render(<Form form={form} rows={rows} onChange={(id) => id === 'name' && form.set({ relation: 'f' })} />);
  // `act` lets the rows draw the result of the check before the next line looks for the message.
  act(() => expect(form.check()).toBe(false));
  screen.getByText('Who?');

  // Drawing and checking have called `judged` already. After the reset only calls caused by typing
  // count, and none means that the mail row wasn't drawn again.
  judged.mockClear();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Lin');
  expect(judged).not.toHaveBeenCalled();
  expect(screen.queryByText('Who?')).toBeNull();
  // Nobody touched the picker: the key "f" reached it through the form's state and appears as its
  // label.
  screen.getByText('Friend');
  expect(form.check()).toBe(true);
  expect(form.values).toEqual({ mail: 'a@b.example', name: 'Lin', relation: 'f' });
});

test('the fixed form shows the name of a choice, never its key', () => {
  // `as const` keeps "picker" and "relation" as literal types, which the row's type asks for.
  const picker = { kind: 'picker', id: 'relation', label: 'Relation' } as const;
  const form = (row: Omit<PickerRow<'relation'>, keyof typeof picker>) => (
    <Form rows={[{ ...picker, ...row }]} values={{ relation: 'f' }} />
  );
  // With neither an option nor a `text` to name it, the key must stay hidden.
  render(form({ options: [] }));
  expect(screen.queryByText('f')).toBeNull();
  screen.rerender(form({ options: [], text: 'Known' }));
  screen.getByText('Known');
  // When both are there, the option's label beats `text`.
  screen.rerender(form({ options: [{ key: 'f', label: 'Friend' }], text: 'Known' }));
  screen.getByText('Friend');
});

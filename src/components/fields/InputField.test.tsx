import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { InputField } from './InputField';
import { TolvyTextInputField } from './TolvyTextInputField';

const type = (...texts: string[]) => texts.forEach((text) => fireEvent.changeText(screen.getByLabelText('Name'), text));
const pressDone = (text: string) =>
  fireEvent(screen.getByLabelText('Name'), 'submitEditing', { nativeEvent: { text } });

test.each<[string, ComponentProps<typeof InputField>, string[]]>([
  ['each change, and once more at Done', {}, ['a', 'ab', 'ab']],
  ['only what Done confirms', { isNeedEnter: true }, ['ab']],
])('reports %s', (_, props, reports) => {
  const onSubmitEditing = jest.fn();
  render(<InputField {...props} id="name" name="Name" onSubmitEditing={onSubmitEditing} />);
  type('a', 'ab');
  pressDone('ab');
  expect(onSubmitEditing.mock.calls).toEqual(reports.map((text) => ['name', text]));
});

test('follows its owner when asked to', () => {
  const Search = () => {
    const [text, setText] = useState('');
    return <InputField name="Name" isNeedClear value={text} onSubmitEditing={(_, next) => setText(next.slice(0, 2))} />;
  };
  render(<Search />);
  type('abc');
  screen.getByDisplayValue('ab');
});

test('a labelled field says what is wrong by its type first, and reports wrong texts too', () => {
  const onSubmitEditing = jest.fn();
  render(<TolvyTextInputField id="mail" name="Name" type="email" isRequired onSubmitEditing={onSubmitEditing} />);
  expect(screen.queryByRole('alert')).toBeNull();
  type('a', '');
  screen.getByText('e-Mail格式不正確');
  type('a@example.com');
  expect(screen.queryByText('e-Mail格式不正確')).toBeNull();
  pressDone('a@example.com');
  expect(onSubmitEditing).toHaveBeenLastCalledWith({
    ...{ id: 'mail', input: 'a@example.com', optionName: '' },
    ...{ isSubmit: true, isValid: true },
  });
});

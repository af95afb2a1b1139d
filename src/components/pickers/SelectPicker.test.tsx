import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewProps } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { inApp } from '../overlay/inApp';
import { SelectPicker } from './SelectPicker';
import { Text } from '../text/Text';
import { TolvyTextInputField } from '../fields/TolvyTextInputField';

const press = (name: string) => fireEvent.press(screen.getByText(name));
const cancel = () => press(I18n.t('common.cancel'));

const data = [
  { key: 'title', label: 'Meals', section: true },
  { key: 1, label: 'Before', time: '08:00' },
  { key: 2, label: 'After', time: '10:00' },
  { key: '2', label: 'Text' },
];

test('hands the whole option over, and closes with a choice or without one', () => {
  const onChange = jest.fn();
  render(
    inApp(
      <SelectPicker data={data} initValue={1} onChange={onChange}>
        <Text>Face</Text>
      </SelectPicker>,
    ),
  );
  press('Face');
  press('Meals');
  cancel();
  expect(screen.queryByText('Before')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();

  press('Face');
  press('Before');
  expect(onChange.mock.calls).toEqual([[data[1]]]);
  expect(screen.queryByText('Before')).toBeNull();
});

test('begins below the status bar, however high that is', () => {
  const picker = (
    <SelectPicker data={data}>
      <Text>Face</Text>
    </SelectPicker>
  );
  render(inApp(picker, 59));
  press('Face');
  const isBelow = ({ style }: ViewProps) => StyleSheet.flatten(style)?.paddingTop === 59;
  expect(screen.root.findAll(({ props }) => isBelow(props))).not.toHaveLength(0);
});

test('marks the choice, and another option once the owner names one', () => {
  const withValue = (initValue: number) =>
    inApp(
      <SelectPicker data={data} initValue={initValue}>
        <Text>Face</Text>
      </SelectPicker>,
    );
  const expectMark = (name: string) => {
    press('Face');
    // By the name alone: a diff of what is drawn would fill the memory.
    expect(screen.getAllByRole('button', { selected: true }).length).toBe(1);
    screen.getByRole('button', { selected: true, name });
    cancel();
  };
  const { rerender } = render(withValue(1));
  expectMark('Before');
  press('Face');
  press('Text');
  rerender(withValue(1));
  expectMark('Text');
  rerender(withValue(2));
  expectMark('After');

  // The owner follows a choice, and takes it back.
  press('Face');
  press('Before');
  rerender(withValue(1));
  rerender(withValue(2));
  expectMark('After');
});

test('a select field reports key and label, and shows none once its owner has emptied it', () => {
  const onSubmitEditing = jest.fn();
  const options = [
    { key: 'Y', label: 'Yes' },
    { key: 'N', label: 'No' },
  ];
  const field = { id: 'q1', type: 'select', options, onSubmitEditing } as const;
  const withValue = (value: string) => inApp(<TolvyTextInputField {...field} value={value} updateFromProps />);
  const { rerender } = render(withValue('?'));
  press(I18n.t('common.pleaseSelect'));
  press('No');
  expect(onSubmitEditing.mock.calls).toEqual([
    [{ id: 'q1', input: 'N', optionName: 'No', isSubmit: true, isValid: true }],
  ]);
  rerender(withValue('N'));
  screen.getByText('No');
  rerender(withValue(''));
  screen.getByText(I18n.t('common.pleaseSelect'));
});

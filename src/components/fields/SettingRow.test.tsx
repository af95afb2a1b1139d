import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DigitInput } from './SettingRow';

function Field() {
  const [value, setValue] = useState('');
  return <DigitInput accessibilityLabel="figure" maxLength={6} value={value} onChangeText={setValue} />;
}

test.each([
  ['10,000', '10000'],
  ['123，456', '123456'],
  ['1000000', '100000'],
  ['62.4', '62'],
  ['62,4', '62'],
  ['10,000.5', '10000'],
  ['175cm', '175'],
])('%s is %s, typed or pasted', (text, whole) => {
  render(<Field />);
  const field = () => screen.getByLabelText('figure');
  const shown = () => field().props.value as string;
  // The field itself lets no more signs pass than this.
  const enter = (signs: string) => fireEvent.changeText(field(), signs.slice(0, field().props.maxLength as number));
  for (const sign of text) enter(shown() + sign);
  fireEvent(field(), 'blur');
  expect(shown()).toBe(whole);
  enter(text);
  fireEvent(field(), 'blur');
  expect(shown()).toBe(whole);
});

test('a full field keeps its figures when one more is typed among them', () => {
  render(<Field />);
  const field = () => screen.getByLabelText('figure');
  for (const text of ['123456', '1273456']) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe('123456');
});

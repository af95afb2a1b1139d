import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DigitInput } from './SettingRow';

function Field() {
  const [value, setValue] = useState('');
  return <DigitInput accessibilityLabel="figure" value={value} onChangeText={setValue} />;
}

test.each([
  ['10,000', '10000'],
  ['1，234，567', '1234567'],
  ['62.4', '62'],
  ['62,4', '62'],
  ['10,000.5', '10000'],
  ['175cm', '175'],
])('%s is %s, typed or pasted', (text, whole) => {
  render(<Field />);
  const field = () => screen.getByLabelText('figure');
  const shown = () => field().props.value as string;
  for (const sign of text) fireEvent.changeText(field(), shown() + sign);
  fireEvent(field(), 'blur');
  expect(shown()).toBe(whole);
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'blur');
  expect(shown()).toBe(whole);
});

import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { TextInput } from './TextInput';

test.each([
  ['demo', 'Account', 'Account'],
  ['', 'Fill it in', 'Account'],
  ['', 'Account', undefined],
  ['', undefined, undefined],
])('Android tells the name of a field once: text "%s", hint "%s"', (value, placeholder, hint) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<TextInput accessibilityLabel="Account" value={value} placeholder={placeholder} />);
  expect(screen.getByLabelText('Account').props.accessibilityHint).toBe(hint);
  jest.restoreAllMocks();
});

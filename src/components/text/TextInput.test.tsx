import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { spoken } from '../../i18n/spokenNames';
import { TextInput } from './TextInput';

test.each<[system: 'android' | 'ios', object, hint: string | undefined]>([
  ['android', { value: 'demo', placeholder: 'Account' }, 'Account'],
  ['android', { value: '', placeholder: 'Fill it in', 'aria-required': true }, `Account, ${spoken('required')}`],
  ['android', { value: '', placeholder: 'Account' }, undefined],
  ['android', { value: '' }, undefined],
  ['ios', { value: 'demo', 'aria-required': true }, spoken('required')],
])('phones tell the name of a field once, and whether it may stay empty: %s %j', (system, field, hint) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(<TextInput accessibilityLabel="Account" {...field} />);
  expect(screen.getByLabelText('Account').props.accessibilityHint).toBe(hint);
  jest.restoreAllMocks();
});

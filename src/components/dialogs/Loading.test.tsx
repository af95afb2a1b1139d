import { Keyboard, StyleSheet } from 'react-native';
import { renderScreen } from '../../test/app';
import { Loading } from './Loading';

test('a page that waits takes the keyboard away, and a part of one leaves it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
  renderScreen(() => <Loading show style={StyleSheet.absoluteFill} />);
  expect(dismiss).not.toHaveBeenCalled();
  renderScreen(() => <Loading show />);
  expect(dismiss).toHaveBeenCalled();
});

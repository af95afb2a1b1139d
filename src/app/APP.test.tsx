import { render, screen } from '@testing-library/react-native';
import { restartApp } from '../core/ports/restartApp';
import { APP } from './APP';

jest.mock('react-native-safe-area-context', () => ({ SafeAreaProvider: 'View' }));
jest.mock('./container/AppWithNavigationContainer', () => ({
  AppWithNavigationContainer: () => {
    throw new Error('No screen survives this');
  },
}));
jest.mock('../core/ports/restartApp', () => ({ restartApp: jest.fn() }));

test('an error that escapes a screen leaves the request to start anew, and is logged', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  render(<APP />);
  expect(screen.getByText('Oops! Something Error.')).toBeVisible();
  expect(screen.getByText('Please exit app and open again.')).toBeVisible();
  expect(log).toHaveBeenCalledWith('[TOLVY_APP]Error:', expect.any(Error), expect.anything());
});

test('a phone that draws the app once more while its scripts live on gets it from the start', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(<APP />).unmount();
  jest.mocked(restartApp).mockClear();
  expect(render(<APP />).toJSON()).toBeNull();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

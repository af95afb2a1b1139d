import { render, screen } from '@testing-library/react-native';
import { APP } from './APP';

jest.mock('react-native-safe-area-context', () => ({ SafeAreaProvider: 'View' }));
jest.mock('./container/AppWithNavigationContainer', () => ({
  AppWithNavigationContainer: () => {
    throw new Error('No screen survives this');
  },
}));

test('an error that escapes a screen leaves the request to start anew, and is logged', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  render(<APP />);
  expect(screen.getByText('Oops! Something Error.')).toBeVisible();
  expect(screen.getByText('Please exit app and open again.')).toBeVisible();
  expect(log).toHaveBeenCalledWith('[TOLVY_APP]Error:', expect.any(Error), expect.anything());
});

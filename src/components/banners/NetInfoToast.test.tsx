import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { closeNetInfo, showNetInfo } from '../../core/store/netInfoActions';
import { networkReducer } from '../../core/store/networkReducer';
import { I18n } from '../../i18n/I18n';
import { NetInfoToast } from './NetInfoToast';

test('a closed banner stays closed until the next failure, and an open one until it was read', () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ network: networkReducer }));
  store.dispatch(showNetInfo('No answer'));
  render(
    <Provider store={store}>
      <NetInfoToast />
    </Provider>,
  );
  fireEvent.press(screen.getByLabelText(I18n.t('common.close')));
  expect(screen.queryByText('No answer')).toBeNull();

  act(() => void store.dispatch(showNetInfo('Too slow')));
  screen.getByText('Too slow');
  act(() => void store.dispatch(closeNetInfo()));
  screen.getByText('Too slow');
  act(() => void jest.advanceTimersByTime(3000));
  expect(screen.queryByText('Too slow')).toBeNull();
});

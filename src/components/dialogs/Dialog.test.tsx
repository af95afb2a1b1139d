/*
 * Tests dialogs and alerts inside a real overlay host, with only the port of the back button
 * mocked. Owners are played by rendering again with other props, which shows what a dialog takes
 * over and what it ignores while open. Whether the text of the screen can be found tells if
 * something covers it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { takeBackButton } from '../../core/ports/backButton';
import { I18n } from '../../i18n/I18n';
import { Dialog } from './Dialog';
import { DialogFunc } from './DialogFunc';
import { OverlayHost } from '../overlay/OverlayHost';
import { showAlert } from './showAlert';
import { Text } from '../text/Text';

jest.mock('../../core/ports/backButton', () => ({ takeBackButton: jest.fn() }));
/**
 * Calls the handler that was registered last, inside `act` so that the state it changes is drawn
 * before the next check.
 */
const pressBack = () => act(() => void jest.mocked(takeBackButton).mock.lastCall?.[0]());

const inHost = (props: ComponentProps<typeof Dialog<string>>) => (
  <OverlayHost>
    <Text>Screen</Text>
    <Dialog content="Delete?" {...props} />
  </OverlayHost>
);
const confirm = () => fireEvent.press(screen.getByText(I18n.t('common.confirm')));

test('a dialog keeps what it opened with, closes with any answer, and opens again only after its owner closed it', () => {
  const confirmFun = jest.fn();
  const { rerender } = render(inHost({ show: false, confirmFun }));
  expect(screen.queryByText('Delete?')).toBeNull();

  rerender(inHost({ show: true, payload: 'A', confirmFun }));
  expect(screen.queryByText('Screen')).toBeNull();
  expect(screen.queryByText(I18n.t('common.cancel'))).toBeNull();
  // `show` stays true here, so neither the new content nor payload B replaces what was stored at
  // opening.
  rerender(inHost({ show: true, payload: 'B', content: 'Late', confirmFun }));
  screen.getByText('Delete?');
  confirm();
  expect(confirmFun).toHaveBeenCalledWith('A');
  screen.getByText('Screen');

  // The owner still says true after the answer. Without a change of `show` the dialog stays
  // closed.
  rerender(inHost({ show: true, confirmFun }));
  expect(screen.queryByText('Delete?')).toBeNull();
  rerender(inHost({ show: false, confirmFun }));
  rerender(inHost({ show: true, confirmFun }));
  screen.getByText('Delete?');
});

test('back cancels a dialog, but not a question that has to be answered', () => {
  const cancelFun = jest.fn();
  const { rerender } = render(inHost({ show: true, cancelFun }));
  pressBack();
  expect(screen.queryByText('Delete?')).toBeNull();
  expect(cancelFun).toHaveBeenCalledTimes(1);

  // `DialogFunc` gives its overlay no `onClose`, so the count of cancels stays at 1.
  rerender(
    <OverlayHost>
      <DialogFunc show content="Sync?" cancelFun={cancelFun} />
    </OverlayHost>,
  );
  pressBack();
  screen.getByText('Sync?');
  expect(cancelFun).toHaveBeenCalledTimes(1);
});

test('alerts show one after the other, and one that leads on has to be answered', () => {
  render(inHost({ show: true }));
  const goOn = jest.fn();
  act(() => {
    showAlert({ title: 'First' });
    showAlert({ title: 'Second', buttons: [{ text: 'Go on', onPress: goOn }] });
  });
  expect(screen.queryByText('Delete?')).toBeNull();
  screen.getByText('First');
  expect(screen.queryByText('Second')).toBeNull();
  pressBack();
  expect(screen.queryByText('First')).toBeNull();
  // The only button of the second alert has an `onPress`, so back finds no button that merely
  // closes and the alert stays.
  pressBack();
  fireEvent.press(screen.getByText('Go on'));
  expect(goOn).toHaveBeenCalledTimes(1);
  screen.getByText('Delete?');
});

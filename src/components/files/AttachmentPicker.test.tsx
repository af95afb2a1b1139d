import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type React from 'react';
import { takeBackButton } from '../../core/ports/backButton';
import { downloadFile } from '../../core/ports/downloadFile';
import { I18n } from '../../i18n/I18n';
import type { AttachmentFile } from './attachmentFile';
import { AttachmentPicker } from './AttachmentPicker';
import type { FilePageProps } from './filePages/FilePageProps';
import { inApp } from '../overlay/inApp';
import { PdfViewer } from './PdfViewer';
import { Text } from '../text/Text';

jest.mock('../../core/ports/backButton', () => ({ takeBackButton: jest.fn() }));
jest.mock('../../core/ports/downloadFile', () => ({ downloadFile: jest.fn() }));
jest.mock('./filePages/loadPage', () => ({ loadPage: () => Promise.resolve('') }));
jest.mock('./filePages/FilePage', () => {
  const { useEffect } = jest.requireActual<typeof React>('react');
  const { Text: Page } = jest.requireActual<{ Text: typeof Text }>('../text/Text');
  return {
    FilePage: ({ data, onMessage }: FilePageProps) => {
      // eslint-disable-next-line react-hooks/exhaustive-deps -- a page tells it once
      useEffect(() => onMessage('shown'), []);
      return <Page onPress={() => onMessage('tap')}>{data as string}</Page>;
    },
  };
});

const file = (label: string): AttachmentFile => ({ key: label, label, uri: `https://service/${label}` });
const open = jest.fn();
const close = jest.fn();
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = (name: string) => screen.queryByRole('button', { name });
const pressBack = () => act(() => void jest.mocked(takeBackButton).mock.lastCall?.[0]());

const show = (...labels: string[]) =>
  render(
    inApp(
      <AttachmentPicker data={labels.map(file)} openAttachmentCallBack={open} closeAttachmentCallBack={close}>
        <Text>Files</Text>
      </AttachmentPicker>,
    ),
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest
    .mocked(downloadFile)
    .mockImplementation((uri) =>
      uri.includes('missing') ? Promise.reject(new Error('Status 404')) : Promise.resolve(`Content of ${uri}`),
    );
});

test('a single attachment opens at once, and back closes it', async () => {
  show('a.pdf');
  fireEvent.press(screen.getByText('Files'));
  await screen.findByText('Content of https://service/a.pdf');
  expect(button(I18n.t('common.more'))).toBeNull();

  fireEvent.press(screen.getByText(/^Content/));
  expect(button(I18n.t('common.close'))).toBeNull();
  pressBack();
  expect(screen.queryByText(/^Content/)).toBeNull();
  expect([open.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
});

test('several are listed first, and a file that fails can be had again, or gives way to the next one', async () => {
  show('missing.pdf', 'b.jpg', 'c.jpeg');
  fireEvent.press(screen.getByText('Files'));
  fireEvent.press(screen.getByText('missing.pdf'));
  await wait(199);
  expect(screen.queryByText('missing.pdf')).toBeNull();
  await screen.findByRole('button', { name: I18n.t('keyReportSurvey.tryAgain') });
  expect(close).not.toHaveBeenCalled();
  jest.mocked(downloadFile).mockResolvedValueOnce('Content at last');
  fireEvent.press(screen.getByRole('button', { name: I18n.t('keyReportSurvey.tryAgain') }));
  await screen.findByText('Content at last');

  fireEvent.press(screen.getByRole('button', { name: I18n.t('common.more') }));
  fireEvent.press(screen.getByText('b.jpg'));
  await screen.findByText('Content of https://service/b.jpg');

  fireEvent.press(screen.getByRole('button', { name: I18n.t('common.more') }));
  expect(screen.queryByText('b.jpg', { exact: true })).not.toBeNull();
  fireEvent.press(screen.getByText('c.jpeg'));
  await screen.findByText(I18n.t('common.noSupportFileType'));
  expect(downloadFile).toHaveBeenCalledTimes(3);
});

test('without attachments a press is only reported', () => {
  show();
  fireEvent.press(screen.getByText('Files'));
  expect(open).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(I18n.t('common.cancel'))).toBeNull();
});

test('a document that comes late never stands in the place of the next one, and a failure is told once', async () => {
  let answerLate = (_content: string) => {};
  jest.mocked(downloadFile).mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const onError = jest.fn();
  const viewer = (name: string) => <PdfViewer source={{ uri: `https://service/${name}` }} onError={onError} />;
  const { rerender } = render(viewer('old.pdf'));
  rerender(viewer('new.pdf'));
  rerender(viewer('new.pdf'));
  await screen.findByText('Content of https://service/new.pdf');
  await act(async () => answerLate('Old'));
  screen.getByText('Content of https://service/new.pdf');
  expect(downloadFile).toHaveBeenCalledTimes(2);
  expect(onError).not.toHaveBeenCalled();

  rerender(viewer('missing.pdf'));
  await wait(0);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

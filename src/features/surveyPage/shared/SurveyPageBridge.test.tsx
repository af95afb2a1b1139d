import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useImperativeHandle } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { OverlayHost } from '../../../components/overlay/OverlayHost';
import type { PageViewProps } from '../../../components/web/PageViewProps';
import { I18n } from '../../../i18n/I18n';
import { type SurveyHandle, SurveyPageBridge } from './SurveyPageBridge';

let page: PageViewProps;
const handleMsg = jest.fn();

function MockWebPage(props: PageViewProps) {
  useImperativeHandle(props.ref, () => ({ handleMsg, goBack: jest.fn() }));
  useEffect(() => {
    page = props;
  });
  return null;
}
jest.mock('../../../components/web/WebPage', () => ({
  get WebPage() {
    return MockWebPage;
  },
}));

const dnoteData = { id: 'D1', version: 3, title: '問卷' };
const given = { dnoteData, personalProfile: { gender: 'F' }, answer: {} };
const init = { action: 'init', ...given, submitAnswer: '送出回覆' };
const answers = { answer: { weakness: '1' }, property: {} };
const post = (message: unknown) => act(() => page.onMessage?.(JSON.stringify(message)));
const ask = () => post({ action: 'load' });
const load = () => act(() => page.onLoad?.());

beforeEach(() => handleMsg.mockClear());

test.each([
  ['asks first', [ask, load]],
  ['has loaded first', [load, ask]],
])('a page that %s is filled once, and anew when it asks again or another one comes', (_case, begin) => {
  render(<SurveyPageBridge {...given} submitLabel="Submit" onAnswers={jest.fn()} />);
  for (const event of begin) event();
  expect(handleMsg.mock.calls).toStrictEqual([[init]]);
  ask();
  expect(handleMsg).toHaveBeenCalledTimes(2);
  for (const event of begin) event();
  expect(handleMsg).toHaveBeenCalledTimes(3);
});

test('complete answers are taken once, until the page is unblocked or filled again', () => {
  const onAnswers = jest.fn();
  const bridge = createRef<SurveyHandle>();
  render(<SurveyPageBridge ref={bridge} {...given} submitLabel="Submit" onAnswers={onAnswers} />);
  expect(screen.queryByText('Submit')).toBeNull();
  load();
  fireEvent.press(screen.getByText('Submit'));
  expect(handleMsg).toHaveBeenLastCalledWith({ action: 'submit' });
  for (const nothing of [null, 'text', [], { error: ['weakness'] }]) post(nothing);
  page.onMessage?.('<html>');
  expect(onAnswers).not.toHaveBeenCalled();

  post(answers);
  post(answers);
  expect(onAnswers.mock.calls).toEqual([[answers]]);
  bridge.current?.unblock();
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(2);
  act(() => bridge.current?.restart());
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(3);
});

test('after a failure the page is heard again once people have read of it', () => {
  const onAnswers = jest.fn();
  const bridge = createRef<SurveyHandle>();
  render(
    <OverlayHost>
      <SurveyPageBridge ref={bridge} {...given} submitLabel="Submit" onAnswers={onAnswers} />
    </OverlayHost>,
  );
  load();
  post(answers);
  act(() => {
    bridge.current?.unblock();
    showAlert({ content: 'Not saved' });
  });
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText(I18n.t('common.confirm')));
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(2);
});

test('answers that are only read are never handed in, whatever the page says', () => {
  const onAnswers = jest.fn();
  render(<SurveyPageBridge {...given} onAnswers={onAnswers} />);
  load();
  post(answers);
  expect(onAnswers).not.toHaveBeenCalled();
});

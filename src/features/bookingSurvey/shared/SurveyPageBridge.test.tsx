import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useImperativeHandle } from 'react';
import type { PageViewProps } from '../../../components/web/PageViewProps';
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
const post = (message: unknown) => page.onMessage?.(JSON.stringify(message));

test('the page gets the questionnaire whenever it asks, not in the middle of answers, and its answers are taken once', () => {
  const onAnswers = jest.fn();
  const bridge = createRef<SurveyHandle>();
  const given = { dnoteData, personalProfile: { gender: 'F' }, answer: {} };
  render(<SurveyPageBridge ref={bridge} {...given} submitLabel="Submit" onAnswers={onAnswers} />);
  const init = { action: 'init', ...given, submitAnswer: '送出回覆' };

  page.onLoad?.();
  post({ action: 'load' });
  expect(handleMsg.mock.calls).toStrictEqual([[init], [init]]);
  page.onLoad?.();
  expect(handleMsg).toHaveBeenCalledTimes(2);

  fireEvent.press(screen.getByText('Submit'));
  expect(handleMsg).toHaveBeenLastCalledWith({ action: 'submit' });
  for (const nothing of [null, 'text', [], { error: ['weakness'] }]) post(nothing);
  page.onMessage?.('<html>');
  expect(onAnswers).not.toHaveBeenCalled();

  const answers = { answer: { weakness: '1' }, property: {} };
  post(answers);
  post(answers);
  expect(onAnswers.mock.calls).toEqual([[answers]]);
  bridge.current?.unblock();
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(2);
  post({ action: 'load' });
  post(answers);
  expect(onAnswers).toHaveBeenCalledTimes(3);
});

import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SuccessToast } from '../banners/SuccessToast';
import { CalendarHeader } from '../calendar/CalendarHeader';
import { FieldFrame } from '../fields/FieldFrame';
import { SectionBand } from '../fields/SectionBand';
import { FailedLoad } from '../page/FailedLoad';

const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
function told() {
  act(() => void jest.advanceTimersByTime(1000));
  const texts = tell.mock.calls.map(([text]) => text);
  tell.mockClear();
  return texts;
}

const nothing = () => {};
const saved = <SuccessToast isShown text="Saved" />;
const calendar = (title: string) => (
  <CalendarHeader title={title} onPrevious={nothing} onNext={nothing} style={undefined} />
);
const below = { isFocused: () => false } as never;

test.each<[string, ReactElement, string[]]>([
  ['what went well', saved, ['Saved']],
  ['what could not be loaded', <FailedLoad text="No answer" onRetry={nothing} />, ['No answer']],
  [
    'of several faults the first, with the name of its field',
    <>
      <SectionBand title="Contact" />
      <FieldFrame name="Phone" message="Fill it in">
        {null}
      </FieldFrame>
      <FieldFrame name="Mail" message="No address">
        {null}
      </FieldFrame>
    </>,
    ['Phone Fill it in'],
  ],
  ['nothing of a month that opens', calendar('2026/12'), []],
  ['nothing in a screen below another one', <NavigationContext value={below}>{saved}</NavigationContext>, []],
])('phones are told: %s', (_, element, texts) => {
  render(element);
  expect(told()).toEqual(texts);
});

test('phones are told each month that people turn to', () => {
  const { rerender } = render(calendar('2026/12'));
  rerender(calendar('2027/01'));
  expect(told()).toEqual(['2027/01']);
  rerender(calendar('2026/12'));
  expect(told()).toEqual(['2026/12']);
});

import { act, render, screen } from '@testing-library/react-native';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W } from '../../../core/deviceConstants';
import type { ChartPoint, ChartWindow, DateRange } from '../chartTypes';
import { TouchLayer } from '../kit/TouchLayer';
import type { TouchLayerProps } from '../kit/TouchLayerProps';
import { HeartRateWeekBarChart } from './heartRate';

const day = (date: number) => new Date(2026, 11, date);
const points: ChartPoint[] = [13, 14, 16].map((date) => ({ x: day(date), y: 60, y0: 100 + date }));
const getData = ([start, end]: DateRange) => points.filter(({ x }) => start <= x && x <= end);
const week = (): ChartWindow => ({ x: [day(12), new Date(2026, 11, 19, 23, 59, 59, 999)] });
const props = {
  entireDomainX: [day(1), day(31)] satisfies DateRange,
  getData,
  averageAreaLow: 60,
  averageAreaHigh: 100,
};

/** The place of a day: the plot of a week begins left of the chart. */
const placeOf = (date: number) => -15 + ((DEVICE_W - 40 + 15) * (date - 12)) / 8;

let now = 0;
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

const touch = (event: Exclude<keyof TouchLayerProps, 'isFixed'>, x = 0) =>
  act(() => (screen.UNSAFE_getByType(TouchLayer).props as TouchLayerProps)[event](x));
const press = (date: number) => {
  touch('onStart', placeOf(date));
  now += 300;
  touch('onMove', placeOf(date) + 1);
};

test('a long press opens the values of a bar, a drag leads on, and a press elsewhere closes them', () => {
  render(<HeartRateWeekBarChart {...props} currentDomain={week()} />);
  touch('onStart', placeOf(13));
  touch('onMove', placeOf(13));
  expect(screen.queryByText('113')).toBeNull();
  touch('onEnd');
  press(13);
  expect(screen.getByText('113')).toBeVisible();
  touch('onMove', placeOf(14));
  expect(screen.getByText('114')).toBeVisible();
  touch('onEnd');
  // What was selected stays until something else is touched.
  touch('onStart', placeOf(14));
  expect(screen.getByText('114')).toBeVisible();
  touch('onStart', placeOf(18));
  expect(screen.queryByText('114')).toBeNull();
});

test('a new window has no selection, even with the same dates; a new supplier alone changes nothing', () => {
  const window = week();
  const { rerender } = render(<HeartRateWeekBarChart {...props} currentDomain={window} />);
  press(13);
  rerender(<HeartRateWeekBarChart {...props} getData={() => []} currentDomain={window} />);
  expect(screen.getByText('113')).toBeVisible();
  rerender(<HeartRateWeekBarChart {...props} currentDomain={week()} />);
  expect(screen.queryByText('113')).toBeNull();
});

test('a card takes no touches', () => {
  render(<HeartRateWeekBarChart {...props} currentDomain={week()} isSmall />);
  expect(screen.UNSAFE_queryByType(TouchLayer)).toBeNull();
});

test('where charts may move, a pull tells of the new window', () => {
  const onChangeDomainX = jest.fn();
  render(<HeartRateWeekBarChart {...props} currentDomain={week()} onChangeDomainX={onChangeDomainX} />);
  const pull = () => {
    touch('onStart', placeOf(14));
    touch('onMove', placeOf(13));
    touch('onEnd');
  };
  pull();
  expect(onChangeDomainX).not.toHaveBeenCalled();
  jest.spyOn(AppGlobal, 'isAllowMoveChart', 'get').mockReturnValue(true);
  pull();
  const [window] = onChangeDomainX.mock.calls[0] as [ChartWindow];
  expect(window.x[0].getTime() / 1000).toBeCloseTo(day(13).getTime() / 1000, 0);
});

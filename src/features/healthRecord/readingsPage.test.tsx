import { fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/overlay/OverlayHost';
import { ReadingsPage } from './components/ReadingsPage';
import { HEART_RATE, type Readings } from './readings';

test('readings that could not be read are no empty day, and come with another try', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const readings: Readings = {
    rows: [{ uuid: 'a', startDate: 0, sourceName: null, values: [72] }],
    extremes: [[null, null]],
  };
  const load = jest.fn().mockRejectedValueOnce(new Error('no such table')).mockResolvedValue(readings);
  render(
    <OverlayHost>
      <ReadingsPage kind={{ ...HEART_RATE, load }} date={new Date()} rangeType="day" closeModal={() => undefined} />
    </OverlayHost>,
  );
  fireEvent.press(await screen.findByText('再試一次'));
  expect(await screen.findByText('72')).toBeTruthy();
});

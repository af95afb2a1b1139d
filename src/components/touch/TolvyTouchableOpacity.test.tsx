import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { TolvyTouchableOpacity } from './TolvyTouchableOpacity';

test.each([
  ['a dropped press does not extend the wait', [0, 1500, 2500], 2],
  ['exactly 2,000 ms are too early', [0, 2000], 1],
  ['2,001 ms are enough', [0, 2001], 2],
  ['a clock set back lets a press through', [10_000, 7000], 2],
])('%s', (_, times, accepted) => {
  const onPress = jest.fn();
  render(
    <TolvyTouchableOpacity onPress={onPress}>
      <Text>Save</Text>
    </TolvyTouchableOpacity>,
  );
  const clock = jest.spyOn(Date, 'now');
  for (const time of times) {
    clock.mockReturnValue(time);
    fireEvent.press(screen.getByText('Save'));
  }
  clock.mockRestore();
  expect(onPress).toHaveBeenCalledTimes(accepted);
});

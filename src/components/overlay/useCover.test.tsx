import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, View } from 'react-native';
import { TolvySwitch } from '../touch/TolvySwitch';
import { keepsCoveredPresses, useCover } from './useCover';

const layer = { current: { parentElement: { contains: () => true }, contains: () => false } as never };
function Layer() {
  useCover(layer, true);
  return null;
}

test('a screen reader that needs no touch turns no switch and opens no field below a layer', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
  const onValueChange = jest.fn();
  const page = (isWaiting: boolean) => (
    <View>
      <TolvySwitch name="Sync" value={false} onValueChange={onValueChange} />
      {isWaiting && <Layer />}
    </View>
  );
  const event = { target: {}, nativeEvent: { value: true } };
  const turnAndOpen = () => {
    fireEvent(screen.getByRole('switch'), 'change', event);
    keepsCoveredPresses.onFocus(event as never);
  };
  const { rerender } = render(page(true));
  turnAndOpen();
  expect(onValueChange).not.toHaveBeenCalled();
  rerender(page(false));
  turnAndOpen();
  expect(onValueChange).toHaveBeenCalledWith(true);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

import { type ComponentProps, useRef } from 'react';
import { TouchableOpacity, type View } from 'react-native';
import { useReturnPlace } from '../overlay/readerFocus';

interface Props extends Omit<ComponentProps<typeof TouchableOpacity>, 'onPress' | 'ref'> {
  onPress?: () => void;
}

/** A button that opens something. Whoever can't see comes back to it afterwards. */
export function Opener({ onPress, ...props }: Props) {
  const button = useRef<View>(null);
  const returnHere = useReturnPlace(button);
  const press = () => {
    returnHere();
    onPress?.();
  };
  return <TouchableOpacity {...props} ref={button} onPress={press} />;
}

import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createSharedValue } from '../components/sharedValue';

interface Header {
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
}

/** A place in the header whose content changes by itself. New options would draw the whole stack anew. */
function useSlot(content: ReactNode) {
  const [slot] = useState(() => {
    const shared = createSharedValue(content);
    const Slot = () => shared.useValue();
    return { fill: shared.set, draw: () => <Slot /> };
  });
  useLayoutEffect(() => slot.fill(content), [slot, content]);
  return content === undefined ? undefined : slot.draw;
}

/** Gives the header what the screen wants in it, at each drawing; the rest stays as the section has it. */
export function useHeader({ title, left, right }: Header) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const headerLeft = useSlot(left);
  const headerRight = useSlot(right);
  useLayoutEffect(() => {
    navigation.setOptions({
      ...(title !== undefined && { title }),
      ...(headerLeft && { headerLeft }),
      ...(headerRight && { headerRight }),
    });
  }, [navigation, title, headerLeft, headerRight]);
}

import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';

type FindView = () => View | null;

/** By then what comes can be seen and what goes is gone. Earlier a screen reader finds nothing, or the wrong thing. */
const SETTLED = 400;
/** By then nothing leads the reader away from what it says: whenever it moves, it stops speaking. */
export const LED = SETTLED + 100;

/** Where whoever can't see is at work: the title or dialog they were led to, then the button they pressed last. */
let place: FindView = () => null;
let timer: ReturnType<typeof setTimeout>;

function leadTo(find: FindView) {
  place = find;
  clearTimeout(timer);
  timer = setTimeout(() => {
    const view = place();
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, SETTLED);
}

/** Finds a view unless another screen lies over it by now. */
function useFinder(target: RefObject<View | null>): FindView {
  const screen = useContext(NavigationContext);
  return () => (screen?.isFocused() === false ? null : target.current);
}

/** Gives what tells that a button was pressed: from what it opens, people come back to it. */
export function useReturnPlace(button: RefObject<View | null>) {
  const find = useFinder(button);
  return () => {
    place = find;
  };
}

/** Leads the screen reader back once nothing lies over a layer any more. */
export function useReaderReturn(isTop: boolean) {
  const left = useRef<FindView>(null);
  useEffect(() => {
    const find = left.current;
    left.current = isTop ? null : place;
    if (isTop && find?.()) leadTo(find);
  }, [isTop]);
}

/**
 * Leads the screen reader to a view of a dialog as it opens, or of a screen each time it comes to the top: iPhones would
 * stay where the former one had its button. Android finds the new screen by itself.
 */
export function useReaderFocus(target: RefObject<View | null>, isWanted = true) {
  const screen = useContext(NavigationContext);
  const find = useFinder(target);
  const lead = useEffectEvent(() => leadTo(find));
  useEffect(() => {
    if (!isWanted || (screen && Platform.OS !== 'ios')) return undefined;
    if (screen?.isFocused() !== false) lead();
    return screen?.addListener('focus', () => lead());
  }, [screen, isWanted]);
}

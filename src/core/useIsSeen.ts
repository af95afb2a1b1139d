import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';

/**
 * Gives the question whether people look at this screen. They don't from the moment in which they go back, though it still
 * slides away, nor while another one lies over it, nor once it has begun anew.
 */
export function useIsSeen() {
  const screen = useContext(NavigationContext);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return useCallback(() => isThere.current && screen?.isFocused() !== false, [screen]);
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useLatest } from '../../core/useLatest';

/**
 * Gives the operation that says: what is on show may have changed. It is read anew then, as soon as people look at it. A
 * change that has failed is a reason, too: the service may have made it, and only its answer was lost.
 */
export function useOutdated(reload: () => void) {
  const navigation = useNavigation();
  const isOutdated = useRef(false);
  const renew = useLatest(() => {
    if (!isOutdated.current || !navigation.isFocused()) return;
    isOutdated.current = false;
    reload();
  });
  useEffect(() => navigation.addListener('focus', () => renew.current()), [navigation, renew]);
  return () => {
    isOutdated.current = true;
    renew.current();
  };
}

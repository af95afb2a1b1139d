import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ParamsOf } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';

const BLOCKED_FOR = 1000;

/** Opens the page of a drug. Of several rows pressed quickly, whichever they are, the first one counts. */
export function useMedicineDetail() {
  const { navigate } = useAppNavigation();
  const lastOpened = useRef(-Infinity);
  useFocusEffect(
    useCallback(() => {
      // Whoever comes back at once may press again at once.
      lastOpened.current = -Infinity;
    }, []),
  );
  return useCallback(
    (drug: ParamsOf<'MedicineDetail'>) => {
      const now = Date.now();
      const isBlocking = Math.abs(now - lastOpened.current) < BLOCKED_FOR;
      if (isBlocking) return;
      lastOpened.current = now;
      navigate('MedicineDetail', drug);
    },
    [navigate],
  );
}

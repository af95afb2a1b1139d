import { useCallback, useRef } from 'react';
import type { ParamsOf } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';

const BLOCKED_FOR = 1000;

/** Opens the page of a drug. Of several rows pressed quickly, whichever they are, the first one counts. */
export function useMedicineDetail() {
  const { navigate } = useAppNavigation();
  const lastOpened = useRef(-Infinity);
  return useCallback(
    (drug: ParamsOf<'MedicineDetail'>) => {
      const now = Date.now();
      // A clock that was set back doesn't lock the rows.
      if (Math.abs(now - lastOpened.current) < BLOCKED_FOR) return;
      lastOpened.current = now;
      navigate('MedicineDetail', drug);
    },
    [navigate],
  );
}

import { useCallback, useEffect, useState } from 'react';
import { useForeground } from '../../core/useForeground';
import { dayOf } from './dayStamp';

const MINUTE = 60_000;

/** Today's date, also for a screen that stays open beyond midnight. */
export function useToday() {
  const [today, setToday] = useState(() => dayOf(Date.now()));
  const lookAtClock = useCallback(() => setToday(dayOf(Date.now())), []);
  // Phones stop their timers while the app is away.
  useForeground(lookAtClock);
  useEffect(() => {
    const timer = setInterval(lookAtClock, MINUTE);
    return () => clearInterval(timer);
  }, [lookAtClock]);
  return today;
}

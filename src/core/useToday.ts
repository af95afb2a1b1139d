import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import { appConfig } from './appConfig';
import { useForeground } from './useForeground';

const MINUTE = 60_000;
const dateNow = () => dayjs().format(appConfig.FORMAT_DATE);

/** Today's date, also for a screen that stays open beyond midnight. */
export function useToday() {
  const [today, setToday] = useState(dateNow);
  const lookAtClock = useCallback(() => setToday(dateNow()), []);
  // Phones stop their timers while the app is away.
  useForeground(lookAtClock);
  useEffect(() => {
    const timer = setInterval(lookAtClock, MINUTE);
    return () => clearInterval(timer);
  }, [lookAtClock]);
  return today;
}

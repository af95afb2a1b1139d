import { useEffect } from 'react';
import { restartApp } from '../../core/ports/restartApp';
import { hasZoneChanged } from '../../core/ports/timeZone';
import { useForeground } from '../../core/useForeground';

const restartIfChanged = () => {
  if (hasZoneChanged()) void restartApp();
};

/** After a flight all times would be those of the old zone, also the ones that people store. */
export function useZoneChange() {
  // Phones may have started the scripts long ago, for a task.
  useEffect(restartIfChanged, []);
  useForeground(restartIfChanged);
}

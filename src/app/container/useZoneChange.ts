import { restartApp } from '../../core/ports/restartApp';
import { hasZoneChanged } from '../../core/ports/timeZone';
import { useForeground } from '../../core/useForeground';

/** After a flight all times would be those of the old zone, also the ones that people store. */
export const useZoneChange = () =>
  useForeground(() => {
    if (hasZoneChanged()) void restartApp();
  });

import { getCalendars } from 'expo-localization';

const current = () => getCalendars()[0]?.timeZone;
const atStart = current();

/** Whether the phone has come into another zone. The engine goes on with the one in which it was started. */
export const hasZoneChanged = () => current() !== atStart;

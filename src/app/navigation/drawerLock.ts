import type { NavigationState, PartialState } from '@react-navigation/native';

type StackState = NavigationState | PartialState<NavigationState>;
interface DrawerEntry {
  name: string;
  state?: StackState;
}

const ALWAYS_LOCKED = ['OutsideNavigator', 'PrivacyNavigator', 'NotificationDetailNavigator'];
// The checkup booking replaces its whole stack at each step, so being at the bottom isn't enough there.
const OPEN_BOOKING_STEPS = ['BookingHealth', 'BookingList'];

/** Whether a swipe may open the drawer over this drawer route. */
export function isDrawerLocked({ name, state }: DrawerEntry): boolean {
  if (ALWAYS_LOCKED.includes(name)) return true;
  const index = state?.index ?? (state ? state.routes.length - 1 : 0);
  const shown = state?.routes[index];
  const params = shown?.params as { drawerLockMode?: string } | undefined;
  if (params?.drawerLockMode === 'locked-closed') return true;
  if (name === 'DemoNavigator') return false;
  if (name === 'BookingHealthNavigator' && shown) return index > 0 || !OPEN_BOOKING_STEPS.includes(shown.name);
  return index > 0;
}

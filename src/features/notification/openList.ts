import { AppGlobal } from '../../core/AppGlobal';
import { navigationService } from '../../navigation/navigationService';
import { findStartScreen } from '../../navigation/target';

/** Leads from a banner's message to the list, or to the start screen of whoever may not open that. */
export function openList() {
  const { navigate, navigateRestStack } = navigationService;
  if (AppGlobal.navigatorIncluded.includes('PushNotificationNavigator')) {
    // A message may still be open there.
    navigateRestStack('PushNotificationNavigator', 'Notification');
  } else navigate(findStartScreen(AppGlobal));
}

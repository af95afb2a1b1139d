import { AppGlobal } from '../../core/AppGlobal';
import { navigationService } from '../../navigation/navigationService';
import { stacks } from '../../navigation/routes';
import { findStartScreen } from '../../navigation/target';

/** Leads from a banner's message to the list, and people who may not open that to where they start. */
export function openList() {
  const isAllowed = AppGlobal.navigatorIncluded.includes('PushNotificationNavigator');
  const section = isAllowed ? 'PushNotificationNavigator' : findStartScreen(AppGlobal);
  if (section === 'NonePage') navigationService.navigate(section);
  // Other screens may still lie on the first one.
  else navigationService.navigateRestStack(section, stacks[section][0]);
}

import { AppGlobal } from '../../core/AppGlobal';
import { navigationService } from '../../navigation/navigationService';

/** Whether somebody is logged in and has left the first setup, which nothing may lead them past. */
export const isPastSetup = () => AppGlobal.isLoggedIn && navigationService.activeDrawer() !== 'PrivacyNavigator';

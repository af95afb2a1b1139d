import { BackButton, MenuHeaderButton } from '../../navigation/headerButtons';
import { getUnreadCount } from '../glucose/glucoseActions';
import { getGlucosePushMessages, getPushMessages } from './notificationActions';

/** What depends on where people come from: the list, the way out of it, and who shows how many are unread. */
export const ORIGINS = {
  menu: {
    ask: getPushMessages,
    LeftButton: MenuHeaderButton,
    askOnLeaving: null,
    flag: { fromNotification: true },
  },
  home: {
    ask: getPushMessages,
    LeftButton: BackButton,
    // Home asks for itself when people come back.
    askOnLeaving: null,
    flag: { isFromHome: true },
  },
  glucose: {
    ask: getGlucosePushMessages,
    LeftButton: BackButton,
    askOnLeaving: getUnreadCount,
    flag: { isFromGlucose: true },
  },
} as const;
export type Origin = (typeof ORIGINS)[keyof typeof ORIGINS];

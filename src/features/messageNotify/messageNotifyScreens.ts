import type { PushMsgNotifyItem } from './reminderItems';

export { MessageNotify } from './screens/MessageNotify';
export { MessageNotifyDetail } from './screens/MessageNotifyDetail';

declare module '../../navigation/params' {
  interface RouteParams {
    MessageNotifyDetail: { headerTitle: string; item: PushMsgNotifyItem; tip: string };
  }
}

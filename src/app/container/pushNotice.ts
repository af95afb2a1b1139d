import type { PushNotice } from '../../core/ports/PushNotice';

/** A push message as the app goes on with it. */
export interface PushMessage {
  pushId: number | string;
  badge: number;
  body: string;
  foreground: boolean;
  userInteraction: boolean;
}

/** Reads what the phone handed over; null for a message that names nothing to open. */
export function readNotice(notice: PushNotice | null | undefined): PushMessage | null {
  console.log('Initial onNotification', notice?.data?.pushId);
  if (!notice?.data) {
    console.log('Notification[doNotification]: No Notification Body');
    return null;
  }
  const { pushId, badge } = notice.data;
  if (!pushId) {
    console.log('Notification[doNotification]: No Notification PushId');
    return null;
  }
  const { foreground, userInteraction } = notice;
  return { pushId, badge: Number(badge) || 0, body: notice.message ?? '', foreground, userInteraction };
}

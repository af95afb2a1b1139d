/** From where people have come to an activity, other than its lists. The screens hand it on to each other. */
export interface Origin {
  fromNotification?: true;
  fromNotificationDetail?: true;
  isFromHome?: true;
  isFromGlucose?: true;
}

const FLAGS = ['fromNotification', 'fromNotificationDetail', 'isFromHome', 'isFromGlucose'] as const;

export function originOf(given: Origin): Origin {
  const flag = FLAGS.find((name) => given[name]);
  return flag ? { [flag]: true } : {};
}

export const hasOrigin = (given: Origin) => FLAGS.some((name) => given[name]);

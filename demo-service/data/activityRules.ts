import { type DemoService, Refusal } from '../service';
import { type Activity, activities } from './activities';
import { contactOf } from './contacts';
import type { Member } from './members';
import { registrations, takesPart } from './registrations';

export function findActivity(service: DemoService, id: string | number) {
  const found = activities(service).find(({ defineId }) => String(defineId) === String(id));
  if (!found) throw new Refusal(404, `There is no activity ${id}`);
  return found;
}

export const isOver = ({ endDate }: Activity) => endDate < Date.now();

/** What an activity is for a member now. */
export function standingOf(service: DemoService, activity: Activity, member: Member) {
  const { of, taken } = registrations(service);
  const spot = String(activity.defineId);
  const now = Date.now();
  const active = of(member).filter(takesPart);
  const own = new Set(active.filter(({ kind }) => kind !== 'dependents').map((row) => row.spot));
  const series = activities(service).filter(({ series: name }) => name !== null && name === activity.series);
  return {
    isOpen: !activity.isCancelled && activity.regStartDate <= now && now <= activity.regEndDate,
    remainNum: Math.max(0, activity.places - taken(spot)),
    isRegistered: own.has(spot),
    isSeriesUsedUp: activity.isOncePerSeries && series.some(({ defineId }) => own.has(String(defineId))),
    /** How many take part through the member. */
    count: active.filter((row) => row.spot === spot).length,
  };
}

/** Why a member can't register so many people, in words for them; null when nothing speaks against it. */
export function refusalOf(service: DemoService, activity: Activity, member: Member, count: number) {
  const { isOpen, remainNum, count: before } = standingOf(service, activity, member);
  const { isCancelled, perLimitNum } = activity;
  if (isCancelled) return '活動已取消';
  if (!isOpen) return '目前不在報名期間內';
  if (remainNum === 0) return '很抱歉，名額已滿';
  if (remainNum < count) return `很抱歉，只剩 ${remainNum} 個名額`;
  if (perLimitNum !== null && before + count > perLimitNum) return `每個帳號最多報名 ${perLimitNum} 人`;
  return null;
}

/** Why somebody can't take part themselves. */
export function ownRefusalOf(service: DemoService, activity: Activity, member: Member) {
  const { isRegistered, isSeriesUsedUp } = standingOf(service, activity, member);
  if (isRegistered) return `${member.accountName}已報名此活動`;
  if (isSeriesUsedUp) return `${member.accountName}已報名過本系列`;
  if (activity.deptCodes && activity.deptCodes !== contactOf(member).deptCode) {
    return `${member.accountName}不符合報名資格`;
  }
  return null;
}

/** How the service answers whoever wants to register somebody. */
export const resultOf = (refusal: string | null) => ({ success: refusal === null, msg: refusal });

import { I18n } from '../../i18n/I18n';
import type { ActivityContent } from '../reservations/activityReservation';
import type { Id } from './activityService';

/** The questionnaire that belongs to a registration of one's own, or to an invitation that is accepted. */
export interface SignUpSurvey {
  signUpFrom: 'self' | 'colleague';
  /** The activity, or the invitation. */
  id: Id;
  dNoteId: Id;
  version: number;
}

type Define = ActivityContent['actDefine'];

/** Whom a person can register for an activity, in the order of the buttons; null while nobody can be. */
export function offerOf(content: ActivityContent) {
  const { availableFlag, selfFlag, restrictionFlag, selfGroupFlag, actDefine } = content;
  if (!availableFlag) return null;
  const isForOneself = actDefine.selfFlag && actDefine.perLimitNum === 1;
  return {
    family: !isForOneself && !actDefine.employeeFlag,
    colleague: !isForOneself,
    self: !selfFlag && !(restrictionFlag && selfGroupFlag),
  };
}

/** Any row of their own counts, even a cancelled one. */
const isSelfSignUp = ({ reservations }: ActivityContent) => reservations.some(({ selfFlag }) => selfFlag);

/** Whether people may bring others: some activities want them to register themselves first. */
export const isSelfFirst = (content: ActivityContent) => !content.actDefine.selfFlag || isSelfSignUp(content);

/** The questionnaire that belongs to a registration, if there is one. */
export const surveyOf = ({ preSurveyId, preSurveyVersion }: Define) =>
  preSurveyId && preSurveyVersion !== null ? { dNoteId: preSurveyId, version: preSurveyVersion } : null;

export const restrictionsOf = ({ perLimitNum, selfFlag, employeeFlag }: Define) =>
  [
    perLimitNum && I18n.t('bookingActivityDetail.perLimit') + perLimitNum,
    selfFlag && I18n.t('bookingActivityDetail.needSelf'),
    employeeFlag && I18n.t('bookingActivityDetail.needEmployee'),
  ]
    .filter(Boolean)
    .join('\n');

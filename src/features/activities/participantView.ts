/*
 * Turns a participant into the texts and choices that a row shows. participantView compares the
 * participant with the person's own name to tell which side of an invitation they are on, and
 * gathers the rest from kindOf, surveysOf and deedsOf. These only read the participant; whether
 * accepting is still possible has to be passed in.
 */
import { I18n } from '../../i18n/I18n';
import type { ActivityParticipant } from '../reservations/activityReservation';

/** What can be done about somebody's part in an activity. */
export type Deed = 'accept' | 'refuse' | 'cancel';

interface Survey {
  label: string;
  isDone: boolean;
  /** Empty where the label only tells. */
  url: string;
}

export interface ParticipantView {
  /** Says before the name who has invited whom. */
  lead: string;
  name: string;
  /** Who it is for the person. */
  kind: string;
  /** An invitation that nobody has answered yet. */
  invitation: 'received' | 'sent' | null;
  status: string;
  surveys: readonly Survey[];
  /**
   * The label stands beside the deed because cancel has two wordings, one for an invitation and
   * one for a registration.
   */
  deeds: readonly { deed: Deed; label: string }[];
}

function surveysOf({ survey }: ActivityParticipant): Survey[] {
  const surveys: Survey[] = [];
  if (survey?.showPreSurvey) {
    const { preSurveyUrl: url, preSurveyEdited: isDone } = survey;
    // Used only without a url. With one, the label names the questionnaire to open instead of
    // telling its state.
    const state = isDone ? 'activityPartner.finishedQuestionnaire1' : 'activityPartner.unFinishedQuestionnaire1';
    surveys.push({ label: I18n.t(url ? 'bookingActivityDetail.testQuestionnaire' : state), isDone, url });
  }
  if (survey?.showSurvey) {
    const { surveyUrl: url, surveyEdited: isDone } = survey;
    const state = isDone ? 'activityPartner.finishedQuestionnaire2' : 'activityPartner.unFinishedQuestionnaire2';
    surveys.push({ label: I18n.t(url ? 'bookingActivityDetail.actQuestionnaire' : state), isDone, url });
  }
  return surveys;
}

/**
 * The order of the pushes is the order of the buttons. An invitation with invitable set gives
 * accept and refuse, but refuse alone when canAccept is false, so people can still decline when no
 * place remains.
 */
function deedsOf({ status, invitable, resvInviteFlag }: ActivityParticipant, canAccept: boolean) {
  const isInvited = status === 'ACTIVITY-INVITE';
  const deeds: ParticipantView['deeds'][number][] = [];
  if (isInvited && invitable && canAccept) {
    deeds.push({ deed: 'accept', label: I18n.t('bookingActivityDetail.accept') });
  }
  if (isInvited && invitable) deeds.push({ deed: 'refuse', label: I18n.t('bookingActivityDetail.refuse') });
  if (isInvited && resvInviteFlag) {
    deeds.push({ deed: 'cancel', label: I18n.t('bookingActivityDetail.cancelInvite') });
  }
  // A waiting registration is given up by the same deed as a sent invitation, so whoever handles
  // cancel has to look at the status to tell them apart.
  if (status === 'ACTIVITY-WAIT') {
    deeds.push({ deed: 'cancel', label: I18n.t('bookingActivityDetail.cancelRegistration') });
  }
  return deeds;
}

/**
 * The order of the checks matters: a colleague's row with selfFlag gets the fixed word even if it
 * has an rDesc. An empty rDesc falls back to a general text.
 */
function kindOf({ rType, rDesc, selfFlag }: ActivityParticipant) {
  if (rType === 'self') return I18n.t('bookingActivityDetail.self');
  if (rType === 'colleague' && selfFlag) return I18n.t('bookingActivityDetail.colleague');
  return rDesc || I18n.t('activityPartner.colleague2');
}

/** What a row says of somebody who takes part or is invited, for the person of that name. */
export function participantView(
  participant: ActivityParticipant,
  ownName: string | undefined,
  canAccept: boolean,
): ParticipantView {
  const { name, rName, rType, status, statusDesc } = participant;
  // With the own name Ann, a colleague row of name Ann and rName Bob shows Bob as the inviter, and
  // its open invitation is 'received'. A colleague row of name Bob shows Bob as the one invited,
  // and its open invitation is 'sent'.
  const isOwn = name === ownName;
  const isColleague = rType === 'colleague';
  return {
    lead: isColleague ? I18n.t(isOwn ? 'bookingActivityDetail.inviter' : 'bookingActivityDetail.inviteTo') : '',
    name: isColleague && isOwn ? rName : name,
    kind: kindOf(participant),
    invitation: status === 'ACTIVITY-INVITE' ? (isOwn ? 'received' : 'sent') : null,
    status: statusDesc,
    surveys: surveysOf(participant),
    deeds: deedsOf(participant, canAccept),
  };
}

/*
 * Picks the participants flagged as the person's own out of an activity's reservations and lists
 * them under one band, or renders nothing if there are none. What a row shows is worked out by
 * participantView, and a pressed deed goes up through onDeed together with the participant it
 * concerns.
 */
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import type { ActivityContent, ActivityParticipant } from '../../reservations/activityReservation';
import { type Deed, participantView } from '../participantView';
import { Band } from './Band';
import { ParticipantRow } from './ParticipantRow';

interface Props {
  /**
   * A remainNum of 0 takes accepting away from the rows; refusing and cancelling don't depend on
   * it.
   */
  content: ActivityContent;
  onDeed: (deed: Deed, participant: ActivityParticipant) => void;
}

/** How far the person's own registration is, and who has invited them. */
export function OwnRows({ content: { reservations, remainNum }, onDeed }: Props) {
  const own = reservations.filter(({ selfFlag }) => selfFlag);
  // The last own row alone decides whether the band mentions the questionnaire.
  const last = own.at(-1);
  if (!last) return null;
  const hasSurvey = last.survey?.showPreSurvey || last.survey?.showSurvey;
  return (
    <>
      <Band
        text={I18n.t('bookingActivityDetail.registered')}
        more={hasSurvey && I18n.t('bookingActivityDetail.questionnaire')}
      />
      {own.map((participant, index) => (
        <ParticipantRow
          key={participant.id}
          isFirst={index === 0}
          view={participantView(participant, AppGlobal.user.name, remainNum !== 0)}
          onDeed={(deed) => onDeed(deed, participant)}
        />
      ))}
    </>
  );
}

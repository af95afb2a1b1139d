import { I18n } from '../../../i18n/I18n';

export interface Participant {
  /** "self", "colleague", or who it is in the family. */
  who: string;
  /** How far the reservation is, in words. */
  state: string;
}

/** A line for each who takes part, the person's own first. An invitation by a colleague takes its place. */
export function participantLines(participants: readonly Participant[]): string[] {
  const isOwn = ({ who }: Participant) => who === 'self' || who === 'colleague';
  const own = participants.findLast(isOwn);
  return [...(own ? [own] : []), ...participants.filter((each) => !isOwn(each))].map(({ who, state }) => {
    const name = who === 'self' || who === 'colleague' ? I18n.t(`common.${who}`) : who;
    return `${name} - ${state}`;
  });
}

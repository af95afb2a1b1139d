import { FullPage } from '../../../components/page/FullPage';
import { I18n } from '../../../i18n/I18n';
import { ReservationPage } from '../../reservations/shared/ReservationRows';
import { bookContent } from '../bookContent';
import type { BookCalendarItem } from '../calendarItems';

interface Props {
  /** The reservation to show, if any. */
  content: BookCalendarItem | null;
  doClose: () => void;
}

export const BookContentModal = ({ content, doClose }: Props) => (
  <FullPage isVisible={content !== null} title={I18n.t('bookingContent.title')} onClose={doClose}>
    {content && <ReservationPage {...bookContent(content)} />}
  </FullPage>
);

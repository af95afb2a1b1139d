/*
 * Shows a reservation as a dated row of fixed body height, with signs in its head for the QR code
 * and the questionnaires. Title, place, times and status come from the reservation; content serves
 * only to find the person's own participations, which get a SurveySign each. SurveySign opens a
 * single questionnaire directly and offers a choice between two. The row is memoized, so a parent
 * that renders again with the same two objects doesn't redraw it.
 */
import { memo } from 'react';
import { Image } from 'react-native';
import { SelectPicker } from '../../../components/pickers/SelectPicker';
import { sharedStyles } from '../../../components/sharedStyles';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { ActivityContent, ActivityReservation } from '../../reservations/activityReservation';
import { HeadSign, signArea } from '../../reservations/shared/DateHead';
import { DatedRow, datedRowHeight, StatusLine } from '../../reservations/shared/DatedRow';
import { dotOf, timeSpan } from '../reservationTimes';

/** Browsers would join common blanks. */
const NO_PLACE = '-\u00A0\u00A0-';
/**
 * Goes both into the exported ROW_HEIGHT and into the row's bodyHeight, so the height that others
 * reckon with and the drawn one change together.
 */
const BODY_HEIGHT = 120;
export const ROW_HEIGHT = datedRowHeight(BODY_HEIGHT);

interface Props {
  reservation: ActivityReservation;
  /** What the activity says of itself; null when it said nothing. */
  content: ActivityContent | null | undefined;
}

/** An activity in which the person takes part. */
export const ReservationRow = memo(function ReservationRow({ reservation, content }: Props) {
  const { navigate } = useAppNavigation();
  const { defineId, name, place, startDateString, statusDesc } = reservation;
  // Both screens are opened by defineId, not by an id of the participation.
  const goToQRCode = () => navigate('ActivityQRCode', { activityId: defineId });
  const goToDetail = () => navigate('BookingActivityDetail', { model: { id: defineId, fromBookingActivity: true } });
  // Without content the list is empty, and the row shows the QR sign alone.
  const own = content?.reservations.filter(({ selfFlag }) => selfFlag) ?? [];
  return (
    <DatedRow
      date={startDateString}
      signs={
        <>
          <HeadSign
            name={`${I18n.t('menu.label.QRCode')} ${name}`}
            icon={images.btn_content_qrcode}
            onPress={goToQRCode}
          />
          {own.map(({ id, survey }) => (
            <SurveySign key={id} name={name} urls={[survey?.preSurveyUrl, survey?.surveyUrl]} />
          ))}
        </>
      }
      title={name}
      lines={[place || NO_PLACE, timeSpan(reservation)]}
      status={<StatusLine text={statusDesc} dot={dotOf(reservation)} color={color.inkSoft} />}
      bodyHeight={BODY_HEIGHT}
      onPress={goToDetail}
    />
  );
});

interface SurveyProps {
  name: string;
  /** Of the questionnaires before and after the activity. */
  urls: readonly [string | undefined, string | undefined];
}

/** Leads to the questionnaires that there are; of two people choose one. */
function SurveySign({ name, urls }: SurveyProps) {
  const { navigate } = useAppNavigation();
  const open = (questionURL: string) => navigate('ActivityFeedback', { model: { questionURL } });
  // A missing url becomes an empty string, and the filter then drops its option. The order stays:
  // with both, the one before the activity comes first; with surveyUrl alone, the option with key
  // 1 moves up and becomes first.
  const options = [
    { key: 0, label: I18n.t('bookingActivity.testQuestionnaire'), url: urls[0] ?? '' },
    { key: 1, label: I18n.t('bookingActivity.actQuestionnaire'), url: urls[1] ?? '' },
  ].filter(({ url }) => url !== '');
  const [first, second] = options;
  if (!first) return null;
  // A choice of one would cost a needless press, so the sign itself opens the questionnaire.
  if (!second) {
    return <HeadSign name={`${first.label} ${name}`} icon={images.btn_content_edit} onPress={() => open(first.url)} />;
  }
  // Both urls are there from here on. The picker hands back the chosen option, which carries its
  // url with it.
  return (
    <SelectPicker
      data={options}
      name={`${I18n.t('bookingActivityDetail.questionnaire')} ${name}`}
      style={signArea}
      onChange={({ url }) => open(url)}
    >
      <Image source={images.btn_content_edit} style={sharedStyles.iconArror} />
    </SelectPicker>
  );
}

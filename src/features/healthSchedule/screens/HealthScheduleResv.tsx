import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { type DataOf, useLoaded } from '../../../components/page/useLoaded';
import type { RequestEpic, RequestOf } from '../../../core/store/requestEpic';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { ReservationPage, type ReservationRow } from '../../reservations/shared/ReservationRows';
import { activityContentRows, checkupRows, serviceRows } from '../bookingRows';
import { getActivityAction, getHealthAction, getServiceAction } from '../healthScheduleActions';
import type { getActivityEpic, getHealthEpic, getServiceEpic } from '../healthScheduleEpics';
import { useCloseButton } from '../useCloseButton';

interface Props<Sender> {
  question: RequestOf<Sender>;
  rowsOf: (data: DataOf<Sender>) => readonly ReservationRow[];
  picture: ImageSourcePropType;
}

function Booked<Sender extends RequestEpic<never, unknown>>({ question, rowsOf, picture }: Props<Sender>) {
  const { data, isLoading, hasFailed, reload } = useLoaded<Sender>(question);
  return (
    <ScreenPage isLoading={isLoading}>
      {data !== undefined && <ReservationPage picture={picture} rows={rowsOf(data)} />}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}

/** An activity, a visit or a checkup that was booked. */
export function HealthScheduleResv() {
  const { id, dataType } = useRoute<RouteProp<ScreenParamList, 'HealthScheduleResv'>>().params.model;
  useCloseButton();
  switch (dataType) {
    case 'bookingActivity':
      return (
        <Booked<typeof getActivityEpic>
          question={getActivityAction(id)}
          rowsOf={activityContentRows}
          picture={images.bg_image_activity}
        />
      );
    case 'bookingService':
      return (
        <Booked<typeof getServiceEpic>
          question={getServiceAction(id)}
          rowsOf={serviceRows}
          picture={images.bg_image_service}
        />
      );
    default:
      return (
        <Booked<typeof getHealthEpic>
          question={getHealthAction(id)}
          rowsOf={checkupRows}
          picture={images.bg_image_healthcheck}
        />
      );
  }
}

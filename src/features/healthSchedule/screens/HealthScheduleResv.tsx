import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { ReservationPage, type ReservationRow } from '../../reservations/shared/ReservationRows';
import { activityContentRows, checkupRows, serviceRows } from '../bookingRows';
import { getActivityAction, getHealthAction, getServiceAction } from '../healthScheduleActions';
import type { getActivityEpic, getHealthEpic, getServiceEpic } from '../healthScheduleEpics';
import { useCloseButton } from '../useCloseButton';

type Sender = typeof getActivityEpic | typeof getServiceEpic | typeof getHealthEpic;

const LOOKS = {
  bookingActivity: { ask: getActivityAction, picture: images.bg_image_activity },
  bookingService: { ask: getServiceAction, picture: images.bg_image_service },
  bookingHealth: { ask: getHealthAction, picture: images.bg_image_healthcheck },
};
const lookOf = (dataType: string) =>
  dataType === 'bookingActivity' || dataType === 'bookingService' ? LOOKS[dataType] : LOOKS.bookingHealth;

/** An activity, a visit or a checkup that was booked. */
export function HealthScheduleResv() {
  const { id, dataType } = useRoute<RouteProp<ScreenParamList, 'HealthScheduleResv'>>().params.model;
  const { ask, picture } = lookOf(dataType);
  const [rows, setRows] = useState<readonly ReservationRow[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  useCloseButton();

  const request = useRequest<Sender>((answer) => {
    switch (answer.type) {
      case 'SCHEDULE_GET_ACTIVITY_SUCCESS':
        return setRows(activityContentRows(answer.payload));
      case 'SCHEDULE_GET_SERVICE_SUCCESS':
        return setRows(serviceRows(answer.payload));
      case 'SCHEDULE_GET_HEALTH_SUCCESS':
        return setRows(checkupRows(answer.payload));
      default:
        setFailed(true);
        if (isFailure(answer) && !answer.isTimeout) showAlert({ content: I18n.t('common.error_getData') });
    }
  });
  useEffect(() => request(ask(id)), [request, ask, id]);

  return (
    <ScreenPage isLoading={!rows && !hasFailed}>
      {rows && <ReservationPage picture={picture} rows={rows} />}
      {hasFailed && <EmptyState hasFailed text="" />}
    </ScreenPage>
  );
}

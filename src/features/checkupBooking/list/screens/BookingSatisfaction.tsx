import { type RouteProp, useRoute } from '@react-navigation/native';
import { I18n } from '../../../../i18n/I18n';
import type { ScreenParamList } from '../../../../navigation/params';
import { SurveyAddress } from '../../../surveyPage/shared/SurveyAddress';

/** What the hospital wants to know after a checkup. */
export function BookingSatisfaction() {
  const { questionURL } = useRoute<RouteProp<ScreenParamList, 'BookingSatisfaction'>>().params.model;
  return <SurveyAddress uri={questionURL} title={I18n.t('bookingList.satisfaction.title')} />;
}

import { type RouteProp, useRoute } from '@react-navigation/native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { WebPage } from '../../../components/web/WebPage';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';

/** What the hospital wants to know after a checkup, on a page of its own. */
export function BookingSatisfaction() {
  const { questionURL } = useRoute<RouteProp<ScreenParamList, 'BookingSatisfaction'>>().params.model;
  return (
    <ScreenPage>
      <WebPage
        uri={questionURL}
        title={I18n.t('bookingList.satisfaction.title')}
        onError={() => {
          console.warn('render WebView Error!!');
          showAlert({ title: I18n.t('bookingSurvey.error.fetchSurvey') });
        }}
      />
    </ScreenPage>
  );
}

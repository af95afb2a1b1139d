import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { WebPage } from '../../../components/web/WebPage';
import { I18n } from '../../../i18n/I18n';

/** A questionnaire that does all by itself, on a page of its own. */
export const SurveyAddress = ({ uri, title }: { uri: string; title: string }) => (
  <ScreenPage>
    <WebPage
      uri={uri}
      title={title}
      onError={() => {
        console.warn('render WebView Error!!');
        showAlert({ title: I18n.t('bookingSurvey.error.fetchSurvey') });
      }}
    />
  </ScreenPage>
);

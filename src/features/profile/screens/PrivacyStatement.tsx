import { Image, StyleSheet } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { getPrivacyStatement } from '../../login/authActions';
import { showLanguageBlock } from '../../login/policyPage';
import type { getPrivacyStatementEpic } from '../../login/postLoginEpics';

const SCRIPT = `{
  const look = document.createElement('style');
  look.textContent = 'body{margin:0 16px}li,p{color:#000!important}.warning{background:transparent!important;font-weight:bold}' +
    'h1{color:#000;font-size:20px;line-height:24px}h2{color:#000;font-size:17px;font-weight:bold}' +
    'ul>li{font-size:17px;margin-left:3px;line-height:27px}#policyContainer{font-size:17px}' +
    '.allowNotify{display:none!important}';
  document.head.appendChild(look);
}
${showLanguageBlock(I18n.locale)}`;

/** The terms of service and the privacy policy, in the app's language. */
export function PrivacyStatement() {
  const policyUrl = useAppSelector(({ auth }) => auth.policyUrl);
  const { isLoading, hasFailed, reload } = useLoaded<typeof getPrivacyStatementEpic>(
    policyUrl ? null : getPrivacyStatement(),
  );
  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      <Image source={images.bg_image_privacy} resizeMode="stretch" style={styles.picture} />
      {hasFailed && <FailedLoad onRetry={reload} />}
      {policyUrl !== '' && <WebPage uri={policyUrl} title={I18n.t('introAndSetting.privacyRule')} script={SCRIPT} />}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white }, picture: { width: '100%', height: 161 } });

import { StyleSheet } from 'react-native';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { showLanguageBlock } from '../../login/policyPage';

const SCRIPT = showLanguageBlock(I18n.locale);

/** The terms of signing in with the phone's sensor, as the service words them. */
export function BiometricsNotice() {
  return (
    <ScreenPage style={styles.page}>
      <WebPage
        uri={`${AppGlobal.url}assets/login/dialog/biometricsNotice.html`}
        title={I18n.t('biometrics.notice')}
        script={SCRIPT}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white } });

import { Image, StyleSheet, View } from 'react-native';
import { Form } from '../../../components/form/Form';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { CellButton } from '../../../components/touch/CellButton';
import { appConfig } from '../../../core/appConfig';
import { PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';

/** Which version of the app this is, and what it runs on. */
export function AboutTOLVY() {
  const { navigate } = useAppNavigation();
  const device = I18n.t(PHONE_OS === 'ios' ? 'introAndSetting.deviceIos' : 'introAndSetting.deviceAndroid');
  return (
    <ScreenPage>
      <Form
        top={
          <View style={styles.head}>
            <Image source={images.ic_app} style={styles.icon} />
          </View>
        }
        rows={[
          { kind: 'value', label: I18n.t('introAndSetting.appVersion'), value: appConfig.version },
          { kind: 'value', label: I18n.t('introAndSetting.editDate'), value: appConfig.modifiedTime },
          { kind: 'value', label: I18n.t('introAndSetting.deviceSupport'), value: device },
          {
            kind: 'value',
            label: I18n.t('introAndSetting.otherDesc'),
            value: I18n.t('introAndSetting.otherDescContent'),
          },
        ]}
      >
        <View style={styles.link}>
          <CellButton
            isTop
            isBottom
            name={I18n.t('introAndSetting.privacyRule')}
            onPress={() => navigate('PrivacyStatement')}
          />
        </View>
      </Form>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  head: { height: 136, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 72, height: 72, borderRadius: 16 },
  link: { marginTop: 32 },
});

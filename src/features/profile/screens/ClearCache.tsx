import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useSuccess } from '../../../components/banners/useSuccess';
import { showAlert } from '../../../components/dialogs/showAlert';
import { SettingRow } from '../../../components/fields/SettingRow';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { TickBox } from '../../../components/touch/TickBox';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { deleteAndCreateDicomFolder } from '../../dicom/dicomActions';
import type { deleteFolderEpic } from '../../dicom/dicomEpics';

/** Removes the medical images that lie on this device. */
export function ClearCache() {
  const isLoading = useAppSelector(({ dicom }) => dicom.isLoadingDelete);
  const [isChecked, setChecked] = useState(false);
  const success = useSuccess(`${I18n.t('introAndSetting.clearCache.infoMsg')}!`, 1000);
  const clear = useRequest<typeof deleteFolderEpic>((answer) => {
    if (isFailure(answer)) showAlert({ content: I18n.t('common.error_delete') });
    else success.show();
  });
  const isDisabled = !isChecked || isLoading || success.isShown;
  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView contentContainerStyle={styles.content}>
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel={I18n.t('introAndSetting.clearCache.cacheFile')}
          aria-checked={isChecked}
          activeOpacity={0.6}
          onPress={() => setChecked(!isChecked)}
        >
          <SettingRow isTop isBottom name={I18n.t('introAndSetting.clearCache.cacheFile')}>
            <TickBox isOnWhite isChecked={isChecked} />
          </SettingRow>
        </TouchableOpacity>
        <Text style={styles.note}>{I18n.t('introAndSetting.clearCache.desc')}</Text>
      </ScrollView>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isDisabled}
        activeOpacity={0.6}
        onPress={() => clear(deleteAndCreateDicomFolder())}
        style={styles.button}
      >
        <Text style={[styles.buttonText, isDisabled && styles.disabled]}>
          {I18n.t('introAndSetting.clearCache.immediately')}
        </Text>
      </TouchableOpacity>
      {success.toast}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  note: { ...text.caption, marginTop: 8, marginHorizontal: 16, color: color.inkMuted },
  button: {
    minHeight: size.button,
    margin: 16,
    marginBottom: 16 + FOOTER_EMPTY,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  buttonText: { ...text.sub, fontWeight: 'bold', color: color.redText },
  disabled: { color: color.off },
});

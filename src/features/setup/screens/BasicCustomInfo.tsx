import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { checkGovId } from '../../../components/fields/validators';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { RefusedSave } from '../../profile/personalDataService';
import { calendarDate } from '../calendarDate';
import { updatePersonalCustom } from '../initSetupActions';
import { SetupPage } from '../components/SetupPage';
import { RowDate, RowInput, SettingRow } from '../../../components/fields/SettingRow';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** The service's code for a national ID that another account has. */
const TAKEN = '3001';

const describeFailure = (error: unknown) => {
  if (error instanceof RefusedSave && error.code === TAKEN) return I18n.t('initSetup.invalidGovId.duplicate');
  return (error instanceof RefusedSave && error.message) || I18n.t('common.error_save');
};

/** Asks those who may set them for national ID and birthday. */
export function BasicCustomInfo() {
  const { navigate } = useAppNavigation();
  const setup = useAppSelector((state) => state.initSetup);
  const [govId, setGovId] = useState(setup.govId);
  const [birthday, setBirthday] = useState(calendarDate(setup.birthday, AppGlobal.formatDate));

  const save = useRequest<typeof setupEpics.updatePersonalCustomEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) navigate('BodyMeasurement', { fromInit: 'Y' });
    else tellFailure(answer, describeFailure(answer.payload), hasLeft);
  });
  const toNextStep = () => {
    if (!birthday || !govId) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!checkGovId(govId)) return showAlert({ content: I18n.t('initSetup.invalidGovId.format') });
    save(
      updatePersonalCustom({
        birthday: calendarDate(birthday, 'YYYY-MM-DD'),
        govId,
        accountUid: String(AppGlobal.uid),
        updateType: 'BodyMeasurement',
      }),
    );
  };

  return (
    <SetupPage
      step="BasicCustomInfo"
      picture={images.bg_image_initialsetting_6}
      isLoading={setup.isLoadingBasicCustom}
      onNext={toNextStep}
    >
      <SettingRow name={I18n.t('initSetup.govId')}>
        <RowInput accessibilityLabel={I18n.t('initSetup.govId')} value={govId} onChangeText={setGovId} />
      </SettingRow>
      <SettingRow name={I18n.t('initSetup.birthday')} isBottom>
        <RowDate
          isBirthday
          mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
          format={AppGlobal.formatDate}
          placeholder={AppGlobal.formatDate}
          maxDate={dayjs().format(AppGlobal.formatDate)}
          date={birthday}
          name={I18n.t('initSetup.birthday')}
          onDateChange={setBirthday}
        />
      </SettingRow>
      <Text style={styles.note}>{I18n.t('initSetup.basicCustomInfoDesc')}</Text>
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  note: { ...text.sub, color: color.inkSoft, padding: 16 },
});

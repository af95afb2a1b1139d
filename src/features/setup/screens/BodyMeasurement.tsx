import { useEffect, useState } from 'react';
import { calHeight, parseHeight } from '../../../components/fields/heightUtils';
import { showAlert } from '../../../components/dialogs/showAlert';
import { WheelSheet } from '../../../components/pickers/WheelSheet';
import { AppGlobal } from '../../../core/AppGlobal';
import { FEET, INCHES } from '../../../core/heightUnits';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getPersonalInfo } from '../../profile/profileActions';
import { updatePersonalData } from '../initSetupActions';
import { SetupPage } from '../components/SetupPage';
import { DigitInput, RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { useIsForward } from '../useIsForward';
import type { getProfileDataEpic } from '../../profile/profileEpics';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** Asks for height and weight. */
export function BodyMeasurement() {
  const { navigate } = useAppNavigation();
  const setup = useAppSelector((state) => state.initSetup);
  const [height, setHeight] = useState<string | number>(String(setup.height));
  const [weight, setWeight] = useState(String(setup.weight));
  const [isPicking, setPicking] = useState(false);
  const { isUSCU } = AppGlobal;
  const parts = parseHeight(Number(height) || 0);

  const load = useRequest<typeof getProfileDataEpic>((answer) => {
    if (isFailure(answer)) return;
    setHeight(String(answer.payload.height));
    setWeight(String(answer.payload.weight));
  });
  const isForward = useIsForward();
  useEffect(() => {
    if (!isForward) load(getPersonalInfo());
  }, [isForward, load]);

  // The next step is already open when the answer comes; what was not saved goes along with the next save.
  const save = useRequest<typeof setupEpics.updatePersonalDetailEpic>((answer) => {
    if (isFailure(answer)) return showAlert({ content: I18n.t('common.error_save') });
    const { user, weight: saved } = answer.payload;
    if (!user) return;
    setHeight(String(user.height));
    setWeight(String(saved));
  });
  const toNextStep = () => {
    if (!height || !weight) return showAlert({ content: I18n.t('initSetup.requiredField') });
    save(
      updatePersonalData({
        height,
        weight,
        accountUid: String(AppGlobal.uid),
        editWeight: weight,
        updateType: 'StandardValue',
        ...(isUSCU && { sHeight: parts.sHeight }),
      }),
    );
    navigate('StandardValue', { fromInit: 'Y' });
  };

  return (
    <SetupPage
      step="BodyMeasurement"
      picture={images.bg_image_initialsetting_3}
      isLoading={setup.isLoading}
      onNext={toNextStep}
    >
      {isUSCU ? (
        <SettingRow name={I18n.t('initSetup.height') + I18n.t('initSetup.inch')}>
          <RowChoice name={I18n.t('initSetup.height')} value={parts.sHeight} onPress={() => setPicking(true)} />
        </SettingRow>
      ) : (
        <SettingRow name={I18n.t('initSetup.height')} unit={I18n.t('initSetup.cm')}>
          <DigitInput
            accessibilityLabel={I18n.t('initSetup.height')}
            maxLength={7}
            value={String(height)}
            onChangeText={setHeight}
          />
        </SettingRow>
      )}
      <SettingRow name={I18n.t('initSetup.weight')} unit={I18n.t(isUSCU ? 'initSetup.lb' : 'initSetup.kg')} isBottom>
        <DigitInput
          accessibilityLabel={I18n.t('initSetup.weight')}
          maxLength={7}
          value={weight}
          onChangeText={setWeight}
        />
      </SettingRow>
      <WheelSheet
        isVisible={isPicking}
        title={I18n.t('initSetup.height')}
        wheels={[
          { name: 'ft', items: FEET.map(String), selected: parts.feet },
          { name: 'in', items: INCHES.map(String), selected: parts.inches },
        ]}
        onCancel={() => setPicking(false)}
        onConfirm={([feet = 0, inches = 0]) => {
          setPicking(false);
          setHeight(feet || inches ? calHeight(feet, inches) : '');
        }}
      />
    </SetupPage>
  );
}

import { useEffect, useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { WheelSheet } from '../../../components/pickers/WheelSheet';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { getPersonalDefinedData, updatePersonalDefinedData } from '../initSetupActions';
import { readNorms } from '../../profile/norms';
import { SetupPage } from '../components/SetupPage';
import { DigitInput, RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { useIsForward } from '../useIsForward';
import type * as setupEpics from '../initSetupEpics';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const HOURS = Array.from({ length: 24 }, (_, hour) => twoDigits(hour));
const MINUTES = [0, 15, 30, 45].map(twoDigits);

/** Asks for the goals of a day. With its save the setup is done, and the start screen opens. */
export function DailyAchieve() {
  const dispatch = useAppDispatch();
  const { isLoading, standardData, typedNorms } = useAppSelector((state) => state.initSetup);
  const [typedSteps, setTypedSteps] = useState<string | null>(null);
  const [pickedTime, setPickedTime] = useState<string | null>(null);
  const [isPicking, setPicking] = useState(false);

  // The record comes with the answer to the step before, or is fetched; what people enter wins over it.
  const dailySteps = typedSteps ?? String(standardData?.exercise ?? '');
  const sleepTime = pickedTime ?? /^\d+:\d+/.exec(standardData?.sleep ?? '')?.[0] ?? '';
  const [hour = '', minute = ''] = sleepTime.split(':');

  const isForward = useIsForward();
  useEffect(() => {
    if (!isForward) dispatch(getPersonalDefinedData());
  }, [isForward, dispatch]);

  const save = useRequest<typeof setupEpics.updatePersonalDefineEpic>((answer) => {
    if (isFailure(answer)) showAlert({ content: I18n.t('common.error_save') });
  });
  const toNextStep = () => {
    if (!dailySteps || !sleepTime) return showAlert({ content: I18n.t('initSetup.requiredField') });
    save(
      updatePersonalDefinedData({
        accountUid: String(AppGlobal.uid),
        updateType: 'Finish',
        dailyStep: dailySteps,
        sleepTime,
        exerciseDefName: standardData?.exerciseDefName ?? '',
        sleepDefName: standardData?.sleepDefName ?? '',
        ...readNorms(standardData, typedNorms, { ...AppGlobal.userStandard }),
      }),
    );
  };

  return (
    <SetupPage step="DailyAchieve" picture={images.bg_image_initialsetting_5} isLoading={isLoading} onNext={toNextStep}>
      <SettingRow name={I18n.t('initSetup.dailySteps')} unit={I18n.t('initSetup.step')}>
        <DigitInput
          accessibilityLabel={I18n.t('initSetup.dailySteps')}
          maxLength={9}
          value={dailySteps}
          onChangeText={setTypedSteps}
        />
      </SettingRow>
      <SettingRow name={I18n.t('initSetup.bedTime')} isBottom>
        <RowChoice name={I18n.t('initSetup.bedTime')} value={sleepTime} onPress={() => setPicking(true)} />
      </SettingRow>
      <WheelSheet
        isVisible={isPicking}
        title={I18n.t('initSetup.bedTime')}
        wheels={[
          { name: 'HH', items: HOURS, selected: Math.max(0, HOURS.indexOf(hour)) },
          { name: 'mm', items: MINUTES, selected: Math.max(0, MINUTES.indexOf(minute)) },
        ]}
        onCancel={() => setPicking(false)}
        onConfirm={([atHour = 0, atMinute = 0]) => {
          setPicking(false);
          setPickedTime(`${HOURS[atHour]}:${MINUTES[atMinute]}`);
        }}
      />
    </SetupPage>
  );
}

import { useEffect, useState } from 'react';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { getPersonalDefinedData, updatePersonalDefinedData } from '../initSetupActions';
import { readNorms } from '../../profile/norms';
import { BedTimeRow, bedTimeOf, StepsRow } from '../../profile/shared/goalRows';
import { SetupPage } from '../components/SetupPage';
import { useIsForward } from '../useIsForward';
import type * as setupEpics from '../initSetupEpics';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';

/** Asks for the goals of a day. With its save the setup is done, and the start screen opens. */
export function DailyAchieve() {
  const dispatch = useAppDispatch();
  const { isLoading, standardData, typedNorms } = useAppSelector((state) => state.initSetup);
  const [typedSteps, setTypedSteps] = useState<string | null>(null);
  const [pickedTime, setPickedTime] = useState<string | null>(null);

  // The record comes with the answer to the step before, or is fetched; what people enter wins over it.
  const dailySteps = typedSteps ?? String(standardData?.exercise ?? '');
  const sleepTime = pickedTime ?? bedTimeOf(standardData?.sleep);

  const isForward = useIsForward();
  useEffect(() => {
    if (!isForward) dispatch(getPersonalDefinedData());
  }, [isForward, dispatch]);

  const save = useRequest<typeof setupEpics.updatePersonalDefineEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tellFailure(answer, I18n.t('common.error_save'), hasLeft);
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
        ...readNorms(typedNorms, standardData, { ...AppGlobal.userStandard }),
      }),
    );
  };

  return (
    <SetupPage step="DailyAchieve" picture={images.bg_image_initialsetting_5} isLoading={isLoading} onNext={toNextStep}>
      <StepsRow dailySteps={dailySteps} maxLength={9} onChange={setTypedSteps} />
      <BedTimeRow bedTime={sleepTime} onChange={setPickedTime} />
    </SetupPage>
  );
}

import { useEffect, useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useQuestion, useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { StandardData } from '../../profile/personalDataService';
import { getPersonalDefinedData, updatePersonalDefinedData } from '../initSetupActions';
import { areInOrder, normNames, type Norms, NORMS, readNorms } from '../../profile/norms';
import { DIASTOLIC, HEART_RATE, NormRows, SYSTOLIC } from '../../profile/shared/NormRows';
import { SetupPage } from '../components/SetupPage';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

const RANGES = [SYSTOLIC, DIASTOLIC, HEART_RATE];

/** Asks for the personal norms: a lower and an upper bound each. */
export function StandardValue() {
  const { navigate } = useAppNavigation();
  const isLoading = useAppSelector((state) => state.initSetup.isLoading);
  const [data, setData] = useState<StandardData | null>(null);
  // Wins over the record, which may still be on its way.
  const [typed, setTyped] = useState<Partial<Norms>>({});
  const norms: Norms = { ...readNorms(data), ...typed };

  const load = useQuestion<typeof setupEpics.getPersonalDefinedDataEpic>((answer) => {
    if (!isFailure(answer)) setData(answer.payload);
  });
  useEffect(() => load(getPersonalDefinedData()), [load]);

  const save = useRequest<typeof setupEpics.updatePersonalDefineEpic>((answer) => {
    if (isFailure(answer)) showAlert({ content: I18n.t('common.error_save') });
  });
  const toNextStep = () => {
    if (NORMS.some((name) => !norms[name])) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!areInOrder(norms)) return showAlert({ content: I18n.t('introAndSetting.missEntered') });
    save(
      updatePersonalDefinedData({
        ...norms,
        accountUid: String(AppGlobal.uid),
        updateType: 'DailyAchieve',
        dailyStep: data?.exercise ?? '',
        sleepTime: data?.sleep ?? '',
        ...normNames(data),
      }),
    );
    navigate('DailyAchieve', { fromInit: 'Y' });
  };

  return (
    <SetupPage
      step="StandardValue"
      picture={images.bg_image_initialsetting_4}
      isLoading={isLoading}
      onNext={toNextStep}
    >
      <NormRows
        ranges={RANGES}
        norms={norms}
        maxLength={6}
        onChange={(name, value) => setTyped({ ...typed, [name]: value })}
      />
    </SetupPage>
  );
}

import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { HeightRow, shownHeight, WeightRow } from '../../profile/shared/bodyRows';
import { updatePersonalData } from '../initSetupActions';
import { SetupPage } from '../components/SetupPage';
import { useProfile } from '../useProfile';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** Asks for height and weight. */
export function BodyMeasurement() {
  const { navigate } = useAppNavigation();
  const setup = useAppSelector((state) => state.initSetup);
  const [height, setHeight] = useState<string | number>(String(setup.height));
  const [weight, setWeight] = useState(String(setup.weight));

  useProfile((person) => {
    setHeight(String(person.height));
    setWeight(String(person.weight));
  });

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
        ...(AppGlobal.isUSCU && { sHeight: shownHeight(height) }),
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
      <HeightRow height={height} maxLength={7} onChange={setHeight} />
      <WeightRow weight={weight} maxLength={7} onChange={setWeight} />
    </SetupPage>
  );
}

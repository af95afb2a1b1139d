import { useState } from 'react';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { validateEmail } from '../../../components/fields/validators';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { PersonalReply } from '../../profile/personalDataService';
import { updatePersonalData } from '../initSetupActions';
import { SetupPage } from '../components/SetupPage';
import { RowInput, SettingRow } from '../../../components/fields/SettingRow';
import { stepAfter } from '../setupSteps';
import { useProfile } from '../useProfile';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** Asks for the e-mail address and the mobile number. */
export function BasicInfo() {
  const { navigate } = useAppNavigation();
  const { isLoading, isPersonalModify, personalInfo, weight: knownWeight } = useAppSelector((state) => state.initSetup);
  const user = (personalInfo as PersonalReply | null)?.user;
  const [email, setEmail] = useState(String(user?.emailOffice ?? ''));
  const [mobile, setMobile] = useState(String(user?.mobile ?? ''));
  const [weight, setWeight] = useState(knownWeight);
  useProfile((person) => {
    setEmail(person.emailOffice);
    setMobile(person.mobile);
    setWeight(person.weight);
  });

  const nextStep = stepAfter('BasicInfo', isPersonalModify);
  const save = useRequest<typeof setupEpics.updatePersonalDetailEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) navigate(nextStep, { fromInit: 'Y' });
    else tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const toNextStep = () => {
    if (!email || !mobile) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!validateEmail(email)) return showAlert({ content: I18n.t('initSetup.invalidEmail') });
    save(updatePersonalData({ email, mobile, accountUid: String(AppGlobal.uid), weight, updateType: nextStep }));
  };

  return (
    <SetupPage step="BasicInfo" picture={images.bg_image_initialsetting_2} isLoading={isLoading} onNext={toNextStep}>
      <SettingRow name={I18n.t('initSetup.email')}>
        <RowInput
          accessibilityLabel={I18n.t('initSetup.email')}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="done"
          value={email}
          onChangeText={setEmail}
        />
      </SettingRow>
      <SettingRow name={I18n.t('initSetup.phoneNo')} isBottom>
        <RowInput
          accessibilityLabel={I18n.t('initSetup.phoneNo')}
          keyboardType="phone-pad"
          autoComplete="tel"
          returnKeyType="done"
          value={mobile}
          onChangeText={setMobile}
        />
      </SettingRow>
    </SetupPage>
  );
}

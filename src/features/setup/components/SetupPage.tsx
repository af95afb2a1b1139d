import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useSystemBack } from '../../../core/ports/systemBack';
import { showNetInfo } from '../../../core/store/netInfoActions';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { InitSettingStepBar } from './InitSettingStepBar';
import { stepBefore, type SetupStep } from '../setupSteps';
import { useIsForward } from '../useIsForward';
import { hasNoNetwork, useAppDispatch, useAppSelector } from '../../../core/store/hooks';

const SHARED = [
  'GET_PERSONPROFILE_PERSONALINFO_REQUEST',
  'GET_PERSONAL_DEFINED_DATA_REQUEST',
  'UPDATE_PERSONAL_DETAIL_REQUEST',
  'UPDATE_PERSONAL_DEFINE_REQUEST',
] as const;

interface Props {
  step: SetupStep;
  picture: ImageSourcePropType;
  isLoading: boolean;
  /** Runs only while there is a connection. */
  onNext: () => void;
  children: ReactNode;
}

/** What the steps of the setup share: the picture, the way back and on, and the dots. */
export function SetupPage({ step, picture, isLoading: isSaving, onNext, children }: Props) {
  const dispatch = useAppDispatch();
  const { goBack, replaceStack } = useAppNavigation();
  const isForward = useIsForward();
  const isAway = useAppSelector(hasNoNetwork);
  const isPersonalModify = useAppSelector((state) => state.initSetup.isPersonalModify);
  // The steps share what they load and save. One begins with what the step before has left only once all is answered.
  const isLoading = useIsUnderWay(...SHARED) || isSaving;
  const isFirst = step === 'InitSetup';

  const toPreStep = () => (isForward ? goBack() : replaceStack(stepBefore(step, isPersonalModify), { fromInit: 'N' }));
  useSystemBack(toPreStep, useIsFocused() && !isFirst);

  useHeader({
    left: isFirst ? (
      <NoButton />
    ) : (
      <HeaderButton side="left" name={I18n.t('common.back')} icon={images.btn_nv_back} onPress={toPreStep} />
    ),
    right: (
      <HeaderButton
        side="right"
        text={I18n.t(step === 'DailyAchieve' ? 'initSetup.complete' : 'initSetup.nextStep')}
        isDisabled={isLoading}
        onPress={() => (isAway ? dispatch(showNetInfo()) : onNext())}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        <Image source={picture} resizeMode="cover" style={styles.picture} />
        {children}
        <View style={styles.space} />
        <InitSettingStepBar step={step} isPersonalModify={isPersonalModify} />
      </ScrollView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  picture: { width: '100%', height: 186 },
  space: { flex: 1 },
});

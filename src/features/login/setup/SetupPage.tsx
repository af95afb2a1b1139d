import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useSystemBack } from '../../../core/ports/systemBack';
import type { Action } from '../../../core/store/Action';
import { showNetInfo } from '../../../core/store/netInfoActions';
import type { RootState } from '../../../core/store/rootReducer';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { InitSettingStepBar } from './InitSettingStepBar';
import { stepBefore, type SetupStep } from './setupSteps';
import { useIsForward } from './useIsForward';

interface Props {
  step: SetupStep;
  picture: ImageSourcePropType;
  isLoading: boolean;
  /** Runs only while there is a connection. */
  onNext: () => void;
  children: ReactNode;
}

/** What the steps of the setup share: the picture, the way back and on, and the dots. */
export function SetupPage({ step, picture, isLoading, onNext, children }: Props) {
  const dispatch = useDispatch<Dispatch<Action>>();
  const { goBack, replaceStack } = useAppNavigation();
  const isForward = useIsForward();
  const isConnected = useSelector((state: RootState) => state.network.isConnected);
  const isPersonalModify = useSelector((state: RootState) => state.initSetup.isPersonalModify);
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
        onPress={() => (isConnected ? onNext() : dispatch(showNetInfo()))}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Image source={picture} resizeMode="cover" style={styles.picture} />
          {children}
          <View style={styles.space} />
          <InitSettingStepBar step={step} isPersonalModify={isPersonalModify} />
        </ScrollView>
      </KeyboardAvoidingView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  picture: { width: '100%', height: 186 },
  space: { flex: 1 },
});

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { HeaderButton } from '../../components/page/HeaderButton';
import { useSystemBack } from '../../core/ports/systemBack';
import type { RootState } from '../../core/store/RootState';
import { resetReduxState } from '../../core/store/resetState';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { navigationService } from '../../navigation/navigationService';
import type { ParamsOf } from '../../navigation/params';
import type { stacks } from '../../navigation/routes';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { useHeader } from '../../navigation/useHeader';

type Step = (typeof stacks)['BookingHealthNavigator'][number];

/**
 * Opens a step of the booking as the only screen of its stack, with the given slices as they were at first. A screen that
 * isn't on top moves nobody.
 */
export function useBookingSteps() {
  const navigation = useNavigation();
  const { replaceStack } = useAppNavigation();
  return useCallback(
    <Name extends Step>(name: Name, params: ParamsOf<Name>, slices: readonly (keyof RootState)[]) => {
      if (!navigation.isFocused()) return;
      resetReduxState(slices);
      replaceStack(name, params);
    },
    [navigation, replaceStack],
  );
}

/** The same for a dialog, which people may read anywhere. */
export function goToStep<Name extends Step>(name: Name, params: ParamsOf<Name>, slices: readonly (keyof RootState)[]) {
  resetReduxState(slices);
  navigationService.navigateRestStack('BookingHealthNavigator', name, params);
}

/** The step's own way back, in the header and on the phone's button. */
export function useStepBack(goBack: () => void, { isCancel = false } = {}) {
  useHeader({
    left: isCancel ? (
      <HeaderButton side="left" isBlack text={I18n.t('common.cancel')} onPress={goBack} />
    ) : (
      <HeaderButton side="left" name={I18n.t('common.back')} icon={images.btn_nv_back} onPress={goBack} />
    ),
  });
  useSystemBack(goBack, useIsFocused());
}

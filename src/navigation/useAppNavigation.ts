import { DrawerActions, type ParamListBase, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import { navigationService } from './navigationService';
import type { ParamsOf } from './params';
import type { DrawerName, ScreenName } from './routes';

/** How a screen moves: through the whole tree by name, and back in its own stack. */
export function useAppNavigation() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useMemo(
    () => ({
      /** A screen that isn't on top moves nobody. */
      navigate: <Name extends DrawerName | ScreenName>(name: Name, params?: ParamsOf<Name>) =>
        !navigation.isFocused() || navigationService.navigate(name, params),
      /** Takes this screen out of its stack, also while people look at something else. */
      goBack: () => navigation.dispatch((stack) => ({ ...StackActions.pop(), target: stack.key })),
      /**
       * Puts another screen in the place of the whole stack, if wanted above the one that back leads to. A screen that has
       * left the stack changes nothing there.
       */
      replaceStack: <Name extends ScreenName>(name: Name, params?: ParamsOf<Name>, below?: ScreenName) => {
        if (!navigation.getState().routes.some((other) => other.key === key)) return;
        const routes = [...(below ? [{ name: below }] : []), { name, params }];
        navigation.reset({ index: routes.length - 1, routes });
      },
      openDrawer: () => navigation.dispatch(DrawerActions.openDrawer()),
    }),
    [navigation, key],
  );
}

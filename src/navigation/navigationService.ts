import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { AppGlobal } from '../core/AppGlobal';
import type { ParamsOf } from './params';
import { type DrawerName, drawerNames, type ScreenName } from './routes';
import { findTarget } from './target';

type Navigator = NavigationContainerRef<Record<string, object | undefined>>;
type Routes = NavigationState['routes'];
type NewRoutes = PartialState<NavigationState>['routes'];

let held: Navigator | null = null;

const rootState = () => (held?.isReady() ? held.getRootState() : undefined);

/** The drawer route on show. */
const activeDrawer = (): DrawerName => {
  const state = rootState();
  return (state?.routes[state.index]?.name ?? drawerNames[0]) as DrawerName;
};

function resetStack(drawer: DrawerName, route: { name: ScreenName; params?: object }, shown: DrawerName) {
  const routes = navigationService.getRoutes();
  const index = routes.findIndex(({ name }) => name === shown);
  if (index < 0) return;
  // The others keep their keys, and with them their screens.
  const renewed = routes.map((other) => (other.name === drawer ? { ...other, state: { routes: [route] } } : other));
  navigationService.dispatch(CommonActions.reset({ index, routes: renewed as NewRoutes }));
}

/** Moves through the whole tree, for the store and for screens. Before the tree is drawn nothing moves. */
export const navigationService = {
  setTopLevelNavigator(navigator: Navigator | null) {
    held ??= navigator;
  },
  getTopLevelNavigator: () => held,
  activeDrawer,
  dispatch(action: NavigationAction) {
    if (rootState()) held?.dispatch(action);
  },
  /**
   * Opens a drawer route or a screen; a screen that already lies in its stack comes back to the top. False for a place
   * that the person may not open.
   */
  navigate<Name extends DrawerName | ScreenName>(name: Name, params?: ParamsOf<Name>) {
    const target = findTarget(activeDrawer(), name, AppGlobal.navigatorIncluded);
    if (!target) return false;
    const { drawer, screen } = target;
    const inside = screen && { screen, params, initial: false, pop: true, merge: true };
    navigationService.dispatch(CommonActions.navigate(drawer, inside));
    return true;
  },
  /** Opens a drawer route with one screen as its whole stack. */
  navigateRestStack(drawer: DrawerName, screen: ScreenName, params: object = {}) {
    resetStack(drawer, { name: screen, params }, drawer);
  },
  /** The same for whenever people open that drawer route next. */
  prepareStack<Name extends ScreenName>(drawer: DrawerName, name: Name, params: ParamsOf<Name>) {
    resetStack(drawer, { name, params }, activeDrawer());
  },
  /** Takes a stack back to its first screen; without that stack it just goes back. */
  popToFirst(drawer: DrawerName) {
    const route = navigationService.getRoutes().find(({ name }) => name === drawer);
    if (!route) return navigationService.dispatch(CommonActions.goBack());
    if (route.state?.key && route.state.routes.length > 1) {
      navigationService.dispatch({ ...StackActions.popToTop(), target: route.state.key });
    }
  },
  /** Every stack back to its first screen, without a trace of what was opened with what. */
  resetAll() {
    navigationService.dispatch(CommonActions.reset({ index: 0, routes: drawerNames.map((name) => ({ name })) }));
  },
  getRoutes: (): Routes => rootState()?.routes ?? [],
};

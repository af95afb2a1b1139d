import { createDrawerNavigator } from '@react-navigation/drawer';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ComponentProps, memo, useEffect } from 'react';
import { color } from '../../components/theme';
import { appConfig } from '../../core/appConfig';
import { I18n } from '../../i18n/I18n';
import { isDrawerLocked } from './drawerLock';
import { fetchScreens } from './FeatureScreen';
import { Menu } from './Menu';
import { MenuLayer } from './MenuLayer';
import { menuW } from './menuStyles';
import { navigationService } from '../../navigation/navigationService';
import { drawerNames } from '../../navigation/routes';
import { nextFeatures } from './screens';
import { createSection } from './SectionStack';
import { SystemBack } from './SystemBack';

const Drawer = createDrawerNavigator();

const excluded: readonly string[] = appConfig.navigatorExcluded;
const sections = drawerNames
  .filter((name) => !excluded.includes(name))
  .map((name) => ({ name, component: createSection(name) }));

const theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    background: color.ground,
    card: color.white,
    border: color.line,
    primary: color.primary,
  },
};

const documentTitle: ComponentProps<typeof NavigationContainer>['documentTitle'] = {
  formatter: (options: { title?: string } | undefined) => options?.title || I18n.t('common.appName'),
};

/** By then the first screen has been drawn, also on a slow phone. */
const SOON = 1000;

/** Fetches what people open next while they look at the first screen. */
function useNextFeatures() {
  useEffect(() => {
    const timer = setTimeout(() => nextFeatures.forEach((load) => void fetchScreens(load)), SOON);
    return () => clearTimeout(timer);
  }, []);
}

/** All screens of the app: a drawer whose routes are stacks. */
export const RootNavigator = memo(() => {
  useNextFeatures();
  return (
    <NavigationContainer ref={navigationService.setTopLevelNavigator} theme={theme} documentTitle={documentTitle}>
      <Drawer.Navigator
        backBehavior="none"
        drawerContent={({ state, navigation }) => {
          const active = state.routes[state.index]?.name ?? '';
          // Nobody is logged in there: the closed menu would only load its pictures.
          if (active === 'OutsideNavigator') return null;
          return (
            <MenuLayer closeDrawer={navigation.closeDrawer}>
              <Menu activeItemKey={active} closeDrawer={navigation.closeDrawer} />
            </MenuLayer>
          );
        }}
        screenOptions={({ navigation, route }) => {
          const entry = navigation.getState().routes.find(({ key }) => key === route.key);
          return {
            headerShown: false,
            swipeEnabled: !isDrawerLocked(entry ?? route),
            overlayColor: color.dim,
            overlayAccessibilityLabel: I18n.t('common.close'),
            drawerStyle: { width: menuW, backgroundColor: color.dim },
          };
        }}
      >
        {sections.map((section) => (
          <Drawer.Screen key={section.name} {...section} />
        ))}
      </Drawer.Navigator>
      <SystemBack />
    </NavigationContainer>
  );
});

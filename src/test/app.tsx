import 'react-native-gesture-handler/jestSetup';
import { createNavigationContainerRef, NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '../components/overlay/OverlayHost';
import type { Action } from '../core/store/Action';
import { SectionActive, WhileActive } from '../app/navigation/WhileActive';
import { configureStore } from '../app/store/configureStore';
import { answeredBy, hearAnswers } from '../core/store/useRequest';

// On a busy machine a screen may take its time.
configure({ asyncUtilTimeout: 10_000 });

type AppStore = ReturnType<typeof configureStore>;

/** Sends a request and waits for its answer, as a screen does. */
export const ask = (store: AppStore, request: Action) =>
  new Promise<Action>((resolve) => {
    const stop = hearAnswers((answer) => {
      if (answer.request !== request || !answeredBy(request, answer)) return;
      stop();
      resolve(answer);
    });
    store.dispatch(request);
  });

const Sections = createStackNavigator();
const Stack = createStackNavigator();

interface Options {
  store?: AppStore;
  name?: string;
  params?: object;
}

/**
 * Draws one screen as the app does: in the stack of a section, with the real store, and room for dialogs over it. `cover`
 * opens another screen above it, and `leave` another section. `comeBack` leads back; after `leave` the screen begins anew
 * with its params.
 */
export function renderScreen(
  screen: ComponentType,
  { store = configureStore(), name = 'Screen', params }: Options = {},
) {
  const navigation = createNavigationContainerRef<{ Section: undefined; Elsewhere: undefined; Above: undefined }>();
  const Section = () => (
    <SectionActive.Provider value={useIsFocused()}>
      <Stack.Navigator
        screenOptions={{ animation: 'none' }}
        screenLayout={({ children }) => <WhileActive>{children}</WhileActive>}
      >
        <Stack.Screen name={name} component={screen} initialParams={params} />
        <Stack.Screen name="Above">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </SectionActive.Provider>
  );
  const view = render(
    <Provider store={store}>
      <OverlayHost>
        <NavigationContainer ref={navigation}>
          <Sections.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
            <Sections.Screen name="Section" component={Section} />
            <Sections.Screen name="Elsewhere">{() => null}</Sections.Screen>
          </Sections.Navigator>
        </NavigationContainer>
      </OverlayHost>
    </Provider>,
  );
  return {
    ...view,
    store,
    cover: () => act(() => navigation.navigate('Above')),
    leave: () => act(() => navigation.navigate('Elsewhere')),
    comeBack: () => act(() => navigation.goBack()),
  };
}

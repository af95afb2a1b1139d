import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '../components/overlay/OverlayHost';
import type { Action } from '../core/store/Action';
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

const Stack = createStackNavigator();

interface Options {
  store?: AppStore;
  name?: string;
  params?: object;
}

/** Draws one screen as the app does: in a stack with a header, with the real store, and room for dialogs over it. */
export function renderScreen(
  screen: ComponentType,
  { store = configureStore(), name = 'Screen', params }: Options = {},
) {
  const view = render(
    <Provider store={store}>
      <OverlayHost>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name={name} component={screen} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayHost>
    </Provider>,
  );
  return { ...view, store };
}

/*
 * Checks both ways in which `useSuccess` can answer: by a toast on the screen that called it, or
 * by an alert when that screen is no longer the one looked at. `Form` hands its `show` out through
 * a module variable, so the test can call it after the screen was left.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { alerts } from '../dialogs/showAlert';
import { Text } from '../text/Text';
import { useSuccess } from './useSuccess';

const Stack = createStackNavigator();
let show: () => void;

function Form() {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  const success = useSuccess('Saved');
  ({ show } = success);
  return (
    <>
      <Text onPress={() => navigate('Other')}>Leave</Text>
      {success.toast}
    </>
  );
}

test('a success shows on its screen, and finds whoever looks at another one or at the screen begun anew', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Other" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => show());
  screen.getByText('Saved');
  expect(alerts.get()).toHaveLength(0);
  fireEvent.press(screen.getByText('Leave'));
  act(() => show());
  expect(alerts.get()).toMatchObject([{ content: 'Saved' }]);
  // Emptied, so that the last expectation can be met only by an alert raised after this point.
  alerts.set([]);
  const anew = renderScreen(Form);
  // Keeps the function of the first showing, since a `Form` that renders again overwrites `show`.
  const showThen = show;
  anew.leave();
  anew.comeBack();
  act(() => showThen());
  expect(alerts.get()).toMatchObject([{ content: 'Saved' }]);
});

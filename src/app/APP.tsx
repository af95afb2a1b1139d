import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Text } from '../components/text/Text';
import { AppWithNavigationContainer } from './container/AppWithNavigationContainer';
import { DEVICE_H, DEVICE_W } from '../core/deviceConstants';
import { restartApp } from '../core/ports/restartApp';
import { configureStore } from './store/configureStore';

const store = configureStore();

// Browsers know their edges only after the first drawing, which would have to wait for them.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: DEVICE_W, height: DEVICE_H },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

let isDrawn = false;

/**
 * The root. An error that escapes a screen leaves nothing but the request to start anew: the state can't be trusted.
 * Phones may draw the app a second time while its scripts live on, after a change of the font size for one. What the
 * scripts know then fits no first screen, so the app starts anew.
 */
export class APP extends Component<object, { hasError: boolean }> {
  state = { hasError: false };
  readonly #isSecond = isDrawn;

  componentDidMount() {
    isDrawn = true;
    if (this.#isSecond) void restartApp();
  }

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error('[TOLVY_APP]Error:', error, componentStack);
  }

  render(): ReactNode {
    if (this.state.hasError) return <ErrorView />;
    if (this.#isSecond) return null;
    return (
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>
          <AppWithNavigationContainer />
        </Provider>
      </SafeAreaProvider>
    );
  }
}

const ErrorView = () => (
  <ScrollView accessibilityRole="alert" style={styles.ground}>
    <View style={styles.page}>
      <Text style={styles.text}>Oops! Something Error.</Text>
      <Text style={styles.text}>Please exit app and open again.</Text>
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: '#358CA7' },
  page: { minHeight: DEVICE_H, alignItems: 'center', justifyContent: 'center', backgroundColor: '#358CA7' },
  text: { color: '#FFFFFF', fontSize: 18, lineHeight: 26, textAlign: 'center' },
});

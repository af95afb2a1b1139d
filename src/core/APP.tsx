import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Text } from '../components/text/Text';
import { AppWithNavigationContainer } from './container/AppWithNavigationContainer';
import { DEVICE_H } from './deviceConstants';
import { configureStore } from './store/configureStore';

const store = configureStore();

/** The root. An error that escapes a screen leaves nothing but the request to start anew: the state can't be trusted. */
export class APP extends Component<object, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error('[TOLVY_APP]Error:', error, componentStack);
  }

  render(): ReactNode {
    if (this.state.hasError) return <ErrorView />;
    return (
      <SafeAreaProvider>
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

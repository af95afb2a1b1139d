import { type ComponentType, useMemo, useRef, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReaderFocus } from '../../components/overlay/readerFocus';
import { isMotionWanted } from '../../components/overlay/useEntrance';
import { Text } from '../../components/text/Text';
import { color, hairline, size, text } from '../../components/theme';
import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { useIsBackTaken } from '../../core/ports/systemBack';
import { useIsFresh } from '../../core/useIsFresh';
import { NoButton } from '../../components/page/HeaderButton';
import { FeatureScreen, type Load } from './FeatureScreen';
import { BackButton, MenuHeaderButton } from '../../navigation/headerButtons';
import { headerless, type ScreenName, type StackName, stacks } from '../../navigation/routes';
import { screens } from './screens';
import { titleOf } from '../../navigation/titleOf';
import { SectionActive, WhileActive } from './WhileActive';

const Stack = createStackNavigator();

const timing = { animation: 'timing', config: { duration: 300 } } as const;
const slide = { ...TransitionPresets.SlideFromRightIOS, transitionSpec: { open: timing, close: timing } };

function Title({ children }: { children: string }) {
  const title = useRef(null);
  useReaderFocus(title);
  return (
    <Text ref={title} accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {children}
    </Text>
  );
}

const headerStyle = { backgroundColor: color.white, borderBottomWidth: hairline, borderBottomColor: color.line };

const sectionOptions: StackNavigationOptions = {
  ...slide,
  headerLeft: ({ canGoBack }) => (canGoBack ? <BackButton /> : <MenuHeaderButton />),
  headerRight: () => <NoButton />,
  headerTitleAlign: 'center',
  // The toolkit's own would be a heading without words where a screen has no title.
  headerTitle: ({ children }) => (children ? <Title>{children}</Title> : null),
  headerTintColor: color.ink,
  headerShadowVisible: false,
  cardStyle: { flex: 1, backgroundColor: color.ground },
};

/** The login draws its own bars, and only iPhones swipe back there. */
const outsideOptions: StackNavigationOptions = {
  ...(Platform.OS === 'web' && slide),
  headerShown: false,
  gestureEnabled: Platform.OS === 'ios',
  cardStyle: { flex: 1 },
};

const screenOptions = (name: ScreenName): StackNavigationOptions => ({
  title: titleOf(name),
  ...(headerless.has(name) && { headerShown: false }),
});

function componentOf(name: ScreenName): ComponentType {
  const feature: Record<string, ComponentType> | Load = screens[name];
  if (typeof feature === 'function') return () => <FeatureScreen name={name} load={feature} />;
  return feature[name] as ComponentType;
}

// Titles are looked up once: a switch of the language starts the app anew.
const screensOf = (section: StackName) =>
  stacks[section].map((name: ScreenName) => ({
    name,
    component: componentOf(name),
    options: screenOptions(name),
  }));

/** Makes the stack of one drawer route. */
export function createSection(section: StackName) {
  return function Section() {
    const [entries] = useState(() => screensOf(section));
    const { top } = useSafeAreaInsets();
    const isActive = useIsFocused();
    // An iPhone's swipe back asks nobody.
    const hasNoSwipe = useIsBackTaken() && Platform.OS === 'ios';
    const [topRoute, setTopRoute] = useState<string>();
    const isFresh = useIsFresh(topRoute);
    // No screen is drawn anew because another one is fresh.
    const stack = useMemo(
      () => (
        <Stack.Navigator
          // Asked for at each change of screens. Browsers would change them by a hard cut without an animation.
          screenOptions={() => ({
            ...(section === 'OutsideNavigator' ? outsideOptions : sectionOptions),
            headerStyle: { ...headerStyle, height: size.header + top },
            animation: isMotionWanted() ? 'default' : 'none',
            ...(hasNoSwipe && { gestureEnabled: false }),
          })}
          screenListeners={{ state: ({ data: { state } }) => setTopRoute(state.routes[state.index]?.key) }}
          screenLayout={({ children }) => <WhileActive>{children}</WhileActive>}
        >
          {entries.map((entry) => (
            <Stack.Screen key={entry.name} {...entry} />
          ))}
        </Stack.Navigator>
      ),
      [entries, top, hasNoSwipe],
    );
    return (
      <SectionActive.Provider value={isActive}>
        {/* Browsers would draw the stack anew if the role changed, and undo what its screens have just done. */}
        <View role="main" style={styles.section}>
          {stack}
          {/* Takes the second of two quick taps, which would press what has just come under the finger. */}
          {isFresh && <View collapsable={false} testID="fresh" style={StyleSheet.absoluteFill} />}
        </View>
      </SectionActive.Provider>
    );
  };
}

const styles = StyleSheet.create({
  section: { flex: 1 },
  title: { ...text.title, fontSize: IS_SMALLER_DEVICE ? 13 : 17, color: color.ink },
});

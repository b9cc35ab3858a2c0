import {
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  useIsFocused,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { listenToBackKey } from '@/navigation/backKey';
import { NavigationService } from '@/navigation/NavigationService';
import { dropSecondTaps } from '@/navigation/secondTap';
import { backArrow } from '@/widget/page/backArrow';
import { DrawnArrow } from '@/widget/page/DrawnArrow';
import { DefaultNavigationOptions } from '@/widget/page/navigationOptions';
import { Colors } from '@/widget/theme';
import { router } from './routes';
import { ScreenFrame } from './ScreenFrame';

NavigationService.router = router;

// A page that hosts the app, as the journeys do, may open any screen.
const host = (globalThis as { __LUMO__?: object }).__LUMO__;
if (host) Object.assign(host, { NavigationService });

const Stack = createStackNavigator();
const container = createNavigationContainerRef();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.surface } };

/** Screens have no addresses: what they are given would stand in them. */
const linking = { enabled: false, prefixes: [] };

const options: StackNavigationOptions = {
  ...DefaultNavigationOptions,
  headerLeft: backArrow,
  headerBackTitle: '返回',
  headerBackAccessibilityLabel: '返回',
  headerBackImage: DrawnArrow,
  gestureEnabled: true,
  // As high as the window and no higher: in a browser a long list would else not scroll.
  cardStyle: { flex: 1 },
};
const drawOwnHeader: StackNavigationOptions = { headerShown: false };
const tabNavigators = ['LQHome', 'LQHomeBusiness'];

const screens = Object.entries(router).map(([name, { screen }]) => (
  <Stack.Screen
    key={name}
    name={name}
    component={screen}
    options={tabNavigators.includes(name) ? drawOwnHeader : undefined}
  />
));

const announce = () => NavigationService.initNavigation(container);

/** What the phone writes above the header is as light or dark as the header's own texts. */
function StatusBarStyle({ headerTintColor: tint }: StackNavigationOptions) {
  const isInFront = useIsFocused();
  const isLight = tint === DefaultNavigationOptions.headerTintColor;
  return isInFront ? <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} /> : null;
}

/** The stack of all screens, with the main tabs at its bottom. */
export function AppNavigator() {
  useEffect(() => {
    const listeners = [listenToBackKey(), dropSecondTaps()];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={announce}
      onStateChange={announce}
    >
      <Stack.Navigator
        initialRouteName="LQHome"
        screenOptions={options}
        screenLayout={({ children, options }) => (
          <>
            <StatusBarStyle {...options} />
            <ScreenFrame>{children}</ScreenFrame>
          </>
        )}
      >
        {screens}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

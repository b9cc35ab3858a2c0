import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Screen } from '@/navigation/stack';
import { Colors } from '../theme';
import { MainTabBar } from './MainTabBar';
import { DefaultNavigationOptions } from './navigationOptions';
import { TabIcon, type TabIconProps } from './TabIcon';

export interface MainTab {
  name: string;
  label: string;
  picture: ImageSourcePropType;
  /** For a tab whose picture shows more. */
  Icon?: ComponentType<TabIconProps>;
  screen: Screen;
}

const options: BottomTabNavigationOptions = {
  ...DefaultNavigationOptions,
  tabBarActiveTintColor: Colors.brand,
  tabBarInactiveTintColor: '#959595',
};

const Tabs = createBottomTabNavigator();

/** What a tab's screen may put into its own parameters. */
export interface TabParams {
  /** Told whether the tab is the one shown: the camera runs only then. */
  onfocus?: (focused: boolean) => void;
}

function TellFocus({ onfocus, focused }: TabParams & { focused: boolean }) {
  useEffect(() => void onfocus?.(focused), [onfocus, focused]);
  return null;
}

/** The tabs at the bottom of the stack. Each screen is created when its tab is first shown. */
export function MainTabs({ tabs }: { tabs: readonly MainTab[] }) {
  return (
    <Tabs.Navigator backBehavior="none" screenOptions={options} tabBar={MainTabBar}>
      {tabs.map(({ name, label, picture, Icon = TabIcon, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={({ route }) => ({
            tabBarLabel: label,
            tabBarIcon: ({ focused, color }) => (
              <>
                <Icon source={picture} focused={focused} color={color} />
                <TellFocus
                  onfocus={(route.params as TabParams | undefined)?.onfocus}
                  focused={focused}
                />
              </>
            ),
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}

/*
 * Turns a list of tab descriptions into a bottom tab navigator that draws its own bar. Shared
 * options hold for all tabs, and each adds its label and icon. The name is both route name and
 * key, so it must be unique in the list.
 */
import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import type { Screen } from '../navigation/stack';
import { MainTabBar } from './MainTabBar';
import { DefaultNavigationOptions } from './navigationOptions';

export interface MainTab {
  name: string;
  label: string;
  icon: (props: { focused: boolean; color: string }) => ReactNode;
  screen: Screen;
}

const options: BottomTabNavigationOptions = {
  ...DefaultNavigationOptions,
  tabBarActiveTintColor: '#5FB3FF',
  tabBarInactiveTintColor: '#959595',
};

/**
 * Made once, outside the component: a navigator created while rendering would be a new type each
 * time and remount its screens.
 */
const Tabs = createBottomTabNavigator();

/** The tabs at the bottom of the stack. Each screen is created when its tab is first shown. */
export function MainTabs({ tabs }: { tabs: readonly MainTab[] }) {
  return (
    <Tabs.Navigator backBehavior="none" screenOptions={options} tabBar={MainTabBar}>
      {tabs.map(({ name, label, icon, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{ tabBarLabel: label, tabBarIcon: icon }}
        />
      ))}
    </Tabs.Navigator>
  );
}

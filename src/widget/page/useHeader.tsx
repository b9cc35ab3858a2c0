import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, use, useLayoutEffect } from 'react';
import { TabContext } from '../tabs/TabContext';
import { backArrow } from './backArrow';

interface Header extends Omit<StackNavigationOptions, 'title' | 'headerLeft' | 'headerRight'> {
  title?: string;
  /** Stands in place of the back button; null leaves the side empty. */
  left?: ReactNode;
  right?: ReactNode;
}

/** What the header above the screen shows, from the first paint on and after every render. */
export function useHeader({ title = '', left, right, ...options }: Header) {
  const navigation = useNavigation();
  const { setsHeader } = use(TabContext);
  useLayoutEffect(() => {
    if (!setsHeader) return;
    navigation.setOptions({
      ...options,
      title,
      headerLeft: left === undefined ? backArrow : () => left,
      headerRight: right === undefined ? undefined : () => right,
    });
  });
}

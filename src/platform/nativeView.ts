import type { ComponentType } from 'react';
import { requireNativeComponent, UIManager } from 'react-native';

/** The view that the native project registers under this name, if it does. */
export const nativeView = <Props extends object>(name: string): ComponentType<Props> | undefined =>
  UIManager.hasViewManagerConfig(name) ? requireNativeComponent<Props>(name) : undefined;

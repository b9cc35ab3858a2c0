/*
 * Registers the same root component twice, through Expo and as 'lumox'.
 */
import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import AppRoot from './src/app/AppRoot';

registerRootComponent(AppRoot);
AppRegistry.registerComponent('lumox', () => AppRoot);

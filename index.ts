import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { whenPhoneReady } from './src/platform/phone';

// The app starts its services while it loads, and they read what the phone has stored.
whenPhoneReady(() => {
  const { default: AppRoot } = require('./src/app/AppRoot');
  registerRootComponent(AppRoot);
  AppRegistry.registerComponent('lumox', () => AppRoot);
});

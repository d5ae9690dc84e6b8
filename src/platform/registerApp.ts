import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { settings } from '@/constants/settings';
import { isIos } from './os';

/** The name that the native projects open; tools/native/withComponentName.js writes it there. */
const NAME = isIos ? settings.APP_NAME : 'zevuvad.zavivezurapp';

export function registerApp(app: ComponentType) {
  registerRootComponent(app);
  const runnable = AppRegistry.getRunnable('main');
  if (runnable) AppRegistry.registerRunnable(NAME, runnable);
}

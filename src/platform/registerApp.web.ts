import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { answerKeys } from './answerKeys.web';

export function registerApp(app: ComponentType) {
  answerKeys();
  registerRootComponent(app);
}

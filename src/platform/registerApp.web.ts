import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { answerKeys } from './answerKeys.web';
import { hideFromAddress } from './pageAddress.web';

export function registerApp(app: ComponentType) {
  answerKeys();
  // What a link brings to sign her in is for this start alone, used or not.
  hideFromAddress(['registered_on_web', 'email', 'token']);
  registerRootComponent(app);
}

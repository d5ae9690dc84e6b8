import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { complaints } from './native/answers';
import { expoModules, expoView, nativeModules } from './native/modules';
import { renderer } from './native/views';

// The engine of phones lacks them.
Reflect.deleteProperty(Array.prototype, 'toSorted');
for (const name of ['Buffer', 'MessageChannel', 'WebAssembly', 'crypto']) {
  Reflect.deleteProperty(globalThis, name);
}

/** The level from which the console complains. */
const WARNING = 2;

// What the native half gives to the engine before it runs the app, as in a release.
process.env.NODE_ENV = 'production';
Object.assign(globalThis, {
  __DEV__: false,
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  HermesInternal: { hasPromise: () => true },
  // React adds pages to what it says.
  nativeLoggingHook: (text: string, level: number) =>
    level >= WARNING && complaints.push(text.slice(0, 1000)),
  nativeModuleProxy: nativeModules,
  nativeFabricUIManager: renderer,
  requestAnimationFrame: (draw: (now: number) => void) =>
    setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  // Reanimated then moves everything by itself.
  jest,
});
installExpoGlobalPolyfill();
Object.assign(globalThis.expo, { modules: expoModules, getViewConfig: expoView });

// What the bundler puts before the app.
for (const file of require('@react-native/js-polyfills')()) require(file);
require('expo/src/winter');

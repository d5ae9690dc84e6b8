import { DeviceEventEmitter, Platform } from 'react-native';
import { complaints, draggable } from './native/answers';
import { parentOf, shownViews, tellView, textOf, type View } from './native/views';

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Whether neither the view nor what is around it is hidden. */
function isSeen(view: View): boolean {
  const { display, accessibilityElementsHidden, importantForAccessibility } = view.props;
  if (display === 'none' || accessibilityElementsHidden) return false;
  if (importantForAccessibility === 'no-hide-descendants') return false;
  const around = parentOf(view);
  return !around || isSeen(around);
}

/** Of several the one on top. */
const find = (name: string) =>
  shownViews().findLast((view) => {
    const names = [view.props.testID, view.props.accessibilityLabel];
    if (view.name === 'RCTText') names.push(textOf(view));
    return names.includes(name) && isSeen(view);
  });

/**
 * Waits until a view has come, by its text, name or `testID`. It counts its looks and no minutes: on a busy machine
 * the app needs more of them.
 */
export async function see(name: string) {
  for (let looks = 0; looks < 2000; looks++) {
    if (complaints.length > 0) throw new Error(`The app complains: ${complaints.join('\n')}`);
    const view = find(name);
    if (view) return view;
    await pause(30);
  }
  const texts = shownViews().filter((view) => view.name === 'RCTText' && isSeen(view));
  throw new Error(`"${name}" has not come, but: ${texts.slice(-30).map(textOf).join(' | ')}`);
}

export async function tap(name: string) {
  await see(name);
  // What has just come takes no tap.
  await pause(500);
  const view = await see(name);
  const finger = { identifier: 1, target: view.tag, pageX: 1, pageY: 1, timestamp: Date.now() };
  tellView(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
  await pause(50);
  tellView(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
}

export async function type(name: string, text: string) {
  const field = await see(name);
  tellView(field, 'topChange', { text, eventCount: 1 });
}

/** Drags down what lies on top of all that a finger can drag. */
export function dragDown(distance: number) {
  const view = shownViews().findLast(({ tag }) => draggable.has(tag));
  if (!view || !feelsGestures(view)) return;
  const finger = { handlerTag: draggable.get(view.tag), translationX: 0, translationY: 0 };
  DeviceEventEmitter.emit('onGestureHandlerStateChange', { ...finger, oldState: 2, state: 4 });
  DeviceEventEmitter.emit('onGestureHandlerEvent', { ...finger, translationY: distance });
}

/** Android recognises gestures only below a root for them, in the same window, and a modal is a window of its own. */
function feelsGestures(view: View): boolean {
  if (Platform.OS === 'ios' || view.name === 'RNGestureHandlerRootView') return true;
  const around = parentOf(view);
  return around !== undefined && around.name !== 'RCTModalHostView' && feelsGestures(around);
}

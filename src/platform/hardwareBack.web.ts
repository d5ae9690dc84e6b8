const listeners: (() => boolean)[] = [];

/**
 * In a browser the Escape key stands for the phone's back button. The listener that came last is asked first;
 * one that gives true has dealt with the press. Gives the function that ends it.
 */
export function onHardwareBack(listener: () => boolean) {
  if (listeners.length === 0) document.addEventListener('keyup', askListeners);
  listeners.push(listener);

  return () => {
    const place = listeners.lastIndexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
    if (listeners.length === 0) document.removeEventListener('keyup', askListeners);
  };
}

function askListeners({ key }: KeyboardEvent) {
  // A modal over the page closes by the same key.
  if (key !== 'Escape' || document.querySelector('[aria-modal=true]')) return;
  [...listeners].reverse().some((listener) => listener());
}

/** On a phone a page stays still by itself while a finger drags something on it. */
export const holdScroll = (_isHeld: () => boolean) => () => {};

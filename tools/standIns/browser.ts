// For tests: what every browser has, but jsdom lacks. Nothing has a size, and no video plays.
Object.defineProperty(document, 'fonts', { value: { ready: Promise.resolve() } });
Range.prototype.getClientRects = () => [] as unknown as DOMRectList;
HTMLMediaElement.prototype.play = async () => {};
HTMLMediaElement.prototype.pause = () => {};
Object.assign(window, { matchMedia: () => ({ matches: false, addEventListener: () => {} }) });

// Where a test names no insets, the phone has no buttons of its own.
jest.mock('react-native-safe-area-context', () => {
  const { use } = jest.requireActual('react');
  const library = jest.requireActual('react-native-safe-area-context');
  const none = { top: 0, right: 0, bottom: 0, left: 0 };
  return { ...library, useSafeAreaInsets: () => use(library.SafeAreaInsetsContext) ?? none };
});

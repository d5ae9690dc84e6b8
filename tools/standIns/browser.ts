// For tests: what every browser has, but jsdom lacks. Nothing has a size, and no video plays.
Object.defineProperty(document, 'fonts', { value: { ready: Promise.resolve() } });
Range.prototype.getClientRects = () => [] as unknown as DOMRectList;
HTMLMediaElement.prototype.play = async () => {};
HTMLMediaElement.prototype.pause = () => {};
Object.assign(window, { matchMedia: () => ({ matches: false, addEventListener: () => {} }) });

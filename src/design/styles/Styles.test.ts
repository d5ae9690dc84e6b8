/**
 * Checks the styles that depend on the window and status bar the app starts with. Such values are
 * worked out when the modules load, so `stylesIn` empties the module registry, mocks both sources
 * and only then requires `Styles`; a static import would miss the mocks.
 */
function stylesIn(window: { width: number; height: number }, statusBar?: number) {
  jest.resetModules();
  jest.doMock('@/platform/window', () => ({ startWindow: window }));
  jest.doMock('@/platform/statusBarHeight', () => ({ statusBarHeight: statusBar ?? 0 }));
  return (require('./Styles') as typeof import('./Styles')).Styles;
}

test.each([
  [375, 21],
  [374, 18.375],
  [320, 18.375],
  [319, 15.75],
])('a step of 15 in a window %i wide', (width, margin) => {
  const { mt15, mb3 } = stylesIn({ width, height: 800 });
  expect(mt15.marginTop).toBe(margin);
  expect(mb3.marginBottom).toBe(3);
});

// The window starts on its side, yet the header takes the short edge, 390, and the full height the
// long one, 844.
test('sizes of the device hold however it lies at the start', () => {
  const { workoutOverviewHeaderHeight, heightFull } = stylesIn({ width: 844, height: 390 });
  expect([workoutOverviewHeaderHeight.height, heightFull.height]).toEqual([390, 844]);
});

// Both bars are 50 high without the status bar, so 24 more makes 74.
test('bars leave room for the status bar', () => {
  const { appBody, workoutOverviewNavStyle } = stylesIn({ width: 390, height: 844 }, 24);
  expect(appBody.paddingTop).toBe(74);
  expect(workoutOverviewNavStyle).toMatchObject({ height: 74, paddingTop: 24 });
});

test('a field keeps the inset of the plain one under the line of the app', () => {
  // `toEqual` compares the complete style, so a property that another fragment adds to `textInput`
  // fails here too.
  expect(stylesIn({ width: 390, height: 844 }).textInput).toEqual({
    height: 44,
    paddingLeft: 5,
    borderWidth: 1,
    borderColor: '#ffffff',
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: '#E9E9E9',
    backgroundColor: 'transparent',
    color: '#002135',
    fontFamily: 'RoreruzuvoZov-Regular',
    letterSpacing: 1.25,
  });
});

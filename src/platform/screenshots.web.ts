/** No browser tells of screenshots. */
export const onScreenshot = (_run: () => void) => () => {};

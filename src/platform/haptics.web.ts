/** A browser has no haptic taps: these do nothing. */
export const lightHapticFeedback = async () => {};
export const mediumHapticFeedback = async () => {};
export const selectionHapticFeedback = async () => {};

/** A browser has no haptic taps: both do nothing. */
export const lightHapticFeedback = async () => {};
export const mediumHapticFeedback = async () => {};

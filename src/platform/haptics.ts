import { ImpactFeedbackStyle, impactAsync, selectionAsync } from 'expo-haptics';

export const lightHapticFeedback = () => impactAsync(ImpactFeedbackStyle.Light);
export const mediumHapticFeedback = () => impactAsync(ImpactFeedbackStyle.Medium);
/** Something has been picked up. */
export const selectionHapticFeedback = () => selectionAsync();

import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

export const lightHapticFeedback = () => impactAsync(ImpactFeedbackStyle.Light);
export const mediumHapticFeedback = () => impactAsync(ImpactFeedbackStyle.Medium);

import { TransitionPresets } from '@react-navigation/stack';

/** Comes in from below, over the screen that it ends. */
export const modalTransition = TransitionPresets.ModalTransition;

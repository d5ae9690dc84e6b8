// Made by tools/assets/sounds.ts.
import type { Sound } from '@/platform/soundClips';

export const effects = {
  'addtoplanner.wav': require('./addtoplanner.wav'),
  'completenotification.wav': require('./completenotification.wav'),
  'mealeaten.wav': require('./mealeaten.wav'),
  'slidescissors.mp3': require('./slidescissors.mp3'),
  'tapresonant.mp3': require('./tapresonant.mp3'),
  'trashcan.mp3': require('./trashcan.mp3'),
} satisfies Record<string, Sound>;

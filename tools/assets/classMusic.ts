// Puts music under the sample class, which moves.ts films without sound. Needs ffmpeg.
// Run: npx tsx tools/assets/classMusic.ts
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { marimba, RATE } from './tones';

const VIDEOS = join(__dirname, '../../backend/media/moves/videos');

const BEAT = 0.46;
const BEATS = 54;

/** A bar each: the bass, and the notes that are played over it. */
const chords = [
  [130.8, 261.6, 329.6, 392, 523.3],
  [98, 246.9, 293.7, 392, 493.9],
  [110, 261.6, 329.6, 440, 523.3],
  [87.3, 261.6, 349.2, 440, 523.3],
] as const;

const notes = Array.from({ length: BEATS }, (_, beat) => {
  const [bass, ...over] = chords[Math.floor(beat / 4) % chords.length] as (typeof chords)[0];
  const note = (place: number) => over[place % over.length] as number;
  const at = beat * BEAT;
  return [
    { hz: 55, at, rings: 0.2, loud: 0.4 },
    { hz: beat % 2 ? 2 * bass : bass, at, rings: 0.45, loud: 0.2 },
    { hz: note(beat), at, rings: 0.5, loud: 0.16 },
    { hz: 2 * note(beat + 2), at: at + BEAT / 2, rings: 0.4, loud: 0.1 },
  ];
}).flat();

execFileSync(
  'ffmpeg',
  [
    ...['-loglevel', 'error', '-y', '-i', join(VIDEOS, 'class.mp4')],
    ...['-f', 'f32le', '-ar', `${RATE}`, '-i', '-', '-c:v', 'copy'],
    ...['-c:a', 'aac', '-b:a', '48k', '-shortest', '-bitexact', '-movflags', '+faststart'],
    join(VIDEOS, 'class-with-music.mp4'),
  ],
  { input: Buffer.from(marimba(notes).buffer) },
);

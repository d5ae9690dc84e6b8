// Makes the sounds that the app ships into src/assets/sounds: see LICENSES.txt there.
// Needs ffmpeg and flite. Run: npx tsx tools/assets/sounds.ts
import { execFile, execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { marimba, RATE, swish } from './tones';
import { trainerCues } from './trainerCues';
import { voices } from './voices';

/**
 * Doesn't block, unlike execFileSync, so several cues can be spoken at the same time.
 */
const run = promisify(execFile);
const SOUNDS = join(__dirname, '../../src/assets/sounds');

/**
 * In hertz.
 */
const [C4, G4, C5, E5, G5, C6] = [261.6, 392, 523.3, 659.3, 784, 1046.5] as const;

/** What buttons and finished things sound like. */
const effects = {
  'addtoplanner.wav': marimba([{ hz: E5 }, { hz: G5, at: 0.09 }]),
  'completenotification.wav': marimba([
    { hz: G4 },
    { hz: C5, at: 0.12 },
    { hz: E5, at: 0.24 },
    { hz: G5, at: 0.36, rings: 0.9 },
    { hz: C6, at: 0.36, rings: 0.9, loud: 0.2 },
  ]),
  'mealeaten.wav': marimba([{ hz: C5 }, { hz: E5, at: 0.1 }, { hz: G5, at: 0.2, rings: 0.8 }]),
  'slidescissors.mp3': swish(0.35),
  'tapresonant.mp3': marimba([{ hz: G4, rings: 0.35 }]),
  'trashcan.mp3': marimba([
    { hz: G4, rings: 0.25 },
    { hz: C4, at: 0.11, rings: 0.4, loud: 0.45 },
  ]),
};

const count = marimba([{ hz: C5, rings: 0.3 }]);

/** The player's beeps: a number is what the countdown shows with it. */
const beeps = {
  audiobeep: marimba([
    { hz: E5, rings: 0.25 },
    { hz: E5, at: 0.18, rings: 0.35 },
  ]),
  audiobeep0: marimba([
    { hz: G5, rings: 0.7 },
    { hz: C6, rings: 0.7, loud: 0.2 },
  ]),
  audiobeep1: count,
  audiobeep2: count,
  audiobeep3: count,
  audiobeep4: count,
  audiobeep5: count,
};

/**
 * Leaves out the Xing header and the ID3v2 tag of an mp3, and has a wav written without the
 * encoder's version.
 */
const forFile = (file: string) =>
  file.endsWith('.mp3')
    ? ['-c:a', 'libmp3lame', '-compression_level', '0', '-write_xing', '0', '-id3v2_version', '0']
    : ['-bitexact'];

/**
 * Hands over the whole buffer behind the samples, so they must fill it: a view of a part would
 * bring the rest along as sound.
 */
function writeTone(file: string, samples: Float32Array) {
  const input = ['-f', 'f32le', '-ar', `${RATE}`, '-i', '-'];
  const output = [...forFile(file), '-b:a', '48k', join(SOUNDS, file)];
  execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...input, ...output], {
    input: Buffer.from(samples.buffer),
  });
}

const SPOKEN_RATE = 16000;

/** Cuts off what is silent at the start. */
const TRIM = 'silenceremove=start_periods=1:start_threshold=-45dB:start_silence=0.02';

/** The sound's file for each cue's name. */
const clips: Record<string, string> = {};

/**
 * Speaks one cue into a scratch file with flite, then has ffmpeg change the voice, trim it and
 * write the mp3. Uses `scratch`, so it may only be called once that is set below.
 */
async function speak(trainer: keyof typeof voices, cue: string, text: string) {
  const name = `${trainer}${cue}`;
  // Phones and addresses take only plain letters in a file's name.
  const file = `${trainer}/${name.replace(/[^a-z0-9]/g, '')}.mp3`;
  // The key keeps all characters and only the file loses some: a cue 'go-10' of 'audio' is found
  // as 'audiogo-10' and lies in 'audio/audiogo10.mp3'. Two names that differ only in dropped
  // characters, capitals among them, would share a file.
  clips[name] = file;

  const { timbre, melody, stretch } = voices[trainer];
  const spoken = join(scratch, `${name}.wav`);
  await run('flite', [
    ...['-voice', 'slt', '-t', `${text}.`, '-o', spoken],
    ...['--setf', `int_f0_target_mean=${melody}`, '--setf', `duration_stretch=${stretch}`],
  ]);
  // Declaring another rate shifts pitch and timbre together: with a timbre of 1.1 the samples
  // count as 17600 a second, so they sound higher and end sooner. Resampling then brings back the
  // usual rate.
  const heard = [`asetrate=${SPOKEN_RATE * timbre}`, `aresample=${SPOKEN_RATE}`, 'volume=-4dB'];
  // TRIM only cuts at the start, so the sound is turned round to cut its end as well, and then
  // turned back.
  await run('ffmpeg', [
    ...['-loglevel', 'error', '-y', '-i', spoken, '-map_metadata', '-1'],
    ...['-af', [...heard, TRIM, 'areverse', TRIM, 'areverse'].join()],
    // Fewer bits or a narrower band swallow the sound of an s.
    ...[...forFile(file), '-b:a', '24k', '-cutoff', '7600', join(SOUNDS, file)],
  ]);
}

/**
 * Sorted, because the speakers fill `clips` in whatever order they finish; otherwise the written
 * file could change from run to run.
 */
const inOrder = (files: Record<string, string>) =>
  Object.entries(files)
    .sort()
    .map(([name, file]) => `'${name}': require('./${file}'),`)
    .join('\n');

const scratch = mkdtempSync(join(tmpdir(), 'sounds-'));
// Must come before the first cue, as ffmpeg doesn't create folders.
for (const folder of Object.keys(voices)) mkdirSync(join(SOUNDS, folder), { recursive: true });

for (const [file, samples] of Object.entries(effects)) writeTone(file, samples);
for (const [name, samples] of Object.entries(beeps)) {
  clips[name] = `${name}.mp3`;
  writeTone(`${name}.mp3`, samples);
}

const trainers = Object.keys(voices) as (keyof typeof voices)[];
const cues = trainers.flatMap((trainer) =>
  Object.entries(trainerCues).map(([cue, text]) => [trainer, cue, text] as const),
);
// Spoken with the voice 'audio' and found as 'audioworkoutcomplete'. Being last in the list, it is
// taken first.
cues.push(['audio', 'workoutcomplete', 'Workout complete. Well done']);
/**
 * As many speakers as the machine can run in parallel share one list. Each takes its next cue when
 * the last is done, so slow cues don't hold up the others.
 */
const speakers = Array.from({ length: availableParallelism() }, async () => {
  for (let cue = cues.pop(); cue; cue = cues.pop()) await speak(...cue);
});

// Only now does `clips` hold all names, and nothing needs the scratch folder any more.
Promise.all(speakers).then(() => {
  rmSync(scratch, { recursive: true });
  const head = `// Made by tools/assets/sounds.ts.\nimport type { Sound } from '@/platform/soundClips';\n`;
  // Effects are looked up by their file names, ending included, so each name stands for itself.
  writeFileSync(
    join(SOUNDS, 'effects.ts'),
    `${head}
      export const effects = {
        ${inOrder(Object.fromEntries(Object.keys(effects).map((file) => [file, file])))}
      } satisfies Record<string, Sound>;`,
  );
  writeFileSync(
    join(SOUNDS, 'clips.ts'),
    `${head}
      /** The player's beeps and what the trainers say, by the names of the cues. */
      export const clips: Record<string, Sound> = {
        ${inOrder(clips)}
      };`,
  );
  // Comes after both files are written, to bring the indented templates above into the project's
  // format.
  execFileSync('npx', ['biome', 'check', '--write', SOUNDS], { stdio: 'inherit' });
});

// Draws the pictures that the app ships into src/images, from Fluent Emoji: see FluentEmoji-LICENSE.txt there.
// Needs ffmpeg. Run: npx tsx tools/assets/pictures.ts
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Cover, readCover } from '../../backend/media/cover';
import { drawCover } from '../../backend/media/drawCover';
import { trainerCover, trainerPortrait } from '../../backend/media/trainers';

const target = join(__dirname, '../../src/images');

/**
 * Without `as const` the shape would widen to string and no longer fit a Cover.
 */
const wide = { shape: 'wide' } as const;

/**
 * The key is the path below src/images, and its last three letters choose the encoding. The value
 * is either a cover or a string that readCover turns into one.
 */
const pictures: Record<string, Cover | string> = {
  'vegan.jpg': {
    shape: 'square',
    gradient: 'lagoon',
    figure: 'green-salad',
    beside: ['avocado', 'lime'],
  },
  'meal.jpg': {
    shape: 'square',
    gradient: 'cream',
    figure: 'shallow-pan-of-food',
    beside: ['tomato', 'herb'],
  },
  'diet-header.jpg': {
    ...wide,
    gradient: 'blush',
    figure: 'bento-box',
    beside: ['shrimp', 'leafy-green'],
  },
  'workout.png': { shape: 'square', gradient: 'ocean', figure: 'woman-lifting-weights-light' },
  'full-body.jpg': { shape: 'square', gradient: 'blush', figure: 'woman-cartwheeling-medium' },
  'rest-day.jpg': {
    shape: 'square',
    gradient: 'night',
    figure: 'woman-getting-massage-medium-light',
    beside: ['crescent-moon'],
  },
  'offline-workout.jpg': {
    shape: 'square',
    gradient: 'ice',
    figure: 'woman-running-medium-dark',
    beside: ['headphone'],
  },
  'derud.jpg': trainerPortrait('derud'),
  'derud-2020-avatar.png': trainerPortrait('derud'),
  'derud-crop.png': { shape: 'greeting', gradient: 'ocean', figure: 'woman-medium' },
  'challenge-min.jpg': {
    shape: 'square',
    gradient: 'flame',
    figure: 'trophy',
    beside: ['fire', 'glowing-star'],
  },
  'onboarding/notifications.png': {
    shape: 'greeting',
    gradient: 'cream',
    figure: 'alarm-clock',
    beside: ['glowing-star', 'red-heart'],
  },
  'tutorial/workout.jpg': { ...wide, gradient: 'ocean', figure: 'woman-lifting-weights-medium' },
  'tutorial/oatmeal.jpg': {
    shape: 'square',
    gradient: 'cream',
    figure: 'bowl-with-spoon',
    beside: ['strawberry', 'peanuts'],
  },
  'tutorial/salad.jpg': {
    shape: 'square',
    gradient: 'lagoon',
    figure: 'green-salad',
    beside: ['avocado', 'hot-pepper'],
  },
  'workouts/circuits.jpg': {
    shape: 'tall',
    gradient: 'flame',
    figure: 'flexed-biceps-medium',
    beside: ['stopwatch', 'fire'],
  },
  'workouts/Finisher_2_2x.jpg': { ...wide, gradient: 'night', figure: 'high-voltage' },
  'workouts/Finisher_Derud.jpg': trainerCover('derud', 'strength', wide),
  'workouts/Finisher_Devuru.jpg': trainerCover('devuru', 'cardio', wide),
  'workouts/StretchRecover_Derud.jpg': trainerCover('derud', 'yoga', wide),
  'workouts/StretchRecover_Devuru.jpg': trainerCover('devuru', 'stretching', wide),
};

/**
 * Arguments for ffmpeg by the ending of the file. For jpg, 4:4:4 keeps the colours at full
 * resolution, so edges between strong colours stay sharp. For png the picture is split in two: one
 * copy yields the palette, the other is then drawn with it.
 */
const encodings: Record<string, string[]> = {
  jpg: ['-q:v', '3', '-pix_fmt', 'yuvj444p'],
  // A palette makes a drawing a third as large.
  png: ['-vf', 'split[a][b];[a]palettegen[p];[b][p]paletteuse=dither=bayer:bayer_scale=4'],
};

/**
 * Works through the pictures one at a time, since execFileSync blocks until ffmpeg ends. The first
 * failure stops the rest; pictures already written stay.
 */
async function drawAll() {
  for (const [name, picture] of Object.entries(pictures)) {
    const cover = typeof picture === 'string' ? readCover(picture) : picture;
    if (!cover) throw new Error(`No cover for ${name}`);
    const file = join(target, name);
    // Names such as 'workouts/circuits.jpg' bring their own folder, which ffmpeg would not create.
    // With `recursive` a folder that exists is no error.
    mkdirSync(dirname(file), { recursive: true });
    // 'meal.jpg' gives 'jpg'. An ending without an entry adds no arguments, which leaves the
    // choice to ffmpeg's defaults for that file name.
    const encoding = encodings[name.slice(-3)] ?? [];
    // The drawn cover goes in through standard input, so no file lies in between. `-update 1`
    // tells ffmpeg that the name stands for one picture, not for a numbered series.
    execFileSync('ffmpeg', ['-v', 'error', '-y', '-i', '-', ...encoding, '-update', '1', file], {
      input: await drawCover(cover),
    });
  }
}

drawAll();

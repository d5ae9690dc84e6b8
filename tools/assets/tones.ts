/** Samples a second. */
export const RATE = 22050;

/** When it starts and how long it rings, in seconds. */
type Note = { hz: number; at?: number; rings?: number; loud?: number };

/** Notes like those of a marimba: a soft stroke, a warm tone, a short bright overtone. */
export function marimba(notes: Note[]) {
  const length = Math.max(...notes.map(({ at = 0, rings = 0.5 }) => at + rings));
  const samples = new Float32Array(Math.ceil(length * RATE));
  for (const { hz, at = 0, rings = 0.5, loud = 0.35 } of notes) {
    const start = Math.round(at * RATE);
    for (let i = 0; i < rings * RATE && start + i < samples.length; i++) {
      const t = i / RATE;
      const stroke = Math.min(1, t / 0.004);
      const end = Math.min(1, (rings - t) / 0.03);
      const tone = Math.sin(2 * Math.PI * hz * t) * Math.exp((-5 * t) / rings);
      const overtone = Math.sin(2 * Math.PI * hz * 3.93 * t) * Math.exp(-40 * t);
      samples[start + i] =
        (samples[start + i] ?? 0) + loud * stroke * end * (tone + 0.2 * overtone);
    }
  }
  return samples;
}

/** Air that rushes past: it swells, brightens and fades within the seconds. */
export function swish(seconds: number) {
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  let seed = 1;
  let low = 0;
  let band = 0;
  for (let i = 0; i < samples.length; i++) {
    seed = (seed * 48271) % 2147483647;
    const noise = seed / 1073741823.5 - 1;
    const swell = Math.sin((Math.PI * i) / samples.length) ** 2;
    // A band of the noise around a pitch that rises from 600 to 2400 Hz.
    const pitch = 2 * Math.sin((Math.PI * (600 + (1800 * i) / samples.length)) / RATE);
    low += pitch * band;
    band += pitch * (noise - low - 0.6 * band);
    samples[i] = 0.18 * swell * band;
  }
  return samples;
}

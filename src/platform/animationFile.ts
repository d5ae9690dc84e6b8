/** A Lottie file. `tools/assets/lottie.ts` makes them. */
export type AnimationFile = {
  v: string;
  /** Frames a second. */
  fr: number;
  /** The first frame, and the one after the last. */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
  /** Named parts: where each begins, and how many frames it has. */
  markers?: { cm: string; tm: number; dr: number }[];
};

/** The first and the last frame of what is to be played; nothing for a part that the file doesn't have. */
export function framesOf(
  { ip, op, markers = [] }: AnimationFile,
  part?: string | [first: number, last: number],
): [first: number, last: number] | undefined {
  if (part === undefined) return [ip, op - 1];
  if (typeof part !== 'string') return part;
  const named = markers.find(({ cm }) => cm === part);
  return named && [named.tm, named.tm + named.dr - 1];
}

/** Fetches an animation; nothing when there is none at the address. */
export async function fetchAnimation(address: string): Promise<AnimationFile | undefined> {
  try {
    const response = await fetch(address);
    const file = response.ok ? await response.json() : undefined;
    return Array.isArray(file?.layers) ? file : undefined;
  } catch {
    return undefined;
  }
}

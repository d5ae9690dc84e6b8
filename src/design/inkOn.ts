import { PrimaryColour } from './theme';

/** How much each part of a colour adds to its brightness. */
const SHARES = [0.299, 0.587, 0.114];

/** The colour in which a text can be read on a ground that editors have chosen, as #002135. */
export function inkOn(ground: string | null | undefined) {
  const parts = /^#(..)(..)(..)/.exec(ground ?? '')?.slice(1) ?? [];
  const brightness = SHARES.reduce(
    (sum, share, place) => sum + share * Number.parseInt(parts[place] ?? 'ff', 16),
    0,
  );
  return brightness < 128 ? PrimaryColour.White : PrimaryColour.Midnight;
}

import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';

const { ActiveBlue, FireOrange, IceBlue, Midnight, Pink, WarmYellow, White } = PrimaryColour;
const { Beige, BeigeDark, DarkBlue, MidBlue, Orange, PurpleBlue, Turquoise } = SecondaryColour;

/** What is behind a figure: two colours from corner to corner, and the sun before them. */
export const gradients = {
  ocean: { from: ActiveBlue, to: MidBlue, sun: IceBlue },
  flame: { from: FireOrange, to: Orange, sun: WarmYellow },
  night: { from: DarkBlue, to: Midnight, sun: PurpleBlue },
  blush: { from: Pink, to: FireOrange, sun: WarmYellow },
  lagoon: { from: Turquoise, to: MidBlue, sun: IceBlue },
  sand: { from: BeigeDark, to: WarmYellow, sun: Beige },
  cream: { from: WarmYellow, to: Pink, sun: White },
  ice: { from: IceBlue, to: ActiveBlue, sun: White },
} as const;

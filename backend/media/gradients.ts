import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';

const { ActiveBlue, FireOrange, IceBlue, Midnight, Pink, WarmYellow } = PrimaryColour;
const { Beige, BeigeDark, DarkBlue, MidBlue, Orange, PurpleBlue, Turquoise } = SecondaryColour;

/** What is behind a figure: two colours from corner to corner, and the sun before them. */
export const gradients = {
  ocean: { from: ActiveBlue, to: MidBlue, sun: IceBlue },
  flame: { from: FireOrange, to: Orange, sun: WarmYellow },
  night: { from: DarkBlue, to: Midnight, sun: PurpleBlue },
  blush: { from: Pink, to: FireOrange, sun: WarmYellow },
  lagoon: { from: Turquoise, to: MidBlue, sun: IceBlue },
  sand: { from: BeigeDark, to: WarmYellow, sun: Beige },
  // A white sun would leave nothing but corners on a white page.
  cream: { from: WarmYellow, to: Pink, sun: Beige },
  ice: { from: IceBlue, to: ActiveBlue, sun: '#E8F9FC' },
} as const;

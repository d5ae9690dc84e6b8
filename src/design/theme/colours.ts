/**
 * Holds the colours in three groups, given out singly and together as `THEME_COLOUR`, with one
 * flat list of their names.
 */
const Primary = {
  ActiveBlue: '#00C3D7',
  Midnight: '#002135',
  FireOrange: '#FF643C',
  WarmYellow: '#FFEBCA',
  IceBlue: '#CCF3F7',
  White: '#FFFFFF',
  Black: '#000000',
  Pink: '#FFB4A0',
} as const;

/**
 * Where a colour has eight digits, the last two are its opacity: hex 50 is 80 of 255, about 31%,
 * so what lies beneath shows through.
 */
const Secondary = {
  Orange: '#FFB428',
  Green: '#32BE46',
  GreenLightOpaque: '#32BE4650',
  Turquoise: '#00DCAA',
  TurquoiseLightOpaque: '#00DCAA50',
  DarkBlue: '#00506E',
  PurpleBlue: '#86a9e7',
  NightDark: '#001826',
  MidBlue: '#008CAA',
  Beige: '#F5EDE1',
  BeigeDark: '#DAD1C2',
} as const;

/**
 * `Gray` is `OriginalGray` at about half its opacity, hex 80 being 128 of 255.
 */
const Grays = {
  OriginalGray: '#809099',
  Gray: '#80909980',
  LighterGray: '#E5E8EA',
  BleakGray: '#F2F5F7',
  GrayMedium: '#BFC7CB',
} as const;

export { Grays as GraysColour, Primary as PrimaryColour, Secondary as SecondaryColour };

export const THEME_COLOUR = { Primary, Secondary, Grays } as const;

/**
 * The names of all three groups. Nothing ties this list to them, so a new colour has to be entered
 * here as well.
 */
export const COLOUR_NAME = {
  ActiveBlue: 'ActiveBlue',
  Midnight: 'Midnight',
  FireOrange: 'FireOrange',
  WarmYellow: 'WarmYellow',
  IceBlue: 'IceBlue',
  White: 'White',
  Black: 'Black',
  Orange: 'Orange',
  Green: 'Green',
  GreenLightOpaque: 'GreenLightOpaque',
  Turquoise: 'Turquoise',
  TurquoiseLightOpaque: 'TurquoiseLightOpaque',
  OriginalGray: 'OriginalGray',
  Gray: 'Gray',
  GrayMedium: 'GrayMedium',
  BleakGray: 'BleakGray',
  LighterGray: 'LighterGray',
  Pink: 'Pink',
  DarkBlue: 'DarkBlue',
  PurpleBlue: 'PurpleBlue',
  NightDark: 'NightDark',
  MidBlue: 'MidBlue',
  Beige: 'Beige',
  BeigeDark: 'BeigeDark',
} as const;
export type COLOUR_NAME = keyof typeof COLOUR_NAME;

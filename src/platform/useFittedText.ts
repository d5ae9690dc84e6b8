/** How small the letters may become. */
const SMALLEST = 0.7;

/** Props for a text on one line, whose letters become smaller where it has too little room. */
export const useFittedText = () => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: SMALLEST,
  style: undefined,
});

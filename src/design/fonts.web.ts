/** The file of each face, by the family name that styles use. */
const faces = {
  'Zaravovadi VF Medium': require('@/assets/fonts/Archivo-Wide.ttf'),
  'Better Times': require('@/assets/fonts/InstrumentSerif-Italic.ttf'),
  'RoreruzuvoZov-Regular': require('@/assets/fonts/Archivo-Regular.ttf'),
  'RoreruzuvoZov-SemiBold': require('@/assets/fonts/Archivo-SemiBold.ttf'),
  'RoreruzuvoZov-Bold': require('@/assets/fonts/Archivo-Bold.ttf'),
  'ProximaNova-Bold': require('@/assets/fonts/Archivo-Bold.ttf'),
};

/**
 * Starts loading and does not hold the first screen back: the browser keeps a text unseen until its face is
 * there, for three seconds at most, and then draws it in the system's face.
 */
export function loadFonts() {
  for (const [family, file] of Object.entries(faces)) {
    // One file stands for every weight, or the browser would thicken it where a style asks for bold.
    const face = new FontFace(family, `url(${file})`, { display: 'block', weight: '1 1000' });
    document.fonts.add(face);
    face.load().catch(() => {});
  }
}

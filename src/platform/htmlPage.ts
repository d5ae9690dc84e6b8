import faces from '@/assets/fonts/packedFaces.json';

const face = (name: keyof typeof faces, weights: string) =>
  `@font-face {
    font-family: Archivo;
    font-weight: ${weights};
    src: url(data:font/woff2;base64,${faces[name]});
  }`;

/**
 * A page around HTML that may be a whole page itself. What it says about its looks wins. The page has no access to
 * the app's files, so it brings the app's face along.
 */
export const htmlPage = (html: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  ${face('regular', '1 500')}
  ${face('bold', '501 1000')}
  body { display: flow-root; margin: 0; color: #002135; font: 15px/22px Archivo, sans-serif; }
  a { color: #00506E; }
  img, video, iframe { max-width: 100%; }
</style>
${html}`;

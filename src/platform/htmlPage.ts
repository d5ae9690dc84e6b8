/** A page around HTML that may be a whole page itself. What it says about its looks wins. */
export const htmlPage = (html: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { display: flow-root; margin: 0; color: #002135; font: 15px/22px system-ui, sans-serif; }
  a { color: #00506E; }
  img, video, iframe { max-width: 100%; }
</style>
${html}`;

/** Script: how high the content of the page is. */
export const CONTENT_HEIGHT = 'Math.max(document.body.offsetHeight, document.body.scrollHeight)';
/** Script: the page lies in a view of its own height, and never scrolls. */
export const STOP_SCROLLING = 'document.body.style.overflow = "hidden"';

/*
 * Follows the cards of one member from each list: every picture must come as a PNG, and every read
 * must open and show a picture too.
 */
import { createApp } from '../app';

test.each(['1204', '5731'])(
  'the content cards of member %s have their pictures, and the reads theirs',
  async (member) => {
    const app = createApp();
    const cards = await (await app.request(`/messaging/content-cards?user=${member}`)).json();
    expect(cards.length).toBeGreaterThan(0);
    for (const { url, image, extras } of cards) {
      // The weekend section has no image of its own, so a card without one is allowed.
      const pictures = image ? [image] : [];
      if (extras.type === 'fullscreen_webview') {
        const story = await app.request(url);
        expect(story.status).toBe(200);
        // A page without a picture adds '/none', so it is checked like the others instead of being
        // passed over.
        pictures.push(/<img src="([^"]+)"/.exec(await story.text())?.[1] ?? '/none');
      }
      for (const picture of pictures) {
        expect((await app.request(picture)).headers.get('Content-Type')).toBe('image/png');
      }
    }
  },
  // All these pictures are drawn for the first time.
  30_000,
);

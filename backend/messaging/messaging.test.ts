import { createApp } from '../app';

test.each(['1204', '5731'])(
  'every content card of member %s has its picture and opens its story',
  async (member) => {
    const app = createApp();
    const cards = await (await app.request(`/messaging/content-cards?user=${member}`)).json();
    expect(cards.length).toBeGreaterThan(0);
    for (const { url, image } of cards) {
      const story = await app.request(url);
      expect(story.status).toBe(200);
      const [, cover = ''] = /<img src="([^"]+)"/.exec(await story.text()) ?? [];
      for (const picture of [image, cover]) {
        expect((await app.request(picture)).headers.get('Content-Type')).toBe('image/png');
      }
    }
  },
);

import { createApp } from '../app';

test('every content card has its picture and opens its story', async () => {
  const app = createApp();
  const cards = await (await app.request('/messaging/content-cards')).json();
  expect(cards.length).toBeGreaterThan(0);
  for (const { url, image } of cards) {
    const story = await app.request(url);
    expect(story.status).toBe(200);
    const [, cover = ''] = /<img src="([^"]+)"/.exec(await story.text()) ?? [];
    for (const picture of [image, cover]) {
      expect((await app.request(picture)).headers.get('Content-Type')).toBe('image/png');
    }
  }
});

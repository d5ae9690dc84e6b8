import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { type Env, type Feature, signedIn } from '../feature';
import { keepPicture } from './keepPicture';

const media = new Hono<Env>();
const fitness = new Hono<Env>();
/** The pictures that members send. */
export const uploads: Feature = { media, fitness };

fitness.post('/upload/single-image', async (c) => {
  signedIn(c);
  const { image } = await c.req.parseBody();
  if (!(image instanceof File)) throw new HTTPException(400, { message: 'There is no picture.' });
  return c.json({ imageUrl: keepPicture(c.var.data.uploads, image) });
});

media.get('/uploads/:id', (c) => {
  const picture = c.var.data.uploads.get(c.req.param('id'));
  if (!picture) return c.notFound();
  const type = picture.type === 'jpeg' ? 'image/jpeg' : picture.type;
  return c.body(picture.stream(), 200, { 'Content-Type': type });
});

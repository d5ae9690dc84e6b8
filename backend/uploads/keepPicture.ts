import { randomUUID } from 'node:crypto';
import { HTTPException } from 'hono/http-exception';

/** Keeps a picture that a member sent, and gives the path under which it is served. */
export function keepPicture(uploads: Map<string, File>, picture: File) {
  // The app names a recipe's photo by the bare "jpeg".
  if (!/^(image\/(jpeg|png|webp|gif|heic)|jpeg)$/.test(picture.type)) {
    throw new HTTPException(400, { message: 'This is not a picture.' });
  }
  const id = randomUUID();
  uploads.set(id, picture);
  return `/media/uploads/${id}`;
}

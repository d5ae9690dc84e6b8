/*
 * Serves the content cards for the member in the user query, or those for beginners without one,
 * and passes on the story pages.
 */
import { Hono } from 'hono';
import type { Env, Feature } from '../feature';
import { contentCardsFor } from './contentCards';
import { storyPages } from './storyPages';

const messaging = new Hono<Env>();
/** Stands in for the messaging service. */
export const messages: Feature = { messaging, media: storyPages };

messaging.get('/content-cards', (c) => c.json(contentCardsFor(c.req.query('user'))));

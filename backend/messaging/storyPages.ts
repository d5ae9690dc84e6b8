/*
 * Serves each story as a small HTML page: the name in the path picks the entry, and an unknown
 * name is answered with not found.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../feature';
import { type StoryName, stories, storyCover } from './stories';

export const storyPages = new Hono<Env>();

storyPages.get('/stories/:name', (c) => {
  const name = c.req.param('name');
  // Asks for own keys only, so an inherited name such as 'toString' does not pass for a story. The
  // cast relies on this check.
  return Object.hasOwn(stories, name) ? c.html(page(name as StoryName)) : c.notFound();
});

/**
 * The html helper escapes plain strings put into it but keeps nested html pieces as markup, which
 * is why each paragraph is wrapped with it as well.
 */
const page = (name: StoryName) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${stories[name].title}</title>
  <style>
    body { margin: 0; font: 17px/1.6 system-ui, sans-serif; color: #002135; }
    img { display: block; width: 100%; }
    main { max-width: 34em; margin: auto; padding: 8px 24px 40px; }
    h1 { font-size: 30px; line-height: 1.15; }
  </style>
  <img src="${storyCover(name, 'wide')}" alt="" />
  <main>
    <h1>${stories[name].title}</h1>
    ${stories[name].text.map((paragraph) => html`<p>${paragraph}</p>`)}
  </main>
</html>`;

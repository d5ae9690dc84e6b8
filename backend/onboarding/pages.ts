import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../feature';

/** The pages that the app settings link to. */
export const pages = new Hono<Env>();

const page = (title: string, text: string) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <style>
    body { max-width: 36em; margin: auto; padding: 24px; font: 16px/1.5 sans-serif; color: #002135; }
  </style>
  <h1>${title}</h1>
  <p>${text}</p>
</html>`;

const PAGES: Record<string, ReturnType<typeof page>> = {
  terms: page(
    'Terms of service',
    'Train with care: warm up, choose weights you control, and stop when something hurts. Ask a doctor first if you are pregnant, injured or under treatment.',
  ),
  privacy: page(
    'Privacy policy',
    'This is a demo. What you enter stays in the memory of the back end on this machine and is gone when it stops.',
  ),
  support: page(
    'Support',
    'This is a demo without a support team. The README of the project tells how it runs.',
  ),
  'your-data': page(
    'Your data',
    'To delete everything you entered in this demo, stop the back end on this machine.',
  ),
};

pages.get('/pages/:name', (c) => {
  const found = PAGES[c.req.param('name')];
  return found ? c.html(found) : c.notFound();
});

/*
 * Serves one page of common questions and answers as a Hono app of its own, which index.ts hands
 * over as the media part of the forum feature. The picture and the answers are made once, when the
 * module loads, and the route fills them into the template.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../feature';
import { cover } from '../media/cover';

/** Where the tag "Get help" leads. */
export const helpPage = new Hono<Env>();

const picture = cover({
  shape: 'wide',
  gradient: 'lagoon',
  figure: 'woman-gesturing-ok-medium',
  beside: ['sparkles', 'red-heart'],
});

/**
 * Pairs of question and answer, in the order in which the page shows them. They are plain text:
 * markup in them would be escaped and shown as it is written.
 */
const answers = [
  [
    'Something in the app does not work',
    'Close it and open it again. If it is still there, tell us in the profile under “Support” what you have pressed and what you have seen.',
  ],
  [
    'I would like another program',
    'You can change it whenever you like: open your program on the home screen, and choose another one.',
  ],
  [
    'It hurts',
    'Stop. The forum is a good place for questions, but it cannot look at your knee. A doctor or a physiotherapist can.',
  ],
  [
    'Somebody was unkind',
    'Report the post. A human being from our team reads every report, usually on the same day.',
  ],
];

// The link in tags.ts is /media/forum/help, so this path meets it only if the app is mounted below
// /media. The inner html templates are needed because Hono escapes plain strings but leaves the
// results of html as they are.
helpPage.get('/forum/help', (c) =>
  c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Get help</title>
  <style>
    body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #002135; }
    img { display: block; width: 100%; }
    main { max-width: 34em; margin: auto; padding: 8px 24px 40px; }
    h1 { font-size: 28px; line-height: 1.15; }
    h2 { margin: 28px 0 4px; font-size: 18px; }
    p { margin: 0; }
  </style>
  <img src="${picture}" alt="" />
  <main>
    <h1>How can we help?</h1>
    ${answers.map(([question, answer]) => html`<h2>${question}</h2><p>${answer}</p>`)}
  </main>
</html>`),
);

/*
 * Builds the HTML pages of the sign-in, one to choose an account and one for errors, in a common
 * frame. The html tag escapes plain strings but puts in pieces already made with it unchanged.
 * Content must therefore be built with html, or its tags would show up as text.
 */
import { html } from 'hono/html';

/**
 * The address goes into an href, where its ampersands are escaped; a browser turns them back when
 * it follows the link.
 */
type Choice = { label: string; address: string };

const page = (title: string, content: unknown) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <link rel="icon" href="data:," />
  <style>
    body { display: grid; place-items: center; min-height: 100vh; margin: 0; background: linear-gradient(#ccf3f7, #ffffff 70%); color: #002135; font: 16px/24px system-ui, sans-serif; }
    main { box-sizing: border-box; width: min(100vw - 32px, 400px); padding: 32px 24px; border-radius: 24px; background: #ffffff; box-shadow: 0 12px 40px #00213522; text-align: center; }
    h1 { margin: 0 0 4px; font-size: 24px; line-height: 30px; }
    p { margin: 0 0 24px; color: #5b6c76; }
    a { display: block; margin-top: 12px; padding: 12px; border: 1px solid #bfc7cb; border-radius: 24px; color: inherit; font-weight: 600; text-decoration: none; }
    a:hover, a:focus-visible { border-color: #00c3d7; background: #f2f5f7; }
    a.quiet { border-color: transparent; color: #5b6c76; font-weight: 400; }
  </style>
  <main>
    <h1>${title}</h1>
    ${content}
  </main>
</html>`;

/** Where a visitor chooses the account with which she signs in. */
export const signInPage = (provider: string, accounts: Choice[], cancel: string) =>
  page(
    `Sign in with ${provider}`,
    html`<p>Choose an account to go on to Rivazuru</p>
      ${accounts.map(({ label, address }) => html`<a role="button" href="${address}">${label}</a>`)}
      <a role="button" class="quiet" href="${cancel}">Cancel</a>`,
  );

/**
 * Carries no link back, and leaves the HTTP status to the caller.
 */
export const errorPage = (reason: string) => page('This does not work', html`<p>${reason}</p>`);

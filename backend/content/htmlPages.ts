/*
 * Serves a ready-made HTML page by its id, with styles, text and script in one string. The picture
 * paths get the origin of the current request in front, because the page is shown from a string
 * and has no address of its own to resolve them against. Taps go back to the app as JSON messages.
 */
import type { Context } from 'hono';
import type { Env } from '../feature';
import { cover } from '../media/cover';

/**
 * The script stands last, yet the buttons can call `lead`, since their handlers look it up only
 * when tapped. `ReactNativeWebView` is put there by the web view of the app, so in an ordinary
 * browser the buttons fail.
 */
const fuelUp = (origin: string) => `
<style>
  body { margin: 0; background: #fff; }
  main { padding: 4px 20px 32px; }
  img { display: block; width: 100%; }
  h1 { font-size: 28px; line-height: 32px; margin: 20px 0 8px; }
  button { display: block; width: 100%; margin-top: 12px; padding: 15px; border: 0; border-radius: 26px;
    font: bold 15px Archivo, sans-serif; text-transform: uppercase; color: #fff; background: #002135; }
  button.light { color: #002135; background: #CCF3F7; }
</style>
<img alt="" src="${origin}${cover({ shape: 'wide', gradient: 'blush', figure: 'green-salad', beside: ['lemon', 'avocado'] })}">
<main>
  <h1>Fuel up for a strong week</h1>
  <p>Training breaks you down a little. Food builds you up again, a bit stronger each time. Three plates a day, one hand of protein on each, and colours for the rest.</p>
  <p>Not sure where to begin? Take the curry. It is on the table after half an hour, and tastes even better the next day.</p>
  <button onclick="lead({ screen: 'Nutrition' })">See all recipes</button>
  <button onclick="lead({ screen: 'Meal', params: { meal: { id: 'nutrition-meal-chickpea-and-spinach-curry' } } })">Cook the curry</button>
  <button class="light" onclick="lead({ url: 'https://rivazuru.example/fuel' })">Read more on our website</button>
</main>
<script>
  const lead = (way) =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'navigation', ...way }));
</script>`;

/** Pages that editors write. They name their pictures with the whole address. */
export const htmlPage = ({ pageId }: { pageId: string }, c: Context<Env>) =>
  pageId === 'fuel-up' ? { html: fuelUp(new URL(c.req.url).origin) } : null;

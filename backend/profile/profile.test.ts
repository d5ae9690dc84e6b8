/*
 * Checks that a completed workout raises the event counts, working directly on the data, and that
 * photo entries can be deleted only by their owner, going through the app.
 */
import { createApp } from '../app';
import { firstData } from '../features';
import { completeUnplanned } from '../planner/completion';
import { eventCounts } from './events';

const MEMBER = 1204;

test('a finished workout counts in every period that holds it', () => {
  const data = firstData();
  const now = Date.now();
  // The period reaches a day ahead, because the workout is completed slightly after now was read.
  const today = { startDateTime: String(now - 86_400_000), endDateTime: String(now + 86_400_000) };
  const ever = { startDateTime: null, endDateTime: null };
  // A function, as the counts are needed before and after the completion.
  const counts = () =>
    eventCounts(data, MEMBER, { types: ['workout_complete'], periods: [today, ever] })
      .workout_complete ?? [];

  const before = counts();
  completeUnplanned(data, MEMBER, 2001);
  // Compared with the counts from before, since the first data may already hold workouts.
  expect(counts()).toEqual(before.map((count) => count + 1));
});

test("nobody reaches another member's photos", async () => {
  const app = createApp();
  // Signs in anew for each request, so the email alone decides who is asking.
  const send = async (email: string, method: string, path: string, body?: object) => {
    const signedIn = await app.request('/fitness/api/v1/auth', {
      method: 'POST',
      body: JSON.stringify({ username: email, password: 'training1' }),
    });
    const { authenticationResult } = await signedIn.json();
    const headers = { Authorization: `Bearer ${authenticationResult.idToken}` };
    return app.request(`/api/users/progress-items/${path}`, {
      method,
      headers,
      body: body && JSON.stringify(body),
    });
  };

  const [newest] = await (await send('member@example.com', 'GET', '')).json();
  expect(await (await send('second@example.com', 'GET', '')).json()).toBeNull();
  expect((await send('second@example.com', 'DELETE', `${newest.id}/`)).status).toBe(404);
  // Comes last: the owner can still delete the entry, so the refused attempt left it there.
  expect((await send('member@example.com', 'DELETE', `${newest.id}/`)).status).toBe(204);
});

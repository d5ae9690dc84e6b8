/*
 * Serves the signed-in member's notifications over REST: a paged list, marking one or all as read,
 * and her settings. Handlers reach the shared store through ofMember or settingsOf, which pick by
 * her id. Marking changes the stored records in place, and countUnread must follow, because
 * num_notifications is a kept number.
 */
import { type Context, Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import type { Notification } from './firstNotifications';

const PAGE_SIZE = 10;

const rest = new Hono<Env>();
/** What happened in the forum that concerns a member, and what she wants to hear of it. */
export const notifications: Feature = { rest };

/**
 * The array is new but its objects are the stored ones, so setting read on them lasts.
 */
const ofMember = (c: Context<Env>) => {
  const { id } = signedIn(c);
  return c.var.data.notifications.filter(({ member }) => member === id);
};

rest.get('/notifications/', (c) => {
  const all = ofMember(c);
  // A missing, zero or non-numeric page becomes 1, and a negative one is raised to 1.
  const page = Math.max(1, Number(c.req.query('page')) || 1);
  const address = (number: number) => {
    // With 12 notifications page 2 starts at 10 and exists; page 3 would start at 20, so its
    // address is null.
    const isThere = number >= 1 && (number - 1) * PAGE_SIZE < all.length;
    return isThere ? `${new URL(c.req.url).origin}/api/notifications/?page=${number}` : null;
  };
  return c.json({
    count: all.length,
    next: address(page + 1),
    previous: address(page - 1),
    results: all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(shown),
  });
});

const shown = ({ member: _member, ...notification }: Notification) => notification;

rest.post('/notifications/mark-all-read/', (c) => {
  for (const notification of ofMember(c)) notification.read = true;
  countUnread(c);
  return c.json({ detail: 'All read.' });
});

rest.get('/notifications/settings', (c) => c.json({ settings: settingsOf(c) }));

rest.patch('/notifications/settings', async (c) => {
  const { settings } = await c.req.json();
  // Assigning into the stored object leaves switches that were not sent as they were.
  return c.json({ settings: Object.assign(settingsOf(c), settings) });
});

function settingsOf(c: Context<Env>) {
  const { id } = signedIn(c);
  const { notificationSettings } = c.var.data;
  const settings = notificationSettings.get(id) ?? {
    TAGGED_IN_POST: true,
    REPLY_TO_COMMENT: true,
    COMMENT_ON_POST: true,
    LIKED_POST: true,
    TAGGED_IN_COMMENT: true,
    BRAZE_PUSH_NOTIFICATION: true,
  };
  // Stored even on a first read, so that a later PATCH changes an object the map holds.
  notificationSettings.set(id, settings);
  return settings;
}

rest.patch('/notifications/:id/', async (c) => {
  const notification = ofMember(c).find(({ id }) => String(id) === c.req.param('id'));
  if (!notification) return c.notFound();
  notification.read = (await c.req.json()).read;
  countUnread(c);
  return c.json(shown(notification));
});

function countUnread(c: Context<Env>) {
  signedIn(c).num_notifications = ofMember(c).filter(({ read }) => !read).length;
}

/*
 * Lets a signed-in member list, add and change her own phones. Every handler takes the member from
 * the token, never from the body, and works on the one `devices` list in the back end's data. What
 * goes out passes through `shown`.
 */
import { Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';

export type Device = {
  member: number;
  registration_id: string;
  type: 'android' | 'ios';
  active: boolean;
};

const rest = new Hono<Env>();
/** The phones that members get push messages on. */
export const devices: Feature = { rest };

/**
 * Leaves out the owner's id, which is only for matching.
 */
const shown = ({ member: _member, ...device }: Device) => device;

rest.get('/users/devices/', (c) => {
  const { id } = signedIn(c);
  return c.json(c.var.data.devices.filter(({ member }) => member === id).map(shown));
});

rest.post('/users/devices/', async (c) => {
  const { id } = signedIn(c);
  const { registration_id, type } = await c.req.json();
  const device: Device = { member: id, registration_id, type, active: true };
  c.var.data.devices.push(device);
  return c.json(shown(device), 201);
});

rest.patch('/users/devices/:token/', async (c) => {
  const { id } = signedIn(c);
  // Both owner and token must fit, so another member's phone gives 404.
  const device = c.var.data.devices.find(
    ({ member, registration_id }) => member === id && registration_id === c.req.param('token'),
  );
  if (!device) return c.notFound();
  const { registration_id, type, active } = await c.req.json();
  return c.json(shown(Object.assign(device, { registration_id, type, active })));
});

import { Athlete } from './Athlete';
import { Diary, differences } from './Diary';
import { type Person, Phone } from './Phone';
import { Random } from './random';
import { Server, TROUBLES } from './Server';

export const MEMBER: Person = { id: 5731, email: 'second@example.com', token: 'web-second' };
export const OTHER: Person = { id: 1204, email: 'member@example.com', token: 'web-member' };

const STEPS = 30;

type World = { phone: Phone; server: Server; random: Random };

/** Lets members train with all that can happen to a phone. Gives what the server then holds wrongly. */
export async function tellStory(seed: number) {
  const server = new Server();
  const world = { server, phone: new Phone(server), random: new Random(seed) };
  await world.phone.start();

  // What a member leaves unsent on another's phone is not kept for her. It must not become the other's either.
  if (world.random.chance(0.3)) await train(OTHER, world);
  const compare = await train(MEMBER, world);
  await comeToRest(world);
  const faults = await compare();
  await world.phone.end();
  return faults;
}

/** Gives a function that compares what she did with what the server holds. */
async function train(person: Person, world: World) {
  const { phone, server } = world;
  const plans = await server.plan(person.token, [2001, 2002, 2101, 2001]);
  const before = await server.training(person.email);
  await phone.signIn(person);
  const diary = new Diary();
  const athlete = new Athlete(world, diary, plans);
  for (let step = 0; step < STEPS; step++) await take(athlete, world);
  return async () => differences(diary, before, await server.training(person.email));
}

/** One thing that she or the world does. What it sets off may still go on when the next one comes. */
async function take(athlete: Athlete, { phone, server, random }: World) {
  jest.setSystemTime(Date.now() + 60_000 + random.below(20 * 60_000));
  const share = random.next();
  if (share < 0.14) await athlete.start();
  else if (share < 0.45) athlete.log();
  else if (share < 0.57) athlete.complete();
  else if (share < 0.6) athlete.leave();
  else if (share < 0.7) phone.setConnection(!server.isReachable);
  else if (share < 0.75) await phone.restart();
  else if (share < 0.82) phone.sync();
  else if (share < 0.9) trouble(server, random, random.pick([0, 0.3, 0.6]));
  else server.deliver();
  if (random.chance(0.6)) await server.settle();
}

/** Lets a share of the requests meet with trouble. */
function trouble(server: Server, random: Random, share: number) {
  server.fateOf = () => (random.chance(share) ? random.pick(TROUBLES) : 'answered');
}

/** A good connection, and time. */
async function comeToRest({ phone, server, random }: World) {
  trouble(server, random, 0);
  server.deliver();
  await server.settle();
  phone.setConnection(true);
  await server.settle();
}

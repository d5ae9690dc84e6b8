import { Athlete } from './Athlete';
import { pass, travelTo } from './clock';
import { Diary, differences } from './Diary';
import { type Person, Phone } from './Phone';
import { Random } from './random';
import { Server, TROUBLES } from './Server';

export const MEMBER: Person = { id: 5731, email: 'second@example.com', token: 'web-second' };
export const OTHER: Person = { id: 1204, email: 'member@example.com', token: 'web-member' };

const STEPS = 60;
const [SECOND, MINUTE, HOUR] = [1000, 60_000, 3_600_000];
const TIME_ZONES = ['UTC', 'Pacific/Auckland', 'America/Los_Angeles', 'Asia/Kolkata'];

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
  travelTo('UTC');
  return faults;
}

/** Gives a function that compares what she did with what the server holds. */
async function train(person: Person, world: World) {
  const { phone, server } = world;
  const plans = await server.plan(person.token, [2001, 2002, 2101, 2001]);
  const before = await server.training(person.email);
  await phone.signIn(person);
  const diary = new Diary();
  const athlete = new Athlete(world, person, diary, plans);
  for (let step = 0; step < STEPS; step++) await take(person, athlete, world);
  return async () => {
    diary.openSession = athlete.openSession;
    return differences(diary, before, await server.training(person.email));
  };
}

type Step = [share: number, take: () => unknown];

/** One thing that she or the world does. What it sets off may still go on when the next one comes. */
async function take(person: Person, athlete: Athlete, { phone, server, random }: World) {
  await pass(random.pick([SECOND, 10 * SECOND, MINUTE, 20 * MINUTE]) + random.below(SECOND));
  const steps: Step[] = [
    [3, () => athlete.start()],
    [40, () => athlete.log()],
    [20, () => athlete.doCircuit()],
    [12, () => athlete.complete()],
    [2, () => athlete.leave()],
    [2, () => athlete.restartPlanned()],
    [3, () => athlete.changeUnits()],
    [10, () => phone.setConnection(!server.isReachable)],
    [4, () => endApp(phone, athlete, () => phone.end())],
    [4, () => endApp(phone, athlete, () => phone.crash())],
    [
      2,
      () =>
        endApp(phone, athlete, () => {
          athlete.complete();
          return server.settle().then(() => phone.crash());
        }),
    ],
    [4, () => phone.comeToFront()],
    [8, () => trouble(server, random, random.pick([0, 0.3, 0.6]))],
    [8, () => server.deliver()],
    [1, () => jest.setSystemTime(Date.now() - random.below(48) * HOUR)],
    [2, () => travelTo(random.pick(TIME_ZONES))],
    [2, () => signOutAndIn(person, athlete, phone)],
  ];
  await random.pickByShare(steps)?.();
  if (random.chance(0.6)) await server.settle();
}

async function endApp(phone: Phone, athlete: Athlete, end: () => unknown) {
  await end();
  athlete.wasInterrupted();
  await phone.start();
  await athlete.openDashboard();
}

async function signOutAndIn(person: Person, athlete: Athlete, phone: Phone) {
  athlete.leave();
  await phone.signOut();
  await pass(HOUR);
  phone.setConnection(true);
  await phone.signIn(person);
}

/** Lets a share of the requests meet with trouble. */
function trouble(server: Server, random: Random, share: number) {
  server.isInTrouble = share > 0;
  server.fateOf = () => (random.chance(share) ? random.pick(TROUBLES) : 'answered');
}

/** A good connection, and time. */
async function comeToRest({ phone, server, random }: World) {
  trouble(server, random, 0);
  server.deliver();
  await server.settle();
  phone.setConnection(true);
  await server.settle();
  for (let minute = 0; minute < 5; minute++) {
    await pass(MINUTE);
    await server.settle();
  }
}

import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';
import { type Env, type Feature, signedIn } from '../feature';
import type { Data } from '../features';
import { shown } from '../planner/planned';
import { challenges as all, competitionOf, datesOf, findChallenge } from './challenges';
import { change, register, shownCompetition, unregister, workoutsIn } from './registrations';
import { challengeTypes } from './schema';
import { newlyCompleted, setSubscribed, statusOf } from './standings';

const rest = new Hono<Env>();

/** A challenge as a member sees it. */
function forMember(data: Data, member: { id: number; profile_image: string }, id: string) {
  const found = findChallenge(id);
  if (!found) return null;
  const { from: _from, days: _days, goal: _goal, subs, ...challenge } = found;
  const status = statusOf(data, member.id, id);
  const isWithPhoto = status.isSubscribed && member.profile_image;
  return {
    ...challenge,
    ...datesOf(found),
    status,
    profilePhotos: [
      ...(isWithPhoto ? [member.profile_image] : []),
      ...(challenge.profilePhotos ?? []),
    ],
    subChallenges: subs?.map(({ record, joined }) => ({
      ...record,
      user_count:
        joined + data.competitionRegistrations.filter(({ sub }) => sub === record.id).length,
    })),
  };
}

type Asked = { challenge?: { challengeId: string } };

/** A record of the change, or nothing where it is refused. */
const subscription =
  (isSubscribed: boolean) =>
  ({ challenge }: Asked, c: Context<Env>) => {
    const { id } = signedIn(c);
    const isChanged = setSubscribed(c.var.data, id, challenge?.challengeId ?? '', isSubscribed);
    const now = new Date(timeNow()).toISOString();
    return isChanged ? { userId: String(id), subscribedAt: now, unsubscribedAt: now } : null;
  };

/** Goals for some weeks, alone or as a competition, and who takes part in them. */
export const challenges: Feature = {
  rest,
  types: challengeTypes,
  resolvers: {
    Challenges: {
      challenge: ({ challengeId }: { challengeId: string }, c) =>
        forMember(c.var.data, signedIn(c), challengeId),
      challenges: (_asked: never, c) => {
        const member = signedIn(c);
        return {
          completedChallenges: newlyCompleted(c.var.data, member.id),
          challenges: all.map(({ id }) => forMember(c.var.data, member, id)),
        };
      },
    },
    Events: {
      subscribeToChallenge: subscription(true),
      unsubscribeFromChallenge: subscription(false),
    },
  },
};

const COMPETITIONS = '/workouts/competition-challenges';

const registrationsOf = (c: Context<Env>) => {
  const { id } = signedIn(c);
  return c.var.data.competitionRegistrations.filter(({ member }) => member === id);
};

function asked(c: Context<Env>) {
  const found = registrationsOf(c).find(({ id }) => String(id) === c.req.param('id'));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

rest.get(`${COMPETITIONS}/registrations/`, (c) => c.json(registrationsOf(c).map(shownCompetition)));
rest.post(`${COMPETITIONS}/registrations/`, async (c) => {
  const { id } = signedIn(c);
  return c.json(shownCompetition(register(c.var.data, id, await c.req.json())), 201);
});
rest.patch(`${COMPETITIONS}/registrations/:id{\\d+}/`, async (c) => {
  const { data } = c.var;
  const registration = asked(c);
  const { member } = registration;
  const former = competitionOf(registration.sub);
  const isFinished = former && statusOf(data, member, former.id).isBadgeEarned;
  change(data, registration, await c.req.json());
  // She takes part in one at a time, and keeps what she has finished.
  if (former && !isFinished && former !== competitionOf(registration.sub)) {
    setSubscribed(data, member, former.id, false);
  }
  return c.json(shownCompetition(registration));
});
rest.post(`${COMPETITIONS}/registrations/:id{\\d+}/unregister/`, (c) => {
  unregister(c.var.data, asked(c));
  return c.json({ detail: 'You have left the challenge.' });
});
rest.get(`${COMPETITIONS}/registrations/:id{\\d+}/user_workouts/`, (c) =>
  c.json(workoutsIn(c.var.data.planner, asked(c)).map(shown)),
);

rest.get(`${COMPETITIONS}/user-profile-pictures/`, (c) => {
  signedIn(c);
  return c.json(
    Object.fromEntries(
      all.flatMap(({ id, profilePhotos }) => (profilePhotos ? [[id, profilePhotos]] : [])),
    ),
  );
});

import type { UserProfile } from '@/services/profile/UserProfile';
import { storeProfileData } from '@/store/offlineData/profileData';
import { finishWorkout } from '../completions';
import { fakeClock } from './clock';
import { Phone } from './Phone';
import { Server } from './Server';
import { MEMBER } from './tellStory';

/** A member with her phone, and what she does with it in a short test. */
export async function atTheGym() {
  fakeClock('2025-03-03T18:00');
  const server = new Server();
  const phone = new Phone(server);
  await phone.start();
  await phone.signIn(MEMBER);

  return {
    server,
    phone,

    setUnits(default_metric_unit: `${UserProfile['default_metric_unit']}`) {
      const { profileData } = phone.store.getState().offlineData;
      phone.store.dispatch(
        storeProfileData({ ...profileData, default_metric_unit } as UserProfile),
      );
    },

    finish(workoutId: number, isOffline: boolean, userWorkoutId?: number) {
      const endDate = new Date().toISOString();
      return phone.store.dispatch(finishWorkout({ workoutId, userWorkoutId, endDate }, isOffline));
    },

    /** What the server has of the squats: by session, the workout with its sets and note. */
    async squatsOnServer() {
      const { sessions } = await server.training(MEMBER.email);
      return sessions
        .flatMap(({ workoutId, exercises }) =>
          exercises
            .filter(({ exerciseId }) => exerciseId === 'exercise::102')
            .map(({ sets, notes }) => {
              const texts = sets.map(({ weight, reps, unit }) => `${weight} ${unit} x ${reps}`);
              return [workoutId, ...texts, notes].filter(Boolean).join(' ');
            }),
        )
        .sort();
    },

    /** The workout whose session is open on the server, with the player's snapshot. */
    async openSession() {
      const { sessions } = await server.training(MEMBER.email);
      const open = sessions.filter(({ isOpen }) => isOpen);
      return open.map(({ workoutId, sessionData }) => [workoutId, sessionData].join(' '));
    },

    /** The requests for an address since the last call. */
    asked: (address: string) =>
      server.requests
        .splice(0)
        .filter(({ path }) => path.includes(address))
        .map(({ method, body }) => `${method} ${body}`),
  };
}

/** What the weight tracker saves of a goblet squat: a weight and reps, as "10 x 8", and a note. */
export function squats(workoutId: number, set: string, note = '') {
  const [weight, reps] = set.split(' x ');
  return {
    workoutId,
    exerciseId: 102,
    exerciseName: 'Goblet squat',
    exerciseGroup: 'WORKOUT',
    exerciseType: null,
    workoutExerciseId: 1,
    sets: [{ weight, reps: Number(reps) }],
    notes: note ? [{ content: note }] : [],
    setsMeta: { created_at: Date.now() },
  };
}

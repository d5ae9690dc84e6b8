import '../index';
import { AppRegistry } from 'react-native';
import { screens } from '@/app/navigation/routes/screens';
import { controlBackend } from '../e2e/controlBackend';
import { dragDown, pause, see, tap, type } from './finger';
import { complaints, cutOut } from './native/answers';

test('a member looks at her meals, changes her picture and trains', async () => {
  // In a fresh clone they take longer than the app waits for an answer.
  for (const { screen } of Object.values(screens)) await screen();
  const [name] = AppRegistry.getAppKeys().slice(-1);
  AppRegistry.runApplication(name as string, { rootTag: 1 });

  await tap('landingLoginBtn');
  await type('loginEmailInput', 'member@example.com');
  await type('loginPWInput', 'training1');
  await tap('loginBtn');

  await tap('NUTRITION');
  await tap('Meal Plan');
  await see('totalCalories');

  await tap('DASHBOARD');
  await tap('profileBtn');
  await tap('Edit profile');
  await tap('Change photo');
  await tap('Choose From Gallery');
  await see('Move and Scale');
  dragDown(1000);
  await tap('Confirm');

  await tap('Back');
  await tap('Back');
  await tap('Core & Conditioning');
  await tap('startWorkoutBtn');
  await tap('initialCountDown');
  await tap('nextExerciseBtn');
  await see('Exercise 2/4');

  // What follows late counts too.
  await pause(1000);
  expect(complaints).toEqual([]);
  expect(cutOut).toEqual([{ originX: 0, originY: 0, width: 1200, height: 1200 }]);
  const { requests } = controlBackend('http://localhost:4000');
  expect(await requests({ method: 'PATCH' })).toMatchObject([
    { body: { profile_image: { type: 'image/jpeg', size: 3 } } },
  ]);
  const [saved] = (await requests({ operation: 'updateSession' })).slice(-1);
  const sessionData = expect.stringContaining('"activeSetIndexMap":{"WARM_UP":');
  expect(saved).toMatchObject({ body: { variables: { sessionData } } });
});

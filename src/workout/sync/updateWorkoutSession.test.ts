import { saveCognitoToken } from '@/services/api/tokens';
import { onAppConnectivityChange } from '@/store/general';
import { store } from '@/store/store';
import { Server } from './stories/Server';
import { OTHER } from './stories/tellStory';
import { updateWorkoutSession } from './updateWorkoutSession';

test('the older completion goes out when its caller says so, and never offline', async () => {
  const server = new Server();
  await saveCognitoToken(OTHER.token);
  const { dispatch } = store;
  const complete = jest.fn<void, [() => void]>();

  await dispatch(updateWorkoutSession(2001, complete));
  expect(server.requests).toHaveLength(0);
  complete.mock.calls[0]?.[0]();
  await server.settle();
  expect(server.requests[0]?.path).toContain('/workouts/2001/complete_workout/');

  dispatch(onAppConnectivityChange(false));
  await dispatch(updateWorkoutSession(2001, complete));
  expect(complete).toHaveBeenCalledTimes(1);
});

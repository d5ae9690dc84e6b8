import { getAudioNameForGroup, getAudioNameForTime, getAudioSlugForWorkout } from './audioCueNames';

test.each([
  [0.5, ''],
  [45, '45seconds'],
  [58, '1minutes'],
  [61, '1minutes'],
  [63, '63seconds'],
  [90, '90seconds'],
  [93, ''],
  [102, ''],
  [120, '2minutes'],
  [150, '2ahalfminutes'],
  [178, '3minutes'],
])('the cue for %d seconds', (seconds, cue) => {
  expect(getAudioNameForTime(seconds)).toBe(cue);
});

test.each([
  ['STRETCH_AND_RECOVER', 'stretches'],
  ['Rounds', 'round1'],
  ['CIRCUIT_ONE', 'circuit1'],
  ['Circuit Three', 'circuit3'],
  ['Circuit 1', 'circuit1'],
  ['CIRCUIT', 'circuit'],
  ['WARM_UP', 'warmup'],
  [undefined, ''],
])('the cue for the group %s', (group, cue) => {
  expect(getAudioNameForGroup(group)).toBe(cue);
});

test('the lead trainer has a word of her own', () => {
  const slugOf = (first_name: string) => getAudioSlugForWorkout({ trainer: { first_name } });
  expect([slugOf('Derud'), slugOf('Coria')]).toEqual(['audio', 'coria']);
  expect(getAudioSlugForWorkout({})).toBeUndefined();
});

/*
 * Checks how the segments of a link become typed parameters, and which names and links are left
 * out.
 */
import { processUrlForDeepLink } from './processUrlForDeepLink';

// Numbers are cut to whole ones, so 3.5 gives 3. A parsed 0 falls through to the decoded text,
// which is why week=0 gives '0'.
test.each([
  ['week=3', { week: 3 }],
  ['week=0', { week: '0' }],
  ['id=-5', { id: -5 }],
  ['speed=3.5', { speed: 3 }],
  ['flag=true', { flag: true }],
  ['name=Full%20Body', { name: 'Full Body' }],
  ['name=100%', { name: 100 }],
  ['name=half%', { name: 'half%' }],
  ['ref=12abc', { ref: '12abc' }],
  ['x=a=b', { x: 'a' }],
  ['page=https://example.com/id=5', { page: 'https:', id: 5 }],
  ['1+category=abs', { category: 'abs' }],
  ['workout=~obj/workout-id=7', { workout: { id: 7 } }],
  ['workout-id=7', {}],
  ['a-b-c=1', {}],
  ['x=~obj/x-__proto__=1/__proto__-polluted=1/constructor=1', { x: {} }],
  ['', {}],
])('a link with %s', (segments, params) => {
  const target = processUrlForDeepLink(`rivazuru://DeepLink/Workouts/${segments}`);
  expect(target.route).toBe('Workouts');
  expect(JSON.parse(JSON.stringify(target.params))).toEqual(params);
  // A fresh object would show the property if a link had written to the shared prototype.
  expect({}).not.toHaveProperty('polluted');
});

test.each([undefined, '', 'rivazuru://deeplink/Workouts/week=3', 'rivazuru://DeepLink', 'hello'])(
  '%s leads nowhere',
  (url) => expect(processUrlForDeepLink(url).route).toBeUndefined(),
);

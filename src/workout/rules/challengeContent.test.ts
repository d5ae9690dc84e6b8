import {
  filterOnboardingGuideChallenges,
  getCompetitionChallengeDataFromContentData,
  getTrainerAndDifficultiesFromCompetitionChallenges,
} from './challengeContent';

test('the texts of a competition', () => {
  const name = (end: string) => `competition.challenge.${end}`;
  const content = {
    title: [{ name: name('group.title'), value: 'Spring', image: 'spring.png' }],
    description: [
      { name: name('join.confirmation.description'), rich_text_value: '<b>Join</b>' },
      { name: name('group.description'), value: 'plain', rich_text_value: '<p>Six weeks</p>' },
    ],
    workouts: [{ name: name('group.duration.workouts'), value: '24 workouts' }],
  };
  expect(getCompetitionChallengeDataFromContentData(content)).toMatchObject({
    name: 'Spring',
    image: 'spring.png',
    description: '<p>Six weeks</p>',
    joinChallengeDescription: '<b>Join</b>',
    duration_workouts: 24,
    duration_weeks: 0,
    icon: '',
  });
});

test('first trainers with repeats, difficulties without', () => {
  const challenges = [
    { trainers: ['Derud', 'Pell'], difficulties: ['BEGINNER', 'ADVANCED'] },
    { trainers: [], difficulties: ['ADVANCED'] },
    { trainers: ['Derud'] },
  ];
  expect(getTrainerAndDifficultiesFromCompetitionChallenges(challenges)).toEqual({
    trainers: ['Derud', 'Derud'],
    difficulties: ['BEGINNER', 'ADVANCED'],
  });
});

test('a challenge that sign-up does not offer stands alone when a link chose it', () => {
  const open = [1, 2].map((id) => ({ id, is_available_for_onboarding: true }));
  const hidden = { id: 3 };
  const offered = (id?: number) => filterOnboardingGuideChallenges([...open, hidden], id);
  expect([offered(), offered(2), offered(3)]).toEqual([open, open, [hidden]]);
});

import { flag, number, record, text } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { ChooseProgramParams } from './choose/ChooseProgram';
import type { PostGuideCompleteParams } from './completion/PostGuideComplete';
import type { CustomiseChallengeGuideParams } from './guide-challenge/CustomiseChallengeGuide';
import type { ExploreGuideChallengesParams } from './guide-challenge/ExploreGuideChallenges';
import type { GuideChallengeOverviewParams } from './guide-challenge/GuideChallengeWorkoutsOverviewScreen';
import type { ChooseFrequencyParams } from './older/ChooseFrequency';
import type { SingleFrequencyChooseGuideParams } from './older/SingleFrequencyChooseGuide';
import type { WorkoutChooseGuidesParams } from './older/WorkoutChooseGuides';
import type { GuideOverviewParams } from './overview/GuideOverview';
import type { GuideVideoTutorialParams } from './tutorial/GuideVideoTutorial';
import type { WorkoutVideoPreviewParams } from './tutorial/WorkoutVideoPreview';
import type { GuideUpgradeDetailParams } from './upgrade/GuideUpgradeDetail';

export interface ProgramsParamList {
  GuideVideoTutorial: GuideVideoTutorialParams;
  ChooseProgram: ChooseProgramParams;
  CustomiseGuide: ChooseProgramParams;
  ChooseFrequency: ChooseFrequencyParams;
  WorkoutChooseGuides: WorkoutChooseGuidesParams;
  SingleFrequencyChooseGuide: SingleFrequencyChooseGuideParams;
  GuideOverview: GuideOverviewParams;
  PlanOverview: undefined;
  GuideUpgradeDetail: GuideUpgradeDetailParams;
  WorkoutVideoPreview: WorkoutVideoPreviewParams;
  PostGuideComplete: PostGuideCompleteParams;
  ExploreGuideChallenges: ExploreGuideChallengesParams;
  CustomiseChallengeGuide: CustomiseChallengeGuideParams;
  GuideChallengeWorkoutsOverviewScreen: GuideChallengeOverviewParams;
  UserGuideChallengeWorkouts: undefined;
}

export const programsScreens: ScreensOf<ProgramsParamList> = {
  GuideVideoTutorial: {
    screen: async () => (await import('./tutorial/GuideVideoTutorial')).GuideVideoTutorial,
    record: 'guide',
    byLink: {
      guide: record,
      controls: { optional: flag },
      navigateToGuide: { optional: flag },
    },
  },
  ChooseProgram: {
    screen: async () => (await import('./choose/ChooseProgram')).ChooseProgram,
    record: 'guide',
    byLink: { guide: record, explore: { optional: flag }, changePlan: { optional: flag } },
  },
  CustomiseGuide: {
    screen: async () => (await import('./choose/ChooseProgram')).ChooseProgram,
    record: 'guide',
  },
  ChooseFrequency: {
    screen: async () => (await import('./older/ChooseFrequency')).ChooseFrequency,
    record: 'selectedPlan',
    byLink: { selectedPlan: number, changePlan: { optional: flag } },
  },
  WorkoutChooseGuides: {
    screen: async () => (await import('./older/WorkoutChooseGuides')).WorkoutChooseGuides,
    record: 'guide',
    byLink: { guide: record },
  },
  SingleFrequencyChooseGuide: {
    screen: async () =>
      (await import('./older/SingleFrequencyChooseGuide')).SingleFrequencyChooseGuide,
    record: 'guide',
    byLink: { guide: record, frequency: text },
  },
  GuideOverview: {
    screen: async () => (await import('./overview/GuideOverview')).GuideOverview,
    record: 'guide',
    byLink: {
      guide: record,
      difficulty: { optional: text },
      frequency: { optional: text },
      explore: { optional: flag },
    },
  },
  PlanOverview: {
    screen: async () => (await import('./overview/PlanOverview')).PlanOverview,
    byLink: {},
  },
  GuideUpgradeDetail: {
    screen: async () => (await import('./upgrade/GuideUpgradeDetail')).GuideUpgradeDetail,
    record: 'upgradedGuide',
  },
  WorkoutVideoPreview: {
    screen: async () => (await import('./tutorial/WorkoutVideoPreview')).WorkoutVideoPreview,
  },
  PostGuideComplete: {
    screen: async () => (await import('./completion/PostGuideComplete')).PostGuideComplete,
  },
  ExploreGuideChallenges: {
    screen: async () =>
      (await import('./guide-challenge/ExploreGuideChallenges')).ExploreGuideChallenges,
    record: 'id',
    byLink: { id: { optional: number } },
  },
  CustomiseChallengeGuide: {
    screen: async () =>
      (await import('./guide-challenge/CustomiseChallengeGuide')).CustomiseChallengeGuide,
    record: 'id',
    byLink: { id: number, fromSignup: { optional: flag } },
  },
  GuideChallengeWorkoutsOverviewScreen: {
    screen: async () =>
      (await import('./guide-challenge/GuideChallengeWorkoutsOverviewScreen'))
        .GuideChallengeWorkoutsOverviewScreen,
    record: 'id',
    byLink: { id: number, difficulty: { optional: text }, frequency: { optional: text } },
  },
  UserGuideChallengeWorkouts: {
    screen: async () =>
      (await import('./guide-challenge/UserGuideChallengeWorkouts')).UserGuideChallengeWorkouts,
    byLink: {},
  },
};

/*
 * Shows program cards, an upgrade prompt, a disclaimer, a customising form and a day selector with
 * made-up programs. Sample data is put into the app's store while the module loads, before Page
 * can render, and a Provider hands that store to everything on the page. The cards and the form
 * get their data as props, while the upgrade prompt is given just a navigation object.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { SPACING } from '@/design/theme';
import { GuideUpgradeCta } from '@/programs/cards/GuideUpgradeCta';
import { ProgramCard } from '@/programs/cards/ProgramCard';
import { CustomiseProgramForm } from '@/programs/customise/CustomiseProgramForm';
import { ProgramDisclaimer } from '@/programs/disclaimer/ProgramDisclaimer';
import { ProgramDaySelector } from '@/programs/overview/ProgramDaySelector';
import { guideChallengeCustomisation } from '@/programs/rules/customisationData';
import { storeGuides } from '@/programs/state/guides';
import { userGuideLoaded } from '@/programs/state/userGuide';
import type { Guide, GuideChallenge, UserGuide } from '@/programs/types';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { storeContentData } from '@/store/general';
import { store } from '@/store/store';

const covers = 'http://localhost:4000/media/covers/tall';
const nothing = () => {};

/**
 * Holds just a part of a guide's fields, hence the cast; a component that starts reading another
 * field will find undefined here. It has to be declared before challenge and the dispatches, which
 * use it.
 */
const program = {
  id: 20,
  name: 'Stronger Still',
  image: `${covers}/ocean/woman-lifting-weights-medium_trophy.png`,
  short_description: 'All that you like about Strong From Start, with new lifts and shorter rests.',
  video_preview_url: 'preview.mp4',
  program_duration: 12,
  program_frequency: '3-5',
  time_per_workout: 40,
  difficulties: ['BEGINNER', 'ADVANCED'],
  trainer: { id: 1, first_name: 'Derud', last_name: 'Corvel' },
} as Guide;

/**
 * The mapping's keys repeat the difficulties and its lists draw on frequencies: BEGINNER allows
 * three times a week, INTERMEDIATE three or four. Keep the three fields in step when adding a
 * level.
 */
const challenge = {
  name: 'Six Weeks of Core',
  image: `${covers}/flame/woman-cartwheeling-medium-dark.png`,
  trainers: [program.trainer, { id: 5, first_name: 'Nevra', last_name: 'Temba' }],
  difficulties: ['BEGINNER', 'INTERMEDIATE'],
  frequencies: ['three_times_per_week', 'four_times_per_week'],
  difficulty_mapping: {
    BEGINNER: ['three_times_per_week'],
    INTERMEDIATE: ['three_times_per_week', 'four_times_per_week'],
  },
} as unknown as GuideChallenge;

// The stored guide has id 20, the same id that the migration option below points to.
store.dispatch(storeGuides([program]));
// Makes guide 11 the user's current one, which is the key looked for in the migration option.
store.dispatch(userGuideLoaded({ guide: { id: 11 } } as UserGuide));
// The value is JSON in a string, so the key 11 is quoted. It leads from guide 11 to guide 20, and
// changing any of these ids means changing the dispatches together.
store.dispatch(
  storeContentData({ migration_options: [{ name: 'guides', value: '{"11": {"id": 20}}' }] }),
);

/**
 * The second card spreads program and overrides id, name and picture, so duration, frequency and
 * first trainer stay the same; it adds a second trainer and leaves out both handlers. Each
 * full-height component gets its own 844-high box.
 */
export const Page = () => (
  <Provider store={store}>
    <View style={styles.page}>
      <ProgramCard
        item={{ id: 20, isPopular: true, data: program }}
        onPressHandler={nothing}
        onVideoPreviewClick={nothing}
      />
      <ProgramCard
        item={{
          id: 16,
          data: {
            ...program,
            id: 16,
            name: 'Back to You After the Little One Has Come',
            image: `${covers}/night/woman-feeding-baby-light_seedling.png`,
            secondary_trainer: { id: 5, first_name: 'Nevra', last_name: 'Temba' },
          },
        }}
      />
      <GuideUpgradeCta navigation={{ navigate: nothing } as unknown as Navigation} />
    </View>
    <View style={styles.phone}>
      <ProgramDisclaimer
        disclaimerTitle="Your Second Trimester"
        disclaimerSubHeader="Train with the yes of your midwife or doctor, and tell them what you do."
        disclaimerParagraph="<p>Your middle moves, and your balance with it. Hold on to a chair when an exercise asks for it.</p><p>From now on leave out what you would do flat on your back, and everything with a jump.</p><p><strong>Stop and call your midwife or doctor</strong> if you bleed, feel dizzy, or have chest pain.</p>"
        onAcceptClick={nothing}
        onCloseClick={nothing}
      />
    </View>
    <View style={styles.phone}>
      <CustomiseProgramForm
        {...guideChallengeCustomisation(challenge, true)}
        onSetUserProgram={nothing}
      />
    </View>
    <View style={styles.phone}>
      <ProgramDaySelector enabledWeekChange={false} onJoinClick={nothing} onCloseClick={nothing} />
    </View>
  </Provider>
);

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.Xs },
  phone: { height: 844 },
});

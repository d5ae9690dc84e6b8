/*
 * Walks through a made-up dashboard step by step, with a card that slides to the part it explains.
 * The step number picks the text, lights up one section and selects the measured frame from which
 * placeCard works out where the card goes. Sections, card and sample report their sizes through
 * onLayout, so the position is worked out again after a new measurement. Step 0 greets and has no
 * section; after the last step the number becomes FINISHED and the screen is left.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ProfileLightIcon } from '@/components/icons';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { pallette } from '@/design/styles';
import { H1, H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { isValidImageURL } from '@/helpers/addresses';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { WaterGlassIcon } from './drawings';
import { TutorialContentCard, TutorialPlannerCard, TutorialWorkoutCard } from './SampleCards';
import { FINISHED, type Frame, LAST_STEP, nextStep, placeCard, STEPS } from './steps';
import { BAR_HEIGHT, TutorialBottomNav } from './TutorialBottomNav';
import { TutorialStepCard } from './TutorialStepCard';

const COMPLETED = 'Tutorial Completed';

/** Leads a member through a sample of her dashboard. */
export function Tutorial({ navigation, route }: ScreenProps<'Tutorial'>) {
  const { first_name, profile_image } = useProfileData();
  const [step, setStep] = useState(0);
  // Layouts by section order, which equals the step that explains the section. Steps 0 and
  // FINISHED have none, so the card then goes to GREETING. Sections may report in one batch, so
  // each adds to the latest record, not to that of its own render.
  const [frames, setFrames] = useState<Record<number, Frame>>({});
  // 0 until the first layout. A card that stands above its section needs this height, so its place
  // is corrected when a longer text makes it grow.
  const [cardHeight, setCardHeight] = useState(0);
  // The screen height serves until the sample itself has been measured.
  const [room, setRoom] = useState(DeviceHeight);
  const frame = frames[step];
  const place = frame && placeCard(frame, { cardHeight, room, step });
  const offset = useFollowed(place?.offset ?? GREETING);
  // The name timed here has to be the one tracked on completion, hence the shared constant.
  useEffect(() => {
    Analytics.timeEvent(COMPLETED);
  }, []);

  // Finishing and skipping both end here. A member who came from her profile goes back one screen;
  // otherwise the dashboard opens.
  const leave = (event: string) => {
    Analytics.track(event);
    if (route.params?.fromProfile) navigation.pop();
    else navigation.navigate(NavigationScreens.DASHBOARD);
  };
  // At step 4 the next step is -1. No section or text has that number, so the card returns to the
  // greeting while the screen is being left.
  const goOn = () => {
    const next = nextStep(step);
    setStep(next);
    if (next === FINISHED) leave(COMPLETED);
  };

  // Sections must stay direct children of the sample: their layout counts from its top, and
  // placeCard compares it with the height of that same view.
  const section = (order: number, children: ReactNode) => (
    <View
      onLayout={({ nativeEvent }) =>
        setFrames((known) => ({ ...known, [order]: nativeEvent.layout }))
      }
      style={[
        order === LAST_STEP ? styles.foot : styles.section,
        {
          opacity: order === step || order === LAST_STEP ? 1 : 0.4,
          zIndex: order === step ? 1 : 0,
        },
      ]}
    >
      {children}
    </View>
  );
  const title = (order: number, text: string) => (
    <H3 text={text} color={order === step ? PrimaryColour.White : PrimaryColour.Midnight} />
  );

  // Math.max turns FINISHED into 0, and the fallback covers an index outside the list. The
  // greeting has no title, so the title is looked for before it is read.
  const said = STEPS[Math.max(step, 0)] ?? STEPS[0];
  return (
    <Screen
      navigation={navigation}
      testID="tutorialScreen"
      bar={null}
      signs="light-content"
      background={pallette.brandGrey}
    >
      <View
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        style={styles.sample}
      >
        <View style={styles.header}>
          {isValidImageURL(profile_image) ? (
            <AdvancedImage url={profile_image} width={32} height={32} style={styles.avatar} />
          ) : (
            <ProfileLightIcon />
          )}
          <WaterGlassIcon width={25} height={25} fill={PrimaryColour.White} />
        </View>
        {section(
          1,
          <>
            <H1 text={`Hi ${first_name ?? ''}!`} />
            <TutorialPlannerCard />
          </>,
        )}
        {section(
          2,
          <>
            {title(2, 'Up Next')}
            <TutorialWorkoutCard
              cardTitle="Quads & Calves"
              imageSource={require('@/images/tutorial/workout.jpg')}
            />
          </>,
        )}
        {section(
          3,
          <>
            {title(3, "Today's Menu")}
            <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
              <TutorialContentCard
                cardTitle="Peanut butter strawberry oatmeal"
                contentImage={require('@/images/tutorial/oatmeal.jpg')}
                isActive={step === 3}
              />
              <TutorialContentCard
                cardTitle="Mexican salad"
                contentImage={require('@/images/tutorial/salad.jpg')}
                isActive={step === 3}
              />
            </ScrollView>
          </>,
        )}
        {section(
          LAST_STEP,
          <TutorialBottomNav activateQuickAccess={step === LAST_STEP} navigation={navigation} />,
        )}
        {step !== LAST_STEP && <View style={styles.mask} />}
        <Animated.View
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          style={[styles.card, { transform: [{ translateY: offset }] }]}
        >
          <TutorialStepCard
            title={'title' in said ? said.title : undefined}
            content={said.text}
            buttonText={said.button}
            tutorialStep={step}
            bottom={place?.isAbove}
            noSkip={step === LAST_STEP}
            onNext={goOn}
            onSkip={() => leave('Tutorial Skipped')}
          />
        </Animated.View>
      </View>
    </Screen>
  );
}

/** Where the first card stands. */
const GREETING = 0.4 * DeviceHeight;

/** Moves to each new value. */
function useFollowed(toValue: number) {
  // Made once, so the card keeps the same value through all renders. It begins at its first goal,
  // so nothing visibly moves on mount.
  const [value] = useState(() => new Animated.Value(toValue));
  // A new goal first stops the running movement, and the next one starts from wherever the card
  // then is, without a jump.
  useEffect(() => {
    // The native driver can animate a transform, which is what this value feeds; browsers have no
    // such driver.
    const movement = Animated.timing(value, {
      toValue,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [value, toValue]);
  return value;
}

/**
 * The layers count up: lit section 1, mask 2, card 3. The foot keeps full opacity because the mask
 * dims it until the last step. The card sets no top, so its translateY counts from the top of the
 * sample, as placeCard expects.
 */
const styles = StyleSheet.create({
  sample: { flex: 1, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACING.Xs,
    opacity: 0.4,
  },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  section: { gap: SPACING.Xxxs, paddingHorizontal: SPACING.Xs, paddingBottom: SPACING.Xs },
  foot: { position: 'absolute', bottom: 0, width: '100%', height: BAR_HEIGHT },
  mask: {
    position: 'absolute',
    bottom: 0,
    zIndex: 2,
    width: DeviceWidth,
    height: 85,
    backgroundColor: pallette.brandGrey,
    opacity: 0.4,
  },
  card: { position: 'absolute', zIndex: 3, alignSelf: 'center', width: 0.9 * DeviceWidth },
});

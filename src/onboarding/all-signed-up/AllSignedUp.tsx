/*
 * Asks a newly signed-up member to turn on notifications, with a greeting that slides in, a
 * picture and two answers at the foot. Both answers go to the one function from
 * `useNotificationChoice`, which has the navigation and so decides what follows. The screen itself
 * keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { useDisableBackHandler } from '@/components/hooks/useDisableBackHandler';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { ButtonText, NOTIFICATIONS_TEXT } from '@/constants/texts';
import { SignUpText } from '@/constants/texts/signUpText';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, BetterTimes, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { AnimatableSlideDown } from './AnimatableSlide';
import { useNotificationChoice } from './useNotificationChoice';

/**
 * The whole value may be undefined, so whoever reads these must allow for a screen that was opened
 * without them.
 */
export type AllSignedUpParams = { fromSignup?: boolean; fromWeb?: boolean } | undefined;

/** Greets a new member and asks whether the app may remind her. */
export function AllSignedUp({ navigation }: ScreenProps<'AllSignedUp'>) {
  // Takes true from the button and false from the "not now" link. The link is a pressable text
  // rather than a second button, so its padding in `styles.link` also gives the finger more room.
  const choose = useNotificationChoice(navigation);
  // The screen has no bar either, so the member is led to one of the two answers instead of back
  // into the sign-up.
  useDisableBackHandler();

  return (
    <Screen
      navigation={navigation}
      testID="allSignedUpScreen"
      bar={null}
      scroll
      style={styles.page}
      foot={
        <View testID="welcomeScreen" style={styles.foot}>
          <Button
            testID="allSignedUpEnableNotificationsBtn"
            label={ButtonText.ENABLE_NOTIFICATIONS}
            size={BUTTON_SIZE.Large}
            onPress={() => choose(true)}
          />
          <AppText
            testID="allSignedUpSkipNotificationsBtn"
            text={ButtonText.NOT_NOW}
            uppercase
            underline
            weight={WEIGHT.SemiBold}
            fontSize={FONT_SIZE.M}
            color={PrimaryColour.ActiveBlue}
            textAlign="center"
            onPress={() => choose(false)}
            style={styles.link}
          />
        </View>
      }
    >
      <AnimatableSlideDown>
        <BetterTimes
          text={SignUpText.ALL_SIGNED_UP}
          accessibilityRole="header"
          fontSize={FONT_SIZE.Mh3}
          color={PrimaryColour.FireOrange}
          textAlign="center"
        />
      </AnimatableSlideDown>
      <AdvancedBackgroundImage
        alternative={AlternativeImageType.NOTIFICATION}
        width={246}
        height={339}
        forcedLoad
        noPlaceholderBackground
        contentFit="contain"
        contentPosition="right"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <AppText
          text={NOTIFICATIONS_TEXT.TURN_ON_NOTIFICATION}
          accessibilityRole="header"
          fontSize={FONT_SIZE.L}
          weight={WEIGHT.SemiBold}
          textAlign="center"
        />
        <AppText
          text={NOTIFICATIONS_TEXT.NOTIFICATIONS_DESCRIPTION}
          fontSize={FONT_SIZE.M}
          color={GraysColour.OriginalGray}
          textAlign="center"
        />
      </View>
    </Screen>
  );
}

/**
 * The page has no padding at the sides, because the picture has to reach the right edge; the texts
 * and the foot bring their own. The picture is sized by the device: on a height of 800 it gets
 * 0.32 * 800 = 256, while on 600 the result would be 192 and the minimum of 200 holds. "contain"
 * fits the whole picture into that box, and `contentPosition` moves it to the right, so spare
 * width is left on the other side. On a small device the page scrolls, while the answers are given
 * apart from it as the foot.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'space-evenly', gap: SPACING.S, paddingVertical: SPACING.L },
  picture: {
    alignSelf: 'flex-end',
    width: 0.91 * DeviceWidth,
    height: Math.max(200, 0.32 * DeviceHeight),
  },
  texts: { gap: SPACING.Xxxs, paddingHorizontal: SPACING.L },
  foot: { gap: SPACING.Xxxs, paddingHorizontal: SPACING.M, paddingBottom: SPACING.Xs },
  link: { alignSelf: 'center', padding: SPACING.Xxs },
});

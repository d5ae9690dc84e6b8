import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { LoadingModal } from '@/components/small/LoadingModal';
import { DeviceWidth } from '@/constants/appConstants';
import { TrainingProgram } from '@/constants/enums';
import { GuideConstants } from '@/constants/guideConstants';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { formatDifficultyString } from '@/helpers/programLabels';
import { toLower } from '@/helpers/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { findGuidePhases } from '../api/guides';
import { phasesToRestart } from '../rules/phases';
import { useGuide } from '../state/useGuide';
import type { UserGuide } from '../types';

const { CHANGE_PROGRAM, RESTART_PROGRAM } = AppStrings.workouts;

type PlanActionsProps = { navigation: Navigation; userGuide: UserGuide; onClose: () => void };

/** Lets her leave her program for another, or begin it anew. */
export function PlanActions({ navigation, userGuide, onClose }: PlanActionsProps) {
  const dispatch = useAppDispatch();
  const guide = useGuide(userGuide.guide) ?? userGuide.guide;
  const [isLoading, setLoading] = useState(false);
  const isKnown = useAppSelector(({ guides }) => !!guides.guidePhases[guide.id]?.length);
  const { difficulty, workout_frequency } = userGuide;

  const report = (option: string) =>
    Analytics.track('Guide Plan Option Selected', { 'Option Selected': option });

  const change = () => {
    report(CHANGE_PROGRAM);
    Analytics.track(analyticsEvent.CHANGE_PLAN_INITIATED, {
      [analyticsProps.SCREEN_NAME]: 'Guide Overview',
    });
    const { Mparticle } = TrackingServices;
    Mparticle.logEvent(Mparticle.EVENT.ChangeTrainingPlanInitiated, {
      training_format: TrainingProgram.TRAINER_GUIDE,
    });
    navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, { explore: false });
  };

  const restart = async () => {
    TrackingServices.Mparticle.logPopupOptionSelected({
      popup_name: 'User Plan Overview Options',
      popup_option: RESTART_PROGRAM,
    });
    report(RESTART_PROGRAM);
    setLoading(!isKnown);
    const phases = await dispatch(findGuidePhases(guide.id));
    setLoading(false);
    if (!navigation.isFocused()) return;
    if (!phases.length) {
      const { ERROR, GUIDE_PHASE_GET_ERROR } = AppStrings.errorMsg;
      return alert(ERROR, GUIDE_PHASE_GET_ERROR);
    }
    navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
      guide,
      restartPlan: true,
      hasAgreed: true,
      ...(difficulty
        ? {
            difficulty,
            frequency: toLower(workout_frequency),
            phases: phasesToRestart({ ...userGuide, guide }, phases),
          }
        : { frequency: GuideConstants.frequency.FOUR_TIMES_PER_WEEK, phases }),
    });
  };

  return (
    <>
      <BottomPopupModal onClosePressed={onClose} showShadow>
        <View style={styles.guide}>
          <AdvancedImage
            forcedLoad
            url={guide.image}
            alternative={AlternativeImageType.WORKOUT}
            width={PICTURE.width}
            height={PICTURE.height}
            style={PICTURE}
          />
          <View style={styles.texts}>
            <AppText
              text={formatDifficultyString(difficulty)}
              weight={WEIGHT.SemiBold}
              color={PrimaryColour.ActiveBlue}
            />
            <AppText text={guide.name} weight={WEIGHT.SemiBold} />
          </View>
        </View>
        <View style={styles.buttons}>
          <Button
            testID="changePlanBtn"
            label={CHANGE_PROGRAM}
            size={BUTTON_SIZE.Large}
            type={BUTTON_TYPE.Secondary}
            onPress={change}
          />
          <Button
            testID="restartPlanBtn"
            label={RESTART_PROGRAM}
            size={BUTTON_SIZE.Large}
            type={BUTTON_TYPE.Tertiary}
            onPress={restart}
          />
        </View>
      </BottomPopupModal>
      <LoadingModal isVisible={isLoading} />
    </>
  );
}

const PICTURE = { width: DeviceWidth / 3.5, height: 60, borderRadius: 5 };

const styles = StyleSheet.create({
  guide: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  texts: { flex: 1 },
  buttons: { gap: SPACING.Xxs, marginTop: SPACING.M },
});

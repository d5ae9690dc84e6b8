import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { Constants } from '@/constants/appConstants';
import { IMG_WORKOUT_PLACEHOLDER } from '@/constants/appLinks';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { savedFileAddress } from '@/platform/savedFiles';
import { TrackingServices } from '@/services/customerData/TrackingServices';

type WorkoutSubActionsProps = {
  ref: Ref<ActionSheetHandle>;
  workout: { name?: string; image?: string | null };
  /** The workout is shown from its saved copy. */
  offline?: boolean;
  weekName?: string;
  workoutCompleted: boolean;
  onCompleteWorkout: () => void;
  onRestartWorkout: () => void;
  onClose: () => void;
};

const NAME = 'WorkoutOverview More Actions';
const PICTURE = 62;

/** What else can be done with a planned workout. */
export function WorkoutSubActions({
  ref,
  workout: { name, image },
  offline,
  weekName,
  workoutCompleted,
  onCompleteWorkout,
  onRestartWorkout,
  onClose,
}: WorkoutSubActionsProps) {
  const choose = (option: string, then: () => void) => () => {
    TrackingServices.Mparticle.logPopupOptionSelected({ popup_name: NAME, popup_option: option });
    then();
  };
  const [option, onChosen] = workoutCompleted
    ? [ButtonText.RESTART_WORKOUT, onRestartWorkout]
    : [ButtonText.MARK_WORKOUT_COMPLETE, onCompleteWorkout];

  const renderContent = () => (
    <View style={styles.content}>
      <View style={styles.workout}>
        <AdvancedImage
          url={image || IMG_WORKOUT_PLACEHOLDER}
          alternative={AlternativeImageType.WORKOUT}
          isOffline={offline && !!image}
          offline={image ? savedFileAddress(image) : undefined}
          width={PICTURE}
          height={PICTURE}
          style={styles.picture}
        />
        <View style={styles.names}>
          <H3 text={name} />
          {weekName && <AppText text={weekName} color={GraysColour.OriginalGray} />}
        </View>
        <Touchable
          aria-label={iconLabel(ICON_TYPE.CloseIcon)}
          hitSlop={SPACING.Xxs}
          onPress={onClose}
        >
          <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
        </Touchable>
      </View>
      {!(offline && workoutCompleted) && (
        <Button label={option} size={BUTTON_SIZE.Large} onPress={choose(option, onChosen)} />
      )}
    </View>
  );

  return (
    <ActionBottomSheet
      ref={ref}
      theme={NAME}
      snapPoints={[0, Constants.actionSheetHeight]}
      renderContent={renderContent}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    gap: SPACING.S,
    paddingHorizontal: SPACING.S,
    backgroundColor: GraysColour.BleakGray,
  },
  workout: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingBottom: SPACING.S,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 10 },
  names: { flex: 1 },
});

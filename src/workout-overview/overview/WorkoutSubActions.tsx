import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { SheetSubject } from '@/components/popups/SheetSubject';
import { Constants } from '@/constants/appConstants';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { GraysColour, SPACING } from '@/design/theme';
import { popupChoice } from '@/services/customerData/popupChoice';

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
const choose = popupChoice(NAME);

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
  const [option, onChosen] = workoutCompleted
    ? [ButtonText.RESTART_WORKOUT, onRestartWorkout]
    : [ButtonText.MARK_WORKOUT_COMPLETE, onCompleteWorkout];

  const renderContent = () => (
    <View style={styles.content}>
      <SheetSubject
        name={name}
        detail={weekName}
        image={image}
        offline={offline}
        onClose={onClose}
      />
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
});

/*
 * Lets the member enter an exercise, a weight and a number of repetitions, or change or delete an
 * entry she has. Whether it edits or adds depends on the selected personal best, which also fills
 * the fields at the start. Saving and deleting both become a promise of either a refusal text or
 * undefined, and send treats the two alike: it shows the refusal and stays, or reports success and
 * closes. Deleting passes through a confirmation first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { Input } from '@/components/inputs';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { AlertText, ButtonText, Errors, PersonalBestsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { useProfileData } from '@/services/profile/useProfileData';
import { required } from '@/shell/screen/required';
import { useAppSelector } from '@/store/hooks';
import { selectWeightUnit } from '@/workout/state/weightUnit';
import {
  addOrEditPersonalBest,
  deletePersonalBest,
  fetchEnabledExercises,
  type PersonalBestEntry,
} from '../api/personalBests';
import { ExercisePicker } from './ExercisePicker';
import { usePersonalBests } from './usePersonalBests';

/**
 * After a successful change both are called, onFormSubmit first; closing by hand calls
 * onClosePressed alone.
 */
type PersonalBestFormProps = {
  onClosePressed: () => void;
  /** The server has the change. */
  onFormSubmit: () => void;
};

/** A pop-up in which she adds a personal best, changes it, or deletes it. */
export function PersonalBestForm({ onClosePressed, onFormSubmit }: PersonalBestFormProps) {
  // Without an entry the form adds: the title differs, the exercise can be chosen, and there is no
  // delete button. With one, the exercise is fixed.
  const { selectedPersonalBest: entry } = usePersonalBests();
  const { email = '' } = useProfileData();
  const ownUnit = useAppSelector(selectWeightUnit);
  // An entry keeps the unit it was stored in, even if she has since changed her own; converting
  // nothing, the form would otherwise show 100 kg as 100 lbs.
  const unit = entry?.unit || ownUnit;
  // The saving button waits for this list, even when editing. If it fails, a panel with a reload
  // takes the place of the whole form.
  const { data: exercises, failure, reload } = useFetched(required(fetchEnabledExercises));
  // This and the next two read the entry on the first render only; a different selection later
  // does not refill a form that is already open.
  const [exercise, setExercise] = useState(entry?.exercise);
  // Kept as text, as the input needs it. A value of 0 becomes "0", while a missing one leaves the
  // field empty.
  const [weight, setWeight] = useState(String(entry?.value ?? ''));
  const [reps, setReps] = useState(String(entry?.reps ?? ''));
  // Shared by saving and deleting. While it is set, the pop-up is told not to close.
  const [isBusy, setBusy] = useState(false);
  // Also tells which of the two is under way: the save button shows progress only when this is
  // false, the confirmation shows its own.
  const [isAsking, setAsking] = useState(false);

  /** She hears of a refusal, and the form stays. */
  const send = async (change: Promise<string | undefined>) => {
    // The request has already begun when send is called, as it receives the running promise and
    // not a function.
    setBusy(true);
    const refusal = await change;
    // Released before the outcome is handled, so after a refusal she can correct the fields and
    // try again. What she typed is kept.
    setBusy(false);
    // After a refused deletion the confirmation stays open too, since only declining clears
    // isAsking.
    if (refusal) return alert(refusal);
    onFormSubmit();
    onClosePressed();
  };
  // Takes the exercise as a parameter because the state may be undefined; the button checks that
  // before calling.
  const save = async (chosen: PersonalBestEntry['exercise']) => {
    const isSaved = await addOrEditPersonalBest(email, {
      exercise: chosen,
      value: weight,
      unit,
      reps,
    });
    // A text means refusal and undefined means success, which is what send expects.
    return isSaved ? undefined : 'Failed to add personal best';
  };
  // A deletion that was declined and one that threw get different texts. The second handler turns
  // the rejection into a value, so send always gets to release the form.
  const remove = ({ exerciseId }: PersonalBestEntry['exercise']) =>
    deletePersonalBest(email, exerciseId).then(
      (isDeleted) => (isDeleted ? undefined : 'Failed to delete personal best'),
      () => 'Error while deleting personal best',
    );

  return (
    <BottomPopupModal
      title={entry ? PersonalBestsText.EDIT_PERSONAL_BEST : PersonalBestsText.ADD_PERSONAL_BEST}
      disableClosing={isBusy}
      onClosePressed={onClosePressed}
    >
      {failure ? (
        <View style={styles.failure}>
          <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />
        </View>
      ) : (
        <View style={styles.form}>
          <ExercisePicker
            exercises={exercises}
            chosen={exercise?.exerciseName}
            disabled={!!entry}
            onChoose={(chosen) => setExercise({ ...chosen, exerciseImageUrl: '' })}
          />
          <View style={styles.numbers}>
            <Input
              placeholder={PersonalBestsText.WEIGHT}
              value={weight}
              suffixText={unit}
              persistSuffix
              keyboardType="numeric"
              maxLength={5}
              onChangeText={setWeight}
              containerStyle={Styles.flex}
            />
            <Input
              placeholder={PersonalBestsText.REPS}
              value={reps}
              suffixText={PersonalBestsText.REPS}
              keyboardType="numeric"
              maxLength={4}
              onChangeText={setReps}
              containerStyle={Styles.flex}
            />
          </View>
          <Button
            label={PersonalBestsText.SAVE_PERSONAL_BEST}
            size={BUTTON_SIZE.Large}
            disabled={!exercises || !exercise}
            busy={isBusy && !isAsking}
            onPress={() => exercise && send(save(exercise))}
          />
          {entry && (
            <Button
              label={ButtonText.DELETE}
              type={BUTTON_TYPE.Tertiary}
              size={BUTTON_SIZE.Large}
              onPress={() => setAsking(true)}
            />
          )}
        </View>
      )}
      <ActionConfirmModal
        isVisible={isAsking}
        theme="Personal Best"
        title={AlertText.ARE_YOU_SURE}
        actionInProgress={isBusy}
        onDecline={() => setAsking(false)}
        onConfirm={() => exercise && send(remove(exercise))}
      />
    </BottomPopupModal>
  );
}

/**
 * The failure panel gets a fixed height, as the fields that would otherwise give the pop-up its
 * size are not drawn then.
 */
const styles = StyleSheet.create({
  form: { gap: SPACING.Xs },
  numbers: { flexDirection: 'row', gap: SPACING.Xs },
  failure: { height: 160 },
});

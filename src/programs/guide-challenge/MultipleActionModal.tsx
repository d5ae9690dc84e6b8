import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { useQuestionWalk } from '@/components/popups/useQuestionWalk';
import type { ButtonTypes } from '@/constants/enums';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { getButtonForType } from '@/design/legacy';
import { AppText, H2 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';

export type ActionItem = {
  id: number;
  /** The name of its answer, in place of the id. */
  key?: string;
  title: string;
  description: string;
  actions: {
    buttonText: string;
    value: boolean;
    /** Gives up the whole walk. */
    cancel?: boolean;
    buttonType?: ButtonTypes;
    styles?: StyleProp<ViewStyle>;
  }[];
};

/** In milliseconds. A tap that follows another one sooner is not meant. */
const SECOND_TAP = 400;

type MultipleActionModalProps = {
  isVisible: boolean;
  actionData: readonly ActionItem[];
  onAllActionsCompleted: (answers: Record<string, boolean>) => void;
  onCancel: () => void;
  /** Shows that something is done with the answers. */
  actionInProgress?: boolean;
};

/** Asks one question after the other. */
export function MultipleActionModal({
  isVisible,
  actionData,
  onAllActionsCompleted,
  onCancel,
  actionInProgress,
}: MultipleActionModalProps) {
  const { question, goOn, restart } = useQuestionWalk<ActionItem, boolean>(
    actionData,
    onAllActionsCompleted,
  );
  const { onModalWillShow } = useEventTrackingForModal('Multi Action Modal');

  const chosenAt = useRef(0);
  const choose = ({ buttonText, value, cancel }: ActionItem['actions'][number]) => {
    // The buttons of the next question stand in the same place: a second tap must not answer it.
    const now = Date.now();
    if (now - chosenAt.current < SECOND_TAP) return;
    chosenAt.current = now;
    TrackingServices.Mparticle.logPopupOptionSelected({
      popup_name: question?.title,
      popup_option: buttonText,
    });
    if (cancel) onCancel();
    else goOn(value);
  };

  return (
    <AppModal
      aria-label={question?.title}
      isVisible={isVisible}
      onModalWillShow={onModalWillShow}
      onModalHide={restart}
      onBackButtonPress={actionInProgress ? undefined : onCancel}
    >
      {question && (
        <View testID="multipleActionModal" style={styles.box}>
          <View style={styles.texts}>
            <H2 text={question.title} textAlign="center" />
            <AppText
              text={question.description}
              textAlign="center"
              color={GraysColour.OriginalGray}
            />
          </View>
          {actionInProgress ? (
            <LoadingSpinner style={styles.spinner} />
          ) : (
            <View style={styles.buttons}>
              {question.actions.map((action) => {
                const ActionButton = getButtonForType(action.buttonType);
                return (
                  <View key={action.buttonText} style={action.styles}>
                    <ActionButton buttonText={action.buttonText} onPress={() => choose(action)} />
                  </View>
                );
              })}
            </View>
          )}
        </View>
      )}
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: '50%',
    gap: SPACING.M,
    padding: SPACING.M,
    borderRadius: 10,
    backgroundColor: PrimaryColour.White,
  },
  texts: { flexGrow: 1, justifyContent: 'center', gap: SPACING.S },
  buttons: { gap: SPACING.Xxs },
  spinner: { flex: 0, marginVertical: SPACING.S },
});

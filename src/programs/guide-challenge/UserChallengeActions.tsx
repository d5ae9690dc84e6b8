import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { SheetSubject } from '@/components/popups/SheetSubject';
import { AlertText, ButtonText, Errors } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { GraysColour, SPACING } from '@/design/theme';
import { formatDifficulties } from '@/helpers/programLabels';
import { alert } from '@/platform/alert';
import { popupChoice } from '@/services/customerData/popupChoice';
import { goToExploreGuideChallenge } from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { quitUserGuideChallenge } from '../api/guideChallenges';
import type { GuideChallengeRegistration } from '../types';

type UserChallengeActionsProps = {
  /** Opens with it. */
  sheet: RefObject<ActionSheetHandle | null>;
  navigation: Navigation;
  registration: GuideChallengeRegistration;
};

const NAME = 'User Guide Challenge Options';
const choose = popupChoice(NAME);

/** Lets her begin her challenge anew, or leave it. */
export function UserChallengeActions({
  sheet,
  navigation,
  registration,
}: UserChallengeActionsProps) {
  const { id, guide_challenge: challenge, difficulties } = registration;
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const [isQuitting, setQuitting] = useState(false);

  const askToQuit = () => {
    sheet.current?.dismiss();
    setAsking(true);
  };
  const quit = async () => {
    setQuitting(true);
    const [error] = await dispatch(quitUserGuideChallenge(id));
    setQuitting(false);
    setAsking(false);
    if (error) alert(Errors.ERROR, Errors.QUIT_CHALLENGE_ERROR);
    else if (navigation.isFocused()) navigation.pop();
  };

  return (
    <>
      <ActionBottomSheet
        ref={sheet}
        theme={NAME}
        snapPoints={[0, 300]}
        renderContent={() => (
          <View style={styles.content}>
            <SheetSubject
              name={challenge.name}
              detail={formatDifficulties(difficulties)}
              image={challenge.image}
              onClose={() => sheet.current?.dismiss()}
            />
            <Button
              label={ButtonText.RESTART_CHALLENGE}
              size={BUTTON_SIZE.Large}
              onPress={choose(ButtonText.RESTART_CHALLENGE, goToExploreGuideChallenge(navigation))}
            />
            <Button
              label={ButtonText.QUIT_CHALLENGE}
              size={BUTTON_SIZE.Large}
              type={BUTTON_TYPE.Tertiary}
              onPress={choose(ButtonText.QUIT_CHALLENGE, askToQuit)}
            />
          </View>
        )}
      />
      <ActionConfirmModal
        isVisible={isAsking}
        theme="Quit Guide Challenge"
        title={AlertText.ARE_YOU_SURE}
        description={AlertText.QUIT_GUIDE_CHALLENGE_DETAIL}
        actionInProgress={isQuitting}
        onConfirm={quit}
        onDecline={() => setAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
    backgroundColor: GraysColour.BleakGray,
  },
});

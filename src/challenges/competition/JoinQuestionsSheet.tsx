import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { useQuestionWalk } from '@/components/popups/useQuestionWalk';
import { OptionSelectRow } from '@/components/rows/OptionSelectRow';
import { DeviceHeight } from '@/constants/appConstants';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { JoinAnswers } from '../api/registrations';
import type { OptionalWorkoutQuestion } from '../types';

type JoinQuestionsSheetProps = {
  isVisible: boolean;
  data: OptionalWorkoutQuestion[];
  onAllActionsCompleted: (answers: JoinAnswers) => void;
  onClosing: () => void;
  /** The name of the pop-up in analytics. */
  theme: string;
};

const HEIGHT = DeviceHeight / 2;

/** Asks what a competition wants to know of her before she joins, one question after the other. */
export function JoinQuestionsSheet({
  isVisible,
  data,
  onAllActionsCompleted,
  onClosing,
  theme,
}: JoinQuestionsSheetProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  const { question, answer, choose, goOn, restart } = useQuestionWalk<
    OptionalWorkoutQuestion,
    string
  >(data, onAllActionsCompleted);

  useEffect(() => {
    if (isVisible) sheet.current?.show();
    else sheet.current?.dismiss();
  }, [isVisible]);

  const confirm = () => {
    TrackingServices.Mparticle.logPopupOptionSelected({
      popup_name: question?.title,
      popup_option: answer,
    });
    goOn();
  };

  return (
    <ActionBottomSheet
      ref={sheet}
      theme={theme}
      snapPoints={[0, HEIGHT]}
      color={PrimaryColour.White}
      onCloseEnd={() => {
        restart();
        onClosing();
      }}
      renderContent={() =>
        question && (
          <View style={styles.slide}>
            <PopupTitleHeader
              title={question.title}
              fontSize={FONT_SIZE.H3}
              onClosePressed={() => sheet.current?.dismiss()}
            />
            <ScrollView style={styles.options}>
              <AppText text={question.description ?? ''} fontSize={FONT_SIZE.Xs} />
              {question.options?.map((option) => (
                <OptionSelectRow
                  key={option.id}
                  option={option}
                  selected={option.value === answer}
                  noBorder={option === question.options?.at(-1)}
                  onPress={() => choose(option.value)}
                />
              ))}
            </ScrollView>
            <View style={styles.foot}>
              <Button
                label={question.action_button_text}
                type={BUTTON_TYPE.Secondary}
                size={BUTTON_SIZE.Large}
                disabled={answer === undefined}
                onPress={confirm}
              />
            </View>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, backgroundColor: PrimaryColour.White },
  options: { flex: 1, paddingHorizontal: SPACING.M },
  foot: { height: HEIGHT / 5, justifyContent: 'center', paddingHorizontal: SPACING.Xs },
});

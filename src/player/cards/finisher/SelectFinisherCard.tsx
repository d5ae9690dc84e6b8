import type { ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureShade } from '@/components/small/PictureShade';
import { ButtonText, Errors, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { Image } from '@/design/Image';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { getFinisherCardImage, getSRCardImage } from '@/workout/rules/cardImages';
import type { FinisherCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame, StripTitle } from '../CardFrame';
import { CARD_HEIGHT } from '../upNextGeometry';
import { useCardPlace, useTestIDs } from '../useCardPlace';

/** The last part of a program's workout is hers to choose. */
export function SelectFinisherCard({ card }: { card: FinisherCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const [isFetching, setFetching] = useState(false);
  const trainer = card.trainer?.first_name;
  const isCurrent = useCardPlace().slot === 'current';
  useEffect(() => {
    if (isCurrent) Analytics.track('Select Finisher Active', {}, false, true, false);
  }, [isCurrent]);

  const chooseStretchRoutine = async () => {
    setFetching(true);
    const refusal = await player.chooseStretchRoutine();
    setFetching(false);
    if (refusal) alert(Errors.ERROR, refusal);
  };

  return (
    <CardFrame
      testID="selectFinisherCard"
      strip={<StripTitle text={PlayerText.CHOOSE_FINISHER} />}
      footer={
        card.canComplete && (
          <ButtonHollow
            label={ButtonText.COMPLETE_WORKOUT}
            size={BUTTON_SIZE.Large}
            disabled={isFetching}
            onPress={player.completeWorkout}
            hPadding
          />
        )
      }
    >
      <View style={styles.content}>
        <AppText
          text={PlayerText.CHOOSE_HOW_TO_FINISH}
          fontSize={FONT_SIZE.L}
          weight={WEIGHT.Bold}
          textAlign="center"
          accessibilityRole="header"
        />
        {card.finisher && (
          <Choice
            title={PlayerText.FINISHER}
            picture={getFinisherCardImage(trainer)}
            isDisabled={isFetching}
            onPress={player.chooseFinisher}
          />
        )}
        {card.stretchRoutine && (
          <Choice
            testID={nameFor('stretchRoutineBtn')}
            title={PlayerText.STRETCH_AND_RECOVER}
            picture={getSRCardImage(trainer)}
            isLoading={isFetching}
            isDisabled={isFetching}
            onPress={chooseStretchRoutine}
          />
        )}
      </View>
    </CardFrame>
  );
}

type ChoiceProps = {
  testID?: string;
  title: string;
  picture: ImageProps['source'];
  isLoading?: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

const Choice = ({ testID, title, picture, isLoading, isDisabled, onPress }: ChoiceProps) => (
  <Touchable
    testID={testID}
    activeOpacity={0.8}
    disabled={isDisabled}
    onPress={onPress}
    style={styles.choice}
  >
    <Image source={picture} contentPosition="right" style={StyleSheet.absoluteFill} />
    <PictureShade text="bottom" />
    {isLoading && <LoadingSpinner r={1} g={1} b={1} style={StyleSheet.absoluteFill} />}
    <ZaravovadiText text={title} fontSize={FONT_SIZE.H3} color={PrimaryColour.White} uppercase />
  </Touchable>
);

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: SPACING.Xxs, padding: SPACING.Xs },
  choice: {
    flex: 1,
    // The pictures are wide. One alone is as large as one of two.
    maxHeight: 0.43 * CARD_HEIGHT,
    justifyContent: 'flex-end',
    padding: SPACING.Xs,
    borderRadius: 16,
    overflow: 'hidden',
  },
});

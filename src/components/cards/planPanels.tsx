import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/constants/texts/cardText';
import { Gradient } from '@/design/Gradient';
import { Image } from '@/design/Image';
import { ButtonSecondaryWhite } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { AppText as OlderText } from '../older/text';

type PanelProps = { panelTitle?: string; panelText?: string };

/** Invites to a program, beside a picture of the trainer. */
const PlanPanel = ({
  panelTitle = CardText.WORKOUT_PLAN,
  panelText = CardText.LET_US_CREATE_PLAN,
  buttonText,
  buttonID,
  onPress,
}: PanelProps & { buttonText: string; buttonID?: string; onPress?: () => void }) => (
  <Gradient direction="diagonal" style={[Styles.shadowBlueLight, styles.panel]}>
    <View style={styles.texts}>
      <H2 text={panelTitle} color={PrimaryColour.White} />
      <AppText text={panelText} color={PrimaryColour.White} fontSize={FONT_SIZE.S} />
      <ButtonSecondaryWhite
        testID={buttonID}
        buttonText={buttonText}
        onPress={onPress}
        style={styles.button}
      />
    </View>
    <View style={Styles.cardImageContainer}>
      <Image source={require('@/images/derud-crop.png')} style={Styles.cardImageFull} />
    </View>
  </Gradient>
);

type ContentCardChoosePlanProps = PanelProps & {
  choosePlan?: () => void;
  setupGuideBtnID?: string;
};

export const ContentCardChoosePlan = memo(function ContentCardChoosePlan({
  choosePlan,
  setupGuideBtnID,
  ...panel
}: ContentCardChoosePlanProps) {
  return (
    <View>
      <OlderText text={CardText.FIND_PREVIOUS_WORKOUT} style={Styles.workoutSectionTitle} />
      <PlanPanel
        {...panel}
        buttonText={CardText.LETS_GO.toUpperCase()}
        buttonID={setupGuideBtnID}
        onPress={choosePlan}
      />
    </View>
  );
});

export const ContentCardStartPlan = memo(function ContentCardStartPlan({
  buttonText,
  ...panel
}: PanelProps & { buttonText?: string }) {
  return <PlanPanel {...panel} buttonText={buttonText || CardText.GET_STARTED.toUpperCase()} />;
});

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'flex-end', borderRadius: 8, marginTop: 10 },
  texts: { flex: 1, gap: SPACING.Xxxs, padding: SPACING.Xs },
  button: { alignSelf: 'flex-start' },
});

/*
 * Shows the text of one tutorial step with a button to go on and, unless it is ruled out, a way to
 * skip. The greeting is centred and has neither pointer nor dots; later steps get both. The card
 * keeps no state: its parent decides the step, the side of the pointer and what the two presses
 * do.
 */
import { StyleSheet, View } from 'react-native';
import { Railroad } from '@/components/small/Railroad';
import { Button } from '@/design/buttons';
import { pallette, Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { LAST_STEP } from './steps';

type TutorialStepCardProps = {
  /**
   * Missing at the greeting; no heading is drawn then.
   */
  title?: string;
  content: string;
  buttonText?: string;
  /** The pointer is at the lower edge. */
  bottom?: boolean;
  /** From 1; the greeting has no dots. */
  tutorialStep: number;
  /**
   * Set at the last step, where the main button already ends the tutorial.
   */
  noSkip?: boolean;
  onNext: () => void;
  onSkip: () => void;
};

/** Explains a part of the sample. */
export function TutorialStepCard({
  title,
  content,
  buttonText = 'Next',
  bottom = false,
  tutorialStep,
  noSkip = false,
  onNext,
  onSkip,
}: TutorialStepCardProps) {
  // Also true for FINISHED, which is -1, so the card looks like the greeting while the screen
  // closes.
  const isGreeting = tutorialStep < 1;
  // False when skipping is ruled out, which React renders as nothing in either layout.
  const skip = !noSkip && (
    <AppText text="Skip" color={GraysColour.OriginalGray} onPress={onSkip} style={styles.skip} />
  );
  return (
    <View style={[styles.card, Styles.shadowBlackDark]}>
      {!isGreeting && <View style={[styles.pointer, bottom ? styles.down : styles.up]} />}
      {title && <H3 text={title} />}
      <AppText
        text={content}
        fontSize={FONT_SIZE.M}
        textAlign={isGreeting ? 'center' : undefined}
        color={isGreeting ? undefined : GraysColour.OriginalGray}
      />
      {isGreeting ? (
        <View style={styles.greeting}>
          <Button label={buttonText} onPress={onNext} />
          {skip}
        </View>
      ) : (
        <View style={styles.row}>
          <Button label={buttonText} onPress={onNext} />
          {skip}
          <View style={styles.dots}>
            <Railroad
              index={tutorialStep}
              maxIndex={LAST_STEP}
              shape="circle"
              circleSize={10}
              mode="exclusive"
              color={pallette.brandBlue}
              emptyFill="#d9d9d9"
            />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The pointer is a box without content: two transparent side borders of 15 and one white border of
 * 15 make a triangle 30 wide and 15 high. It sticks out by those 15, which placeCard counts in its
 * distance; change both together.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.Xxs,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 15,
    backgroundColor: PrimaryColour.White,
  },
  pointer: {
    position: 'absolute',
    alignSelf: 'center',
    borderLeftWidth: 15,
    borderRightWidth: 15,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { top: -15, borderBottomWidth: 15, borderBottomColor: PrimaryColour.White },
  down: { bottom: -15, borderTopWidth: 15, borderTopColor: PrimaryColour.White },
  greeting: { alignItems: 'center', gap: SPACING.Xxxxs },
  row: { flexDirection: 'row', alignItems: 'center' },
  skip: { padding: SPACING.Xxs },
  dots: { marginLeft: 'auto' },
});

import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { PictureShade } from '@/components/small/PictureShade';
import { ImmutableText } from '@/constants/texts';
import { CardText } from '@/constants/texts/cardText';
import { Button } from '@/design/buttons';
import { Image } from '@/design/Image';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { ButtonCard } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H3, H4, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { CardTouchable, type CardTouchableProps } from './CardTouchable';
import { MEDIUM_HEIGHT, PictureBox } from './PictureBox';

const { White } = PrimaryColour;

type ContentCardProps = CardTouchableProps & {
  contentImageURL?: string | null;
  cardTitle?: string;
  subTitle?: string;
  doneOverlay?: boolean;
  /** Of the texts. */
  borderStyle?: StyleProp<ViewStyle>;
  isNew?: boolean;
  /** Shows the app's own picture of a workout, whatever the address. */
  requireImage?: boolean;
};

export const ContentCard = memo(function ContentCard({
  contentImageURL,
  cardTitle,
  subTitle,
  doneOverlay,
  borderStyle,
  isNew,
  requireImage,
  ...press
}: ContentCardProps) {
  return (
    <CardTouchable {...press} style={Styles.cardHalf}>
      <PictureBox
        url={requireImage ? undefined : contentImageURL}
        alternative={AlternativeImageType.WORKOUT}
        height={MEDIUM_HEIGHT}
        isCompleted={doneOverlay}
      >
        {isNew && <NewLabel position={POSITION.BottomLeft} />}
      </PictureBox>
      <View style={[styles.below, borderStyle]}>
        {cardTitle && <H4 text={cardTitle} />}
        {subTitle && <AppText text={subTitle} fontSize={FONT_SIZE.S} />}
      </View>
    </CardTouchable>
  );
});

type PlainCardProps = { contentImageURL?: string | null; cardTitle?: string };

/** A card that takes the rest of its row. */
export const ContentCardFlex = ({
  contentImageURL,
  cardTitle,
  children,
}: PlainCardProps & { children?: React.ReactNode }) => (
  <View style={Styles.cardFlex}>
    <PictureBox url={contentImageURL} height={MEDIUM_HEIGHT} shade={children ? 'top' : 'none'}>
      {children}
    </PictureBox>
    <AppText text={cardTitle} weight={WEIGHT.SemiBold} style={Styles.cardTitle} />
  </View>
);

export const ContentCardPost = (props: PlainCardProps) => (
  <ContentCardFlex {...props}>
    <View style={styles.author}>
      <Image source={require('@/images/derud.jpg')} style={Styles.avatarPost} />
      <AppText text="Derud Duzozev" color={White} fontSize={FONT_SIZE.Xs} />
    </View>
  </ContentCardFlex>
);

export const ContentCardTall = ({ contentImageURL }: Pick<PlainCardProps, 'contentImageURL'>) => (
  <View style={Styles.flex}>
    <PictureBox url={contentImageURL} shade="none" />
  </View>
);

type ContentCardVerticalCardProps = Pick<CardTouchableProps, 'onPress' | 'activeOpacity'> & {
  image?: string | null;
  doneOverlay?: boolean;
  isNew?: boolean;
};

export const ContentCardVerticalCard = memo(function ContentCardVerticalCard({
  image,
  doneOverlay,
  isNew,
  ...press
}: ContentCardVerticalCardProps) {
  return (
    <CardTouchable {...press} style={[Styles.shadowBlackDark, { marginRight: 5 }]}>
      <PictureBox
        url={image}
        alternative={AlternativeImageType.FULL_BODY}
        shade="none"
        isCompleted={doneOverlay}
      />
      {isNew && <NewLabel position={POSITION.BottomRight} style={Styles.newStampContentCard} />}
    </CardTouchable>
  );
});

type NoMealPlanProps = {
  image?: string | null;
  cardTitle?: string;
  cardSubTitle?: string;
  buttonText?: string;
  onPress?: () => void;
};

/** Invites a member without a meal plan to make one. */
export const NoMealPlan = memo(function NoMealPlan({
  image,
  cardTitle,
  cardSubTitle,
  buttonText,
  onPress,
}: NoMealPlanProps) {
  return (
    <CardTouchable onPress={onPress}>
      <PictureBox
        url={image}
        alternative={AlternativeImageType.VEGAN}
        shade="bottom"
        style={styles.atBottom}
      >
        <H3 text={cardTitle} color={White} />
        <AppText text={cardSubTitle} color={White} />
        <Button label={buttonText} onPress={onPress} style={styles.button} />
      </PictureBox>
    </CardTouchable>
  );
});

type ContentCardPlanProps = {
  image?: string | null;
  cardTitle?: string;
  cardSubTitle?: string;
  currentGuideWeek?: number | null;
  isLoading?: boolean;
  viewPlan: () => void;
  changePlan: () => void;
  viewUserWorkoutsBtnID?: string;
  testID?: string;
};

/** The member's program, and the ways to see and to change it. */
export const ContentCardPlan = memo(function ContentCardPlan({
  image,
  cardTitle,
  cardSubTitle,
  currentGuideWeek,
  isLoading,
  viewPlan,
  changePlan,
  viewUserWorkoutsBtnID,
  testID,
}: ContentCardPlanProps) {
  return (
    <View testID={testID} style={Styles.shadowBlackDark}>
      <PictureBox
        url={image}
        alternative={AlternativeImageType.FULL_BODY}
        shade="top"
        style={styles.ends}
      >
        <PictureShade text="bottom" />
        <View style={styles.spread}>
          <View style={Styles.flex}>
            <AppText text={cardTitle} color={White} style={Styles.cardTitleLarge} />
            <AppText text={cardSubTitle} color={White} />
          </View>
          {!!currentGuideWeek && (
            <AppText
              text={`${ImmutableText.WEEK} ${currentGuideWeek}`}
              color={White}
              weight={WEIGHT.SemiBold}
            />
          )}
        </View>
        {isLoading ? (
          <LoadingSpinner />
        ) : (
          <View style={[styles.spread, { alignItems: 'center' }]}>
            <AppText
              testID="contentCardchangePlanBtn"
              text={CardText.CHANGE_PLAN}
              underline
              color={White}
              onPress={changePlan}
            />
            <ButtonCard testID={viewUserWorkoutsBtnID} onPress={viewPlan}>
              <AppText text={ImmutableText.VIEW} color={White} weight={WEIGHT.SemiBold} />
            </ButtonCard>
          </View>
        )}
      </PictureBox>
    </View>
  );
});

const styles = StyleSheet.create({
  below: { marginTop: SPACING.Xxxs },
  author: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  atBottom: { justifyContent: 'flex-end', padding: 10 },
  button: { alignSelf: 'flex-start', marginTop: SPACING.Xxxs },
  ends: { justifyContent: 'space-between', padding: 10 },
  spread: { flexDirection: 'row', justifyContent: 'space-between' },
});

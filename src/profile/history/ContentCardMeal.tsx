import { CardTouchable } from '@/components/cards/CardTouchable';
import { PictureBox } from '@/components/cards/PictureBox';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { H4, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type ContentCardMealProps = {
  contentImageURL?: string | null;
  cardTitle?: string;
  isNew?: boolean;
  /** Loads the picture before it is in sight. */
  forcedLoad?: boolean;
  onPress?: () => void;
};

export const ContentCardMeal = ({
  contentImageURL,
  cardTitle,
  isNew,
  forcedLoad,
  onPress,
}: ContentCardMealProps) => (
  <CardTouchable onPress={onPress}>
    <PictureBox
      url={contentImageURL}
      alternative={AlternativeImageType.MEAL}
      contentPosition="center"
      forcedLoad={forcedLoad}
      shade="bottom"
      style={{ justifyContent: 'flex-end', padding: 10 }}
    >
      <H4 text={cardTitle} weight={WEIGHT.Bold} color={PrimaryColour.White} numberOfLines={2} />
      {isNew && <NewLabel position={POSITION.TopLeft} />}
    </PictureBox>
  </CardTouchable>
);

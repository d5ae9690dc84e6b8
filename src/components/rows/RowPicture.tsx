import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { Styles } from '@/design/styles';

type RowPictureProps = {
  url?: string | null;
  completed?: boolean;
  workoutColor?: string | null;
};

/** The small picture of a row, or the app's own of a workout. */
export const RowPicture = ({ url, completed, workoutColor }: RowPictureProps) => (
  <AdvancedBackgroundImage
    url={url}
    alternative={AlternativeImageType.WORKOUT}
    width={50}
    height={50}
    style={Styles.listItemImage}
  >
    {completed && <CompletionCorner side={40} workoutColor={workoutColor} />}
  </AdvancedBackgroundImage>
);

import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/older/text';
import { PicturePress } from '@/components/rows/PicturePress';
import { RowFrame, type RowFrameProps } from '@/components/rows/RowFrame';
import { Styles } from '@/design/styles';
import { LoopingVideo } from '@/platform/LoopingVideo';

type ListItemWorkoutInProgressProps = Pick<
  RowFrameProps,
  'testID' | 'onPress' | 'disabled' | 'style'
> & {
  /** An address on the server or a file on the device. */
  itemVideo?: string | null;
  hideVideo?: boolean;
  /** Without it a press on the video is one on the row. */
  onVideoPress?: () => void;
  videoPressDisabled?: boolean;
  /** Stands over the title. */
  itemMeta?: string | null;
  itemTitle?: string;
  itemTimer?: ReactNode;
  itemTimerButton?: ReactNode;
};

/** The exercise that the member is at, while the player is minimised. */
export const ListItemWorkoutInProgress = memo(function ListItemWorkoutInProgress({
  itemVideo,
  hideVideo,
  onVideoPress,
  videoPressDisabled,
  itemMeta,
  itemTitle,
  itemTimer,
  itemTimerButton,
  ...props
}: ListItemWorkoutInProgressProps) {
  return (
    <RowFrame
      {...props}
      left={
        !hideVideo && (
          <PicturePress onPress={onVideoPress} disabled={videoPressDisabled} name={itemTitle}>
            <View style={Styles.listItemImage}>
              {itemVideo && <LoopingVideo uri={itemVideo} style={Styles.listItemImage} />}
            </View>
          </PicturePress>
        )
      }
      right={itemTimer}
      buttons={itemTimerButton}
    >
      <AppText text={itemMeta?.toUpperCase()} style={Styles.listItemSubTitle} />
      <AppText
        text={itemTitle}
        semiBold
        numberOfLines={2}
        ellipsizeMode="tail"
        style={Styles.listItemTitle}
      />
    </RowFrame>
  );
});

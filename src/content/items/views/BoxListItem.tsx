/*
 * Draws one item as a pressable row: picture on the left, title and optional subtitle in the
 * middle, arrow on the right. It shows no heart, so it leaves the originalItem of the shared view
 * props unused.
 */
import { StyleSheet } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour } from '@/design/theme';
import { ItemPicture } from './ItemPicture';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/**
 * The square style serves twice below: its width and height size the picture, and the whole of it
 * shapes the picture.
 */
const { avatarSquareRound: square, avatarSquareRoundLarge } = Styles;

/** A row of a boxed list. */
export function BoxListItem({ item, isLoading, testID }: ItemViewProps & { testID?: string }) {
  // A missing item is treated like one that is loading, so everything below can rely on it.
  if (isLoading || !item) {
    return <LoadingBox style={{ height: avatarSquareRoundLarge.height / 2 }} />;
  }
  return (
    <RowFrame
      testID={testID}
      activeOpacity={0.8}
      onPress={item.onPress}
      style={styles.row}
      left={
        <ItemPicture
          item={item}
          width={square.width}
          height={square.height}
          badge={[28, 'mt-xxxxs ml-xxxxs']}
          style={square}
        />
      }
      right={
        <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} fill={GraysColour.OriginalGray} />
      }
    >
      <AppText text={item.title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
      {item.subtitle && <AppText text={item.subtitle} fontSize={FONT_SIZE.S} />}
    </RowFrame>
  );
}

/**
 * Each row draws the line beneath itself, the last one included.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: GraysColour.LighterGray },
});

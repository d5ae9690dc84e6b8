import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PanZoomPicture } from '@/components/photo/PanZoomPicture';
import { coveringSize } from '@/components/photo/panZoom';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { GraysColour, SPACING } from '@/design/theme';
import type { Photo } from '@/platform/photos';

/** The page's margin and the half's own border. */
const OUTSIDE = SPACING.S + 2;
const HEIGHT = 0.6;

type CollageHalfProps = { label: string; photo?: Photo; onChoose: () => void };

/** Room for one photo, which she can move and scale. */
export function CollageHalf({ label, photo, onChoose }: CollageHalfProps) {
  const screen = useWindowDimensions();
  const window = { width: screen.width / 2 - OUTSIDE, height: HEIGHT * screen.height };
  return (
    <View style={[styles.half, { height: window.height }]}>
      {photo ? (
        <PanZoomPicture
          key={photo.image}
          address={photo.image}
          rule={{ window, picture: coveringSize(photo, window), minScale: 0.1, maxScale: 5 }}
          onLongPress={onChoose}
        />
      ) : (
        <Touchable aria-label={label} onPress={onChoose} style={styles.empty}>
          <SvgIcons type={ICON_TYPE.Add} size={ICON_SIZE.M} fill={GraysColour.OriginalGray} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: GraysColour.LighterGray,
    backgroundColor: GraysColour.BleakGray,
    overflow: 'hidden',
  },
  empty: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

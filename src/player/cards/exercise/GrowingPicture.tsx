import { type LayoutRectangle, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Image } from '@/design/Image';
import type { ExerciseCardModel } from '../../rules/DeckModel';
import { ExercisePicture } from '../ExercisePicture';
import { BARE, between, CLEARED, GROWN, STRIP } from '../upNextGeometry';
import { dragOf, useCardPlace, useFade } from '../useCardPlace';

type GrowingPictureProps = {
  card: ExerciseCardModel;
  /** The room for the picture on the full card. */
  room: LayoutRectangle;
};

/** The picture of the next exercise: small on the strip, it grows into that of the card. */
export function GrowingPicture({ card: { media, isMirrored }, room }: GrowingPictureProps) {
  const { position, rest } = useCardPlace();
  const thumbnail = useFade('strip');
  const size = Math.min(room.width, room.height);

  const top = room.y + (room.height - size) / 2;

  const growing = useAnimatedStyle(() => {
    const drag = dragOf(position.get(), rest);
    const follow = (full: number, small: number) => between(drag, [GROWN, BARE], [full, small]);
    const scale = follow(1, STRIP.size / size);
    return {
      borderRadius: follow(16, 10) / scale,
      transform: [
        { translateX: follow(room.x + (room.width - size) / 2, STRIP.left) },
        { translateY: between(drag, [CLEARED, BARE], [top, STRIP.top]) },
        { scale },
      ],
    };
  });

  return (
    <Animated.View style={[styles.picture, { width: size, height: size }, growing]}>
      <ExercisePicture media={media} isPlaying={false} isMirrored={isMirrored} />
      <Animated.View style={[StyleSheet.absoluteFill, thumbnail]}>
        <Image source={media.thumbnail} style={[styles.thumbnail, isMirrored && styles.mirrored]} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    overflow: 'hidden',
    transformOrigin: 'left top',
  },
  thumbnail: { width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});

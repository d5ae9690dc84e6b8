import { Image, StyleSheet, View } from 'react-native';
import { LoopingVideo } from '@/platform/LoopingVideo';
import type { ExerciseMedia } from '../rules/DeckModel';

type ExercisePictureProps = {
  media: ExerciseMedia;
  /** Moves; else its first picture is shown. */
  isPlaying: boolean;
  isMirrored: boolean;
};

/** How an exercise is done. The still picture stays below the video, which may take a moment. */
export const ExercisePicture = ({ media, isPlaying, isMirrored }: ExercisePictureProps) => (
  <View style={[styles.picture, isMirrored && styles.mirrored]}>
    {media.firstFrame && (
      <Image
        source={{ uri: media.firstFrame }}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
    )}
    {isPlaying && media.video && (
      <LoopingVideo
        uri={media.video}
        poster={media.firstFrame}
        fit="contain"
        style={StyleSheet.absoluteFill}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  picture: {
    height: '100%',
    maxWidth: '100%',
    aspectRatio: 1,
    borderRadius: 16,
    overflow: 'hidden',
    alignSelf: 'center',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});

import { StyleSheet, View } from 'react-native';
import { Image } from '@/design/Image';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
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
  <View style={styles.room}>
    <View style={styles.widest}>
      <View style={[styles.picture, isMirrored && styles.mirrored]}>
        {!media.firstFrame && !media.video && (
          <SvgIcons type={ICON_TYPE.Workout} size={ICON_SIZE.L} fill={PrimaryColour.ActiveBlue} />
        )}
        {media.firstFrame && (
          <Image source={media.firstFrame} contentFit="contain" style={StyleSheet.absoluteFill} />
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
    </View>
  </View>
);

const styles = StyleSheet.create({
  // A square as large as the room lets it be: as wide as the room where that is high enough, else as high.
  room: { flex: 1, justifyContent: 'center' },
  widest: { width: '100%', aspectRatio: 1, flexShrink: 1, minHeight: 0 },
  picture: {
    height: '100%',
    aspectRatio: 1,
    borderRadius: 16,
    overflow: 'hidden',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});

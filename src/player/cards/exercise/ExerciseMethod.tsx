import { ScrollView, StyleSheet, View } from 'react-native';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { PlayerText } from '@/constants/texts';
import { Gradient } from '@/design/Gradient';
import { AppText, FONT_SIZE, H4 } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { MethodCardModel } from '../../rules/DeckModel';
import { ExerciseCardTitle } from '../ExerciseCardTitle';
import { ExercisePicture } from '../ExercisePicture';

const FADE = ['#FFFFFF00', '#FFFFFF'] as const;

/** How an exercise is done, and for which muscles. It fills a card. */
export const ExerciseMethod = ({
  exercise,
  workoutExercise,
  media,
  isMirrored,
}: Omit<MethodCardModel, 'kind'>) => (
  <>
    <ExerciseCardTitle title={exercise.name} style={styles.title} />
    <View style={styles.text}>
      <ScrollView contentContainerStyle={styles.scrolled}>
        {!!workoutExercise.exercise_type_description && (
          <AppText text={workoutExercise.exercise_type_description} fontSize={FONT_SIZE.M} />
        )}
        <AppText text={exercise.description ?? ''} />
        <Muscles title={PlayerText.PRIMARY_MUSCLES} muscles={exercise.primary_muscles} />
        <Muscles title={PlayerText.SECONDARY_MUSCLES} muscles={exercise.secondary_muscles} />
      </ScrollView>
      <View pointerEvents="none" style={styles.fade}>
        <Gradient direction="vertical" colors={FADE} style={StyleSheet.absoluteFill} />
      </View>
    </View>
    <View style={styles.media}>
      <ExercisePicture media={media} isPlaying isMirrored={isMirrored} />
    </View>
  </>
);

function Muscles({ title, muscles }: { title: string; muscles?: { name: string }[] | null }) {
  if (!muscles?.length) return null;
  return (
    <View>
      <H4 text={title} />
      <View style={styles.tags}>
        {muscles.map(({ name }) => (
          <HollowTagButton key={name} tagText={name} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: SPACING.S, marginBottom: SPACING.Xxs },
  text: { flex: 1 },
  scrolled: { gap: SPACING.Xs, paddingHorizontal: SPACING.S, paddingBottom: 50 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 50 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.Xxxs, marginTop: SPACING.Xxxs },
  media: { height: '45%', padding: SPACING.Xs },
});

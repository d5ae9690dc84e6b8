import { FlatList, StyleSheet, View } from 'react-native';
import { SearchThinIcon } from '@/components/icons';
import { RaisedTextInput } from '@/components/inputs/RaisedTextInput';
import { ListItem } from '@/components/rows/ListItem';
import { RowPicture } from '@/components/rows/RowPicture';
import { NavigationScreens } from '@/constants/routes';
import { Errors, SwapText } from '@/constants/texts';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { handOver } from '@/shell/navigation/handOver';
import { useScreenNavigation } from '@/shell/navigation/useScreenNavigation';
import { withTrainerMedia } from '@/workout/rules/trainerMedia';
import type { Exercise, Workout } from '@/workout/types';
import { type ExerciseSearch, useExerciseSearch } from './useExerciseSearch';

type ExerciseChoicesProps = {
  /** What the trainer recommends. It is shown until she searches. */
  alternatives?: Exercise[] | null;
  heading: string;
  trainer: Workout['trainer'];
  /** Milliseconds between the last letter and the search. */
  searchAfter: number;
  onChoose: (exercise: Exercise) => void;
};

/** Exercises that can take the place of another one. */
export function ExerciseChoices({
  alternatives,
  heading,
  trainer,
  searchAfter,
  onChoose,
}: ExerciseChoicesProps) {
  const navigation = useScreenNavigation();
  const search = useExerciseSearch(trainer?.id, searchAfter);
  const recommended = search.text === '' && alternatives?.length ? alternatives : null;

  const play = (exercise: Exercise) =>
    navigation.push(NavigationScreens.WORKOUT_VIDEO_PREVIEW, {
      exercise,
      video: exercise.video,
      onTitlePress: handOver(() => onChoose(exercise)),
    });

  return (
    <View style={styles.choices}>
      <RaisedTextInput
        placeholder={SwapText.SEARCH}
        aria-label={SwapText.SEARCH}
        icon={<SearchThinIcon />}
        autoCorrect={false}
        loading={search.isSearching}
        value={search.text}
        onChangeText={search.setText}
        containerStyle={styles.search}
      />
      <FlatList
        data={recommended ?? search.found}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => {
          const exercise = withTrainerMedia(item, trainer);
          return (
            <View style={styles.row}>
              <ListItem
                itemTitle={exercise.name}
                hideImage
                onPress={() => onChoose(item)}
                style={styles.choice}
              />
              {/* An iPhone reads out what can be pressed as one, and would not find it in the row. */}
              <Touchable
                aria-label={SwapText.preview(exercise.name)}
                onPress={() => play(exercise)}
                style={styles.picture}
              >
                <RowPicture url={exercise.thumbnail} />
              </Touchable>
            </View>
          );
        }}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        ListHeaderComponent={
          recommended ? <SwapListHeading>{heading}</SwapListHeading> : <SearchOutcome {...search} />
        }
      />
    </View>
  );
}

/** Says what the list does not show by itself. */
function SearchOutcome({ text, isSearching, hasFailed, found }: ExerciseSearch) {
  if (text === '' || isSearching || (found.length > 0 && !hasFailed)) return null;
  return (
    <AppText
      text={hasFailed ? Errors.GENERIC : SwapText.NOTHING_FOUND}
      textAlign="center"
      color={GraysColour.OriginalGray}
      style={styles.outcome}
    />
  );
}

const SwapListHeading = ({ children }: { children: string }) => (
  <ZaravovadiText
    text={children}
    fontSize={FONT_SIZE.H3}
    uppercase
    accessibilityRole="header"
    style={styles.heading}
  />
);

const styles = StyleSheet.create({
  choices: { flex: 1 },
  search: { margin: SPACING.Xs },
  heading: { marginTop: SPACING.Xxxs, marginHorizontal: SPACING.Xs, marginBottom: SPACING.Xxxs },
  row: { justifyContent: 'center' },
  // The picture is 50 wide.
  choice: { paddingLeft: SPACING.Xs + 50 + SPACING.Xxs, paddingRight: SPACING.Xs },
  picture: { position: 'absolute', left: SPACING.Xs },
  outcome: { margin: SPACING.M },
});

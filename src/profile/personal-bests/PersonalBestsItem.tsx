import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { PersonalBestEntry } from '../api/personalBests';

type PersonalBestsItemProps = {
  item: PersonalBestEntry;
  onPress?: (item: PersonalBestEntry) => void;
  style?: StyleProp<ViewStyle>;
};

/** An exercise and the most that she has lifted in it. */
export const PersonalBestsItem = ({ item, onPress, style }: PersonalBestsItemProps) => (
  <Touchable
    activeOpacity={onPress ? 0.5 : 1}
    onPress={() => onPress?.(item)}
    style={[styles.row, style]}
  >
    <View style={styles.texts}>
      <AppText text={item.exercise.exerciseName} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
      {item.reps !== '' && (
        <AppText
          text={`| ${item.reps} REPS`}
          fontSize={FONT_SIZE.S}
          color={GraysColour.OriginalGray}
        />
      )}
    </View>
    <AppText
      text={item.value === '' ? '' : `${item.value}${item.unit}`}
      fontSize={FONT_SIZE.H3}
      weight={WEIGHT.SemiBold}
      color={PrimaryColour.FireOrange}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    padding: SPACING.Xs,
    borderRadius: 12,
    backgroundColor: PrimaryColour.White,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});

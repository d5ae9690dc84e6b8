/*
 * Lays out workout categories as cards, two to a row, under a title and a subtitle. The list is
 * cut into pairs, each pair becomes a row, and each row draws both of its columns whether or not a
 * category fills them. A press hands the whole category back to the caller, with its own name and
 * not the alias on the card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/older/text';
import { workoutCategoryAlias } from '@/constants/workoutTypes';
import { Styles } from '@/design/styles';
import { chunk } from '@/helpers/lists';
import { ContentCardCategory } from './ContentCardCategory';

type Category = { name: string; image?: string | null };

type WorkoutCategoryListProps<Item extends Category> = {
  workoutList: readonly Item[];
  title?: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: (category: Item) => void;
};

/**
 * A Map finds only the names put into it, where a plain object would also answer for inherited
 * ones such as "constructor". A name without an alias is displayed as it is.
 */
const aliases = new Map<string, string>(Object.entries(workoutCategoryAlias));

/** Categories of workouts in two columns. */
export const WorkoutCategoryList = <Item extends Category>({
  workoutList,
  title,
  subtitle,
  style,
  onPress,
}: WorkoutCategoryListProps<Item>) => (
  <View style={[Styles.contentContainer, style]}>
    <AppText text={title} style={Styles.workoutSectionTitle} />
    <AppText text={subtitle} style={[Styles.textBase, styles.subtitle]} />
    {chunk(workoutList, 2).map((pair) => (
      <View key={pair[0]?.name} style={styles.row}>
        {[0, 1].map((column) => {
          // Five categories give pairs of 2, 2 and 1, so in the third row column 1 is undefined.
          // Its View is drawn all the same and keeps the place beside the last card.
          const category = pair[column];
          return (
            <View key={column} style={Styles.flex}>
              {category && (
                <ContentCardCategory
                  cardTitle={aliases.get(category.name) ?? category.name}
                  image={category.image}
                  onPress={() => onPress?.(category)}
                />
              )}
            </View>
          );
        })}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  subtitle: { marginBottom: 5 },
  row: { flexDirection: 'row', gap: 5, marginBottom: 5 },
});

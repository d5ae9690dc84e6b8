import { StyleSheet, View } from 'react-native';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

const TAGS = ['Favourites', 'Breakfast', 'Lunch', 'Snack / Dessert', 'Post Workout', 'Dinner'];

/** How a filter will look. It does nothing yet. */
export const SearchFilterCard = ({ filterTitle }: { filterTitle: string }) => (
  <View style={styles.card}>
    <AppText text={filterTitle} color={GraysColour.OriginalGray} textAlign="center" />
    <View style={styles.tags}>
      {TAGS.map((tag) => (
        <HollowTagButton key={tag} tagText={tag} style={styles.tag} />
      ))}
    </View>
    <Button label="Apply Filters" style={styles.apply} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: SPACING.Xs,
    padding: SPACING.Xs,
    borderRadius: 16,
    backgroundColor: PrimaryColour.White,
    ...Styles.shadowBlackDark,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SPACING.Xxxs },
  tag: { marginRight: 0 },
  apply: { alignSelf: 'center', width: 180 },
});

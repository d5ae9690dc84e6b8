import { FlatList, StyleSheet, View } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { DashboardText, Errors } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useLoadedFavourites } from '@/workout/useLoadedFavourites';
import { FavouriteWorkout } from './FavouriteWorkout';

/** The workouts that she has marked with a heart. */
export function DashboardFavourites({ navigation }: { navigation: Navigation }) {
  const { favourites, failure, reload } = useLoadedFavourites();

  if (!favourites) {
    return (
      <View style={styles.empty}>
        <LoadingErrorPanel loading={!failure} errorMsg={Errors.GENERIC} onReload={reload} />
      </View>
    );
  }
  if (favourites.length === 0) return <NoFavourites />;
  return (
    <FlatList
      testID="facouriteWorkouts"
      data={favourites}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={<AppText text={`${favourites.length} workouts`} />}
      renderItem={({ item }) => <FavouriteWorkout navigation={navigation} workout={item} />}
      // The page around it scrolls. The list only spreads its rows over several moments.
      scrollEnabled={false}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

const NoFavourites = () => (
  <View style={styles.empty}>
    <GreyText text={DashboardText.NO_FAVOURITES_YET} />
    <View style={styles.line}>
      <GreyText text={DashboardText.TAP_THE} />
      <SvgIcons type={ICON_TYPE.Heart} size={ICON_SIZE.S} fill={GraysColour.OriginalGray} />
      <GreyText text={DashboardText.TO_FAVOURITE_WORKOUT} />
    </View>
  </View>
);

const GreyText = ({ text }: { text: string }) => (
  <AppText text={text} weight={WEIGHT.SemiBold} color={GraysColour.OriginalGray} />
);

const styles = StyleSheet.create({
  empty: { minHeight: 200, alignItems: 'center', justifyContent: 'center', gap: SPACING.Xxxs },
  line: { flexDirection: 'row', alignItems: 'center' },
  // Room for the shadows of the cards.
  list: { marginHorizontal: -SPACING.S },
  rows: { gap: SPACING.Xxs, padding: SPACING.S },
});

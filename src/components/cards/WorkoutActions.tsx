import { StyleSheet, View } from 'react-native';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { CardText } from '@/constants/texts/cardText';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour, SPACING } from '@/design/theme';
import { MoreActionsButton, type MoreActionsButtonProps } from './MoreActionsButton';
import { type WorkoutActionsOf, workoutActions } from './workoutActions';

export type WorkoutActionsProps = WorkoutActionsOf & {
  isFavourite?: boolean;
  toggleFavourite?: (isFavourite: boolean) => void;
  onAddToPlanner?: () => void;
  onMoreAction?: () => void;
  moreColors?: Pick<MoreActionsButtonProps, 'color' | 'dots'>;
};

/** White icons on the picture of a workout. */
export function WorkoutActions({
  isFavourite,
  toggleFavourite,
  onAddToPlanner,
  onMoreAction,
  moreColors = { color: PrimaryColour.Midnight },
  ...workout
}: WorkoutActionsProps) {
  const actions = workoutActions(workout);
  return (
    <View style={styles.row}>
      {actions.favourite && (
        <FavouriteButton
          isFavourite={isFavourite}
          onToggle={toggleFavourite}
          color={PrimaryColour.White}
        />
      )}
      {actions.planner && (
        <Touchable
          aria-label={CardText.ADD_TO_PLANNER}
          hitSlop={10}
          onPress={() => onAddToPlanner?.()}
        >
          <SvgIcons type={ICON_TYPE.Calendar} size={ICON_SIZE.R} fill={PrimaryColour.White} />
        </Touchable>
      )}
      {actions.more && (
        <MoreActionsButton testID="overviewMoreAction" {...moreColors} onPress={onMoreAction} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
});

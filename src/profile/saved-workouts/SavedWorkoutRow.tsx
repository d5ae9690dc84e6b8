/*
 * Draws one stored workout as a row, with its picture, its texts and its expiry. The expiry is
 * worked out from the workout and the time that the parent passes in; together with
 * isNotSavedByUser it decides whether the row can be pressed and whether it is dimmed. The row
 * changes nothing itself: a press or a deletion is handed to the parent with the workout.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { SwipeableRow, SwipeableRowAction } from '@/components/small/SwipeableRow';
import { Image } from '@/design/Image';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';
import { feUnitTypeFormat } from '@/helpers/units';
import { useSavedFile } from '@/platform/useSavedFile';
import { TrashIcon } from '@/shell/header/drawings';
import { getSubTextForSavedWorkouts } from '@/workout/rules/listTexts';
import { expiryOf, hasExpired, type SavedWorkout } from './savedWorkout';

type SavedWorkoutRowProps = {
  workout: SavedWorkout;
  /**
   * In milliseconds, compared with the expiry. The row runs no clock, so it turns to Expired only
   * when the parent renders it with a later time.
   */
  now: number;
  onOpen: (workout: SavedWorkout) => void;
  /**
   * isExpired is the state the row was drawn with, so the parent acts on what she saw and not on a
   * fresh reading of the clock.
   */
  onDelete: (workout: SavedWorkout, isExpired: boolean) => void;
};

/** A workout on the device: until when it can be used, or that she has done it without a connection. */
export function SavedWorkoutRow({ workout, now, onOpen, onDelete }: SavedWorkoutRowProps) {
  const { name, workout_colour, difficulty, isNotSavedByUser } = workout;
  // Undefined without a downloadTime or ttl: the right side then stays empty and hasExpired is
  // false. Downloaded on Monday at 10:00 with 48 hours, a workout expires on Wednesday at 10:00,
  // and at that very moment it still counts as usable.
  const expiry = expiryOf(workout);
  const isExpired = hasExpired(workout, now);
  // A closed row is dimmed and gets no onPress. An expired one can still be swiped and deleted,
  // while one with isNotSavedByUser has no actions at all.
  const isClosed = isExpired || !!isNotSavedByUser;
  const small = { fontSize: FONT_SIZE.Xs, color: GraysColour.OriginalGray };

  return (
    <SwipeableRow
      hasActions={!isNotSavedByUser}
      renderItem={() => (
        <RowFrame
          activeOpacity={0.7}
          onPress={isClosed ? undefined : () => onOpen(workout)}
          style={styles.row}
          left={<Picture workout={workout} isDim={isClosed} />}
          right={
            expiry && (
              <View style={styles.expiry}>
                <AppText {...small} text={isExpired ? 'Expired' : 'Expiry Time'} />
                {!isExpired && (
                  <AppText
                    text={format(expiry, 'MMM do HH:mm')}
                    fontSize={FONT_SIZE.Xs}
                    weight={WEIGHT.SemiBold}
                  />
                )}
              </View>
            )
          }
        >
          <View style={[styles.texts, isClosed && styles.dim]}>
            <AppText text={name} fontSize={FONT_SIZE.M} weight={WEIGHT.Bold} />
            <View style={styles.line}>
              <View style={[styles.type, { backgroundColor: getColorForType(workout_colour) }]}>
                <AppText
                  text={getSubTextForSavedWorkouts(workout_colour, isNotSavedByUser)}
                  fontSize={FONT_SIZE.Xs}
                />
              </View>
              {!!difficulty && <AppText {...small} text={feUnitTypeFormat(difficulty)} />}
            </View>
          </View>
        </RowFrame>
      )}
      renderActionItems={() => (
        <SwipeableRowAction
          aria-label="Delete saved workout"
          onPress={() => onDelete(workout, isExpired)}
        >
          <TrashIcon width={28} height={18} fill={PrimaryColour.White} />
        </SwipeableRowAction>
      )}
    />
  );
}

function Picture({ workout, isDim }: { workout: SavedWorkout; isDim: boolean }) {
  // Called before the choice below, because hooks must run in the same order on every render, even
  // when the logo is drawn and the address goes unused.
  const address = useSavedFile(workout.image);
  return (
    <View style={[styles.picture, isDim && styles.dim]}>
      {workout.isNotSavedByUser ? (
        <SvgIcons
          type={ICON_TYPE.IconLogo}
          width={36}
          height={36}
          fill={PrimaryColour.ActiveBlue}
        />
      ) : (
        <Image source={address} contentPosition="top" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

/**
 * The picture needs its overflow hidden: the image fills it absolutely and would otherwise cover
 * the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
    backgroundColor: PrimaryColour.White,
  },
  picture: {
    width: 72,
    height: 72,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
    overflow: 'hidden',
  },
  dim: { opacity: 0.5 },
  texts: { gap: SPACING.Xxxxs },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.Xxxxs },
  type: { paddingHorizontal: SPACING.Xxxs, paddingVertical: 2, borderRadius: 10 },
  expiry: { alignItems: 'flex-end' },
});

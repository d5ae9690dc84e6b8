/*
 * Draws one workout as a summary card and decides which of its parts appear. Offline the picture
 * gets no address, once the workout has started the actions go, and a new workout gets a stamp,
 * for which the title leaves room on the right. Props that the card doesn't use itself pass
 * through to the actions.
 */
import { SummaryCard } from '@/components/cards/SummaryCard';
import { WorkoutActions, type WorkoutActionsProps } from '@/components/cards/WorkoutActions';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';

/**
 * The three omitted props are set by the card itself, so a caller can't pass them. The calendar
 * icon, for one, follows from isUserGuideWorkout.
 */
type WorkoutOverviewCardProps = Omit<
  WorkoutActionsProps,
  'hideCalendarIcon' | 'canShowMoreAction' | 'moreColors'
> & {
  workout: { name?: string; image?: string | null; is_new?: boolean };
  weekName?: string;
  workoutCompleted?: boolean;
  /** Then nothing else can be done with it. */
  workoutStarted?: boolean;
  /** The workout belongs to the member's program, which has planned it. */
  isUserGuideWorkout?: boolean;
};

/** A workout and what can be done with it. */
export const WorkoutOverviewCard = ({
  workout,
  weekName,
  workoutCompleted,
  workoutStarted,
  isUserGuideWorkout,
  ...actions
}: WorkoutOverviewCardProps) => (
  <SummaryCard
    picture={{
      url: actions.offline ? undefined : workout.image,
      isCompleted: workoutCompleted,
    }}
    title={workout.name}
    titleStyle={workout.is_new && { marginRight: 30 }}
    subtitle={weekName}
    background={PrimaryColour.Midnight}
    actions={
      !workoutStarted && (
        <WorkoutActions
          {...actions}
          hideCalendarIcon={isUserGuideWorkout}
          canShowMoreAction
          moreColors={{
            color: getColorForType(actions.workoutColor),
            dots: PrimaryColour.Midnight,
          }}
        />
      )
    }
    stamp={
      workout.is_new && (
        <NewLabel position={POSITION.TopRight} style={Styles.newStampWorkoutOverviewCard} />
      )
    }
  />
);

import { memo } from 'react';
import { ListItem } from '@/components/rows/ListItem';
import { ImmutableText, WorkoutsText } from '@/constants/texts';
import type { FirstWorkout } from '../rules/firstWorkout';
import type { WeekWithWorkouts } from '../rules/guideWeeks';
import { ListItemSelect } from './ListItemSelect';
import { WeekOfWorkouts } from './WeekOfWorkouts';

type RowProps = {
  /** Rows can be chosen from, or else open their workout. */
  canSelect: boolean;
  /** Gets the workout and its place in the week. Without it there is only something to read. */
  onPress?: (pressed: FirstWorkout) => void;
};

type ProgramWeekProps = RowProps & { week: WeekWithWorkouts; selectedId?: number };

/** A week of a program. */
export const ProgramWeek = ({ week, selectedId, ...row }: ProgramWeekProps) => (
  <WeekOfWorkouts title={week.name}>
    {week.children.map((workout, place) => (
      <WorkoutRow
        {...row}
        key={workout.id}
        workout={workout}
        day={place + 1}
        isSelected={workout.id === selectedId}
      />
    ))}
  </WeekOfWorkouts>
);

/** Drawn again only when its own mark changes: a program may have hundreds of them. */
const WorkoutRow = memo(
  ({
    workout,
    day,
    isSelected,
    canSelect,
    onPress,
  }: RowProps & FirstWorkout & { isSelected: boolean }) => {
    const { name, image, completed, is_optional, parent } = workout;
    const row = {
      testID: `${parent.name} ${name}`,
      itemTitle: name,
      itemMeta: `${ImmutableText.DAY} ${day}`,
      optionalText: is_optional ? WorkoutsText.OPTIONAL : undefined,
      completed,
      onPress: onPress && (() => onPress({ workout, day })),
    };
    return canSelect ? (
      <ListItemSelect {...row} itemImage={{ uri: image }} isSelected={isSelected} />
    ) : (
      <ListItem {...row} itemImage={image} hideChevron={!onPress} />
    );
  },
);

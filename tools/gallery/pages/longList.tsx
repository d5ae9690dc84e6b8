import { memo, useState } from 'react';
import { FlatList } from 'react-native';
import { ListItem } from '@/components/rows/ListItem';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { DeviceHeight } from '@/constants/appConstants';
import { range } from '@/helpers/lists';

type Workout = { id: number; name: string; image: string; isFavourite: boolean };

const covers = ['ocean/woman-lifting-weights-medium', 'night/woman-in-lotus-position-light'];

const tenThousand = range(10_000).map((id) => ({
  id,
  name: `Workout ${id + 1}`,
  image: `http://localhost:4000/media/covers/square/${covers[id % 2]}.png`,
  isFavourite: false,
}));

const ROW_HEIGHT = 70;

/** A list of any length. A change draws the row that it concerns, and no other. */
export function Page() {
  const [workouts, setWorkouts] = useState<Workout[]>(tenThousand);

  const toggleFavourite = (id: number) =>
    setWorkouts((all) =>
      all.map((workout) =>
        workout.id === id ? { ...workout, isFavourite: !workout.isFavourite } : workout,
      ),
    );

  return (
    <FlatList
      testID="workouts"
      data={workouts}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <WorkoutRow workout={item} onFavourite={toggleFavourite} />}
      // Rows of one height need no measuring.
      getItemLayout={(_all, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      // In screens: what is drawn, three of them ahead.
      windowSize={7}
      style={{ height: DeviceHeight }}
    />
  );
}

type WorkoutRowProps = { workout: Workout; onFavourite: (id: number) => void };

/** Gets its record and handlers that stay the same, or `memo` would be of no use. */
const WorkoutRow = memo(({ workout, onFavourite }: WorkoutRowProps) => (
  <ListItem
    itemTitle={workout.name}
    itemImage={workout.image}
    hideChevron
    customRight={
      <FavouriteButton isFavourite={workout.isFavourite} onToggle={() => onFavourite(workout.id)} />
    }
  />
));

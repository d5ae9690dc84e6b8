import { StyleSheet } from 'react-native';
import { ExploreWorkoutsText } from '@/constants/texts';
import { GraysColour, SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import type { Trainer } from '@/programs/types';
import { useLoadedTrainers } from '@/programs/useLoadedTrainers';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { TrainerListItem } from './TrainerListItem';

export function TrainersScreen({ navigation }: ScreenProps<'TrainersScreen'>) {
  const { trainers, failure, reload } = useLoadedTrainers();
  const open = (trainer: Trainer) =>
    navigation.navigate('TrainerOverviewScreen', {
      trainer,
      explore: true,
      title: getTrainerFullName(trainer),
    });

  const frame = {
    navigation,
    background: GraysColour.BleakGray,
    bar: (
      <NavBar
        navigation={navigation}
        navTitle={ExploreWorkoutsText.ALL_TRAINERS}
        canGoBack
        circleBack
        hideBackText
        bottomShadow
      />
    ),
  };
  if (!trainers.length) return <UnloadedScreen {...frame} failure={failure} reload={reload} />;
  return (
    <Screen {...frame} scroll style={styles.list}>
      {trainers
        .filter(({ draft }) => !draft)
        .map((trainer) => (
          <TrainerListItem key={trainer.id} trainer={trainer} onTrainerClick={open} />
        ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: SPACING.S } });

import { StyleSheet } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { ProgramCard } from '@/programs/cards/ProgramCard';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Strip } from '../items/Strip';
import type { ContentSection } from '../types';

type ProgramsSectionProps = { section: ContentSection; navigation: Navigation };

/** Cards of programs, side by side. */
export const ProgramsSection = ({ section, navigation }: ProgramsSectionProps) => (
  <Strip
    items={present(section.programs)}
    renderItem={({ programId }) => (
      <ProgramCard
        item={{ id: programId ?? '' }}
        onPressHandler={({ data: guide }) =>
          navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, {
            selectedTrainer: guide.trainer,
            guide,
            explore: true,
            changePlan: false,
          })
        }
        style={styles.card}
      />
    )}
  />
);

const styles = StyleSheet.create({
  card: { width: DeviceWidth - 56, marginRight: SPACING.Xs },
});

import { StyleSheet } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { ProgramCard } from '@/programs/cards/ProgramCard';
import { useLoadedGuides } from '@/programs/useLoadedGuides';
import { Strip } from '../items/Strip';
import type { ContentSection } from '../types';
import type { SectionFrame } from './SectionWrapper';
import { TitledSection } from './TitledSection';

type ProgramsSectionProps = { section: ContentSection; frame: SectionFrame };

/** Cards of programs, side by side. There is nothing to see until the programs are known. */
export function ProgramsSection({ section, frame }: ProgramsSectionProps) {
  const { guides } = useLoadedGuides();
  const programs = present(section.programs).filter(({ programId }) =>
    guides.some(({ id }) => id === Number(programId)),
  );
  if (programs.length === 0) return null;
  return (
    <TitledSection section={section} frame={frame}>
      <Strip
        items={programs}
        renderItem={({ programId }) => (
          <ProgramCard
            item={{ id: programId ?? '' }}
            onPressHandler={({ data: guide }) =>
              frame.navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, {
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
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  card: { width: DeviceWidth - 56, marginRight: SPACING.Xs },
});

import { DeviceWidth } from '@/constants/appConstants';
import { GraysColour } from '@/design/theme';
import { useTrainers } from '@/programs/state/useTrainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setupClickAction } from '../actions/setupClickAction';
import { ActionCard } from '../cards/ActionCard';
import type { ContentSection } from '../types';

type SingleItemBlockSectionProps = { section: ContentSection; navigation: Navigation };

/** One thing that editors want to be seen. */
export function SingleItemBlockSection({ section, navigation }: SingleItemBlockSectionProps) {
  const trainers = useTrainers();
  return (
    <ActionCard
      testID={`singleItemBlockSection-${section.id}`}
      imageUrl={section.imageUrl}
      imageHeight={0.6 * DeviceWidth}
      title={section.title}
      subtitle={section.subtitle}
      subtitleColor={GraysColour.GrayMedium}
      color={section.bgColor}
      actionLabel={section.actionLabel}
      actionColor={section.buttonBgColor}
      onPress={setupClickAction(section.clickAction, navigation, trainers)}
    />
  );
}

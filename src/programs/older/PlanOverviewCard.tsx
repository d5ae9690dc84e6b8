import type { StyleProp, ViewStyle } from 'react-native';
import { MoreActionsButton } from '@/components/cards/MoreActionsButton';
import { SummaryCard } from '@/components/cards/SummaryCard';
import { inStartCase } from '@/components/cards/workoutTexts';
import { pallette } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';

type PlanOverviewCardProps = {
  guide: { name?: string; image?: string | null; description?: string | null };
  /** Its key. */
  difficulty?: string | null;
  onMoreAction?: () => void;
  plannerActionID?: string;
  noDescription?: boolean;
  onDescriptionExpanded?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A program. */
export const PlanOverviewCard = ({
  guide: { name = '', image, description },
  difficulty,
  onMoreAction,
  plannerActionID,
  noDescription,
  ...props
}: PlanOverviewCardProps) => (
  <SummaryCard
    {...props}
    picture={{ url: image, shade: 'none' }}
    title={`${name} Guide`}
    titleLength={name.length}
    subtitle={inStartCase(difficulty)}
    background={PrimaryColour.ActiveBlue}
    description={noDescription ? undefined : description}
    actions={
      onMoreAction && (
        <MoreActionsButton
          testID={plannerActionID}
          color={pallette.brandBlue}
          onPress={onMoreAction}
        />
      )
    }
  />
);

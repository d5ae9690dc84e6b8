import type { StyleProp, TextStyle } from 'react-native';
import { SummaryCard } from '@/components/cards/SummaryCard';
import type { AlternativeImageType } from '@/components/images/alternativeImages';
import { PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';
import { feUnitTypeFormat } from '@/helpers/units';

type WorkoutContainerCardProps = {
  image?: string | null;
  /** The app's picture to show when there is no other. */
  requireImage?: AlternativeImageType;
  title?: string;
  subtitle?: string;
  /** The type of workout whose colour the card has. */
  colorTheme?: string | null;
  cardDescription?: string | null;
  titleTextStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
};

/** Stands over the workouts of a group. */
export const WorkoutContainerCard = ({
  image,
  requireImage,
  title,
  subtitle,
  colorTheme,
  cardDescription,
  titleTextStyle,
  subtitleStyle,
}: WorkoutContainerCardProps) => (
  <SummaryCard
    picture={{ url: image, alternative: requireImage, shade: 'none' }}
    title={title}
    subtitle={feUnitTypeFormat(subtitle)}
    background={getColorForType(colorTheme)}
    // White would not show on the pale colours of workouts.
    color={PrimaryColour.Midnight}
    description={cardDescription}
    titleStyle={titleTextStyle}
    subtitleStyle={subtitleStyle}
  />
);

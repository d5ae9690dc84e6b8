import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ListItemTitleWithLabel } from '@/components/rows/ListItemTitleWithLabel';
import { RowFrame } from '@/components/rows/RowFrame';
import { RowPicture } from '@/components/rows/RowPicture';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import type { CompetitionWorkoutEntry } from '../types';

type CompetitionWorkoutRowProps = {
  workout: CompetitionWorkoutEntry;
  completed?: boolean;
  onWorkoutPressed: (workout: CompetitionWorkoutEntry) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A workout of a competition. A done one has a star; a locked one waits for its day. */
export const CompetitionWorkoutRow = ({
  workout,
  completed = false,
  onWorkoutPressed,
  testID,
  style,
}: CompetitionWorkoutRowProps) => (
  <RowFrame
    testID={testID}
    activeOpacity={0.7}
    disabled={workout.locked}
    onPress={() => onWorkoutPressed(workout)}
    style={[workout.locked && styles.locked, style]}
    left={<CompetitionWorkoutThumbnail uri={workout.image} showCompleteIcon={completed} />}
    right={
      <SvgIcons
        type={completed ? ICON_TYPE.StarFilled : ICON_TYPE.Star}
        size={ICON_SIZE.S}
        fill={completed ? SecondaryColour.Orange : GraysColour.LighterGray}
      />
    }
  >
    {!!workout.day_number && (
      <AppText
        text={`DAY ${workout.day_number}`}
        color={PrimaryColour.ActiveBlue}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
      />
    )}
    <ListItemTitleWithLabel
      title={workout.name}
      optionalText={workout.is_optional ? 'Optional' : undefined}
    />
  </RowFrame>
);

type CompetitionWorkoutThumbnailProps = {
  uri?: string | null;
  showCompleteIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const CompetitionWorkoutThumbnail = ({
  uri,
  showCompleteIcon,
  style,
}: CompetitionWorkoutThumbnailProps) => (
  <View style={style}>
    <RowPicture url={uri} completed={showCompleteIcon} />
  </View>
);

const styles = StyleSheet.create({ locked: { opacity: 0.4 } });

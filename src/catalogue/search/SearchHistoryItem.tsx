/*
 * Draws one remembered search as a row with two presses that take different ways. A press on the
 * text hands it to the parent, which decides what to do with it. A press on the cross dispatches
 * the removal from here, and the row goes when the parent renders the shortened history.
 */
import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { useAppDispatch } from '@/store/hooks';
import { removeWorkoutSearchHistory } from '../state/searchHistory';

type SearchHistoryItemProps = {
  searchWorkoutsText: string;
  onSearchHistoryItemClick: (text: string) => void;
};

export function SearchHistoryItem({
  searchWorkoutsText: text,
  onSearchHistoryItemClick,
}: SearchHistoryItemProps) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.row}>
      <Touchable onPress={() => onSearchHistoryItemClick(text)} style={styles.text}>
        <AppText
          text={text}
          numberOfLines={1}
          weight={WEIGHT.SemiBold}
          color={GraysColour.OriginalGray}
        />
      </Touchable>
      <Touchable
        aria-label={`Remove ${text}`}
        onPress={() => dispatch(removeWorkoutSearchHistory(text))}
        style={styles.remove}
      >
        <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.Xs} fill={GraysColour.OriginalGray} />
      </Touchable>
    </View>
  );
}

/**
 * The cross is a small icon in a press area of 44 by 44 points, and `flex-end` keeps it at the
 * right edge of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { ...Styles.flex, paddingVertical: SPACING.Xxs },
  remove: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
});

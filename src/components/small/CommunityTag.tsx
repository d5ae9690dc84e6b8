import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour } from '@/design/theme';

type CommunityTagProps = {
  tagText: string;
  onPress: (tagText: string) => void;
  selected?: boolean;
  /** A tab is the only one of its list that is chosen. */
  role?: 'checkbox' | 'tab';
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A tag to choose from a list of them. */
export const CommunityTag = ({
  tagText,
  onPress,
  selected = false,
  role = 'checkbox',
  testID,
  style,
}: CommunityTagProps) => (
  <Touchable
    testID={testID}
    role={role}
    {...(role === 'tab' ? { 'aria-selected': selected } : { 'aria-checked': selected })}
    onPress={() => tagText && onPress(tagText)}
    style={[Styles.communityTag, styles.tag, selected && styles.selected, style]}
  >
    <AppText
      text={tagText}
      uppercase
      color={selected ? PrimaryColour.White : SecondaryColour.NightDark}
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      letterSpacing={LETTER_SPACING.Low}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  tag: { paddingVertical: 3, paddingHorizontal: 15, marginRight: 10 },
  selected: { backgroundColor: SecondaryColour.NightDark },
});

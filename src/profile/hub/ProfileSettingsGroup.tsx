/*
 * Draws a heading and under it one row for each setting that applies. A row shows the value that
 * holds now, or a spinner while its change is on its way, and cannot be pressed during that time.
 * The group keeps no state: the caller decides by title which rows are changing.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ListItemMenu } from './ListItemMenu';

export type MenuItem = {
  /**
   * Serves as the row's React key and as its name in the list of changing ones, so no two items of
   * a group may share it.
   */
  title: string;
  onPress: () => void;
  /** What holds now. */
  activeOptionTitle?: string;
};

type ProfileSettingsGroupProps = {
  groupTitle: string;
  /** With nothing for what does not apply to her. */
  groupItems: readonly (MenuItem | undefined)[];
  /** The titles of those whose change is on its way. */
  changing?: readonly string[];
};

/**
 * An undefined item yields undefined from the map, which React draws as nothing, so callers can
 * leave out a row without filtering the list.
 */
export const ProfileSettingsGroup = ({
  groupTitle,
  groupItems,
  changing = [],
}: ProfileSettingsGroupProps) => (
  <View>
    <H3 text={groupTitle} style={styles.title} />
    {groupItems.map(
      (item) =>
        item && (
          <ListItemMenu
            key={item.title}
            itemTitle={item.title}
            onPress={item.onPress}
            disabled={changing.includes(item.title)}
            itemRight={
              changing.includes(item.title) ? (
                <ActivityIndicator size="small" color={PrimaryColour.ActiveBlue} />
              ) : (
                <AppText
                  text={item.activeOptionTitle}
                  fontSize={FONT_SIZE.M}
                  weight={WEIGHT.SemiBold}
                />
              )
            }
          />
        ),
    )}
  </View>
);

const styles = StyleSheet.create({ title: { marginBottom: SPACING.Xxxs } });

/*
 * Draws a band with the search field and the button for a new post, and below it a row of tags. It
 * keeps no state: text, tags and selection come in as props, and letters and presses go back
 * through callbacks. So one tab can keep its selected tag in the store and the other in its own
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { RaisedTextInput } from '@/components/older/inputs';
import { ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { ForumTag } from '../state/ForumPost';
import { TagList } from './TagList';

type TabContentHeaderProps = {
  placeholderText: string;
  /**
   * The owner has to store what `onSearchValueChange` brings and hand it back here, or the field
   * does not keep what was typed.
   */
  searchValue: string;
  onSearchValueChange: (text: string) => void;
  /**
   * The favourites leave this out, as their waiting shows in the list itself.
   */
  isSearchLoading?: boolean;
  onEditButtonClick: () => void;
  /**
   * While this is true a spinner takes the place of the tags, so none can be pressed.
   */
  isFetchingTags: boolean;
  forumTags: ForumTag[];
  /**
   * A list of ids, though each tab filters by one: the favourites pass [4] for tag 4 and [] for
   * none.
   */
  selectedForumTags: number[];
  onTagPressed: (tag: ForumTag) => void;
};

/** What stands above the posts of a tab: the search, the way to write one, and the tags. */
export const TabContentHeader = ({
  placeholderText,
  searchValue,
  onSearchValueChange,
  isSearchLoading,
  onEditButtonClick,
  isFetchingTags,
  forumTags,
  selectedForumTags,
  onTagPressed,
}: TabContentHeaderProps) => (
  <View>
    <View style={styles.band}>
      <RaisedTextInput
        noShadow
        containerStyle={styles.search}
        icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
        placeholder={placeholderText}
        value={searchValue}
        onChangeText={onSearchValueChange}
        loading={isSearchLoading}
        returnKeyType="done"
      />
      <ButtonIconCircle
        aria-label="New post"
        icon={ICON_TYPE.Edit}
        backgroundColor={PrimaryColour.Midnight}
        onPress={onEditButtonClick}
      />
    </View>
    <View style={styles.tags}>
      {isFetchingTags ? (
        <LoadingSpinner />
      ) : (
        <TagList
          forumTags={forumTags}
          selectedForumTags={selectedForumTags}
          onTagPressed={onTagPressed}
          contentStyle={styles.tagRow}
        />
      )}
    </View>
  </View>
);

/**
 * The tag row has a fixed height, so the header does not jump when the spinner gives way to the
 * tags.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xxs,
    backgroundColor: GraysColour.BleakGray,
  },
  search: { flex: 1 },
  tags: { height: 56, justifyContent: 'center', backgroundColor: PrimaryColour.White },
  tagRow: { alignItems: 'center', paddingHorizontal: SPACING.S },
});

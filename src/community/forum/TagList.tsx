/*
 * Draws tags to press, in one row that scrolls sideways or, when boxed, in lines that scroll
 * downwards. The caller owns the selection: a press hands back the whole tag and changes nothing
 * here.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CommunityTag } from '@/components/small/CommunityTag';
import { DeviceHeight } from '@/constants/appConstants';
import { SPACING } from '@/design/theme';
import type { ForumTag } from '../state/ForumPost';

type TagListProps = {
  forumTags: ForumTag[];
  /**
   * Holds ids and not tags. An id without a tag in the list marks nothing.
   */
  selectedForumTags: number[];
  onTagPressed: (tag: ForumTag) => void;
  /** In lines, in place of one row that scrolls sideways. */
  boxed?: boolean;
  /** Tags with an address are links, and no topics. */
  includeTagsWithURL?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
};

/** Tags to choose from. */
export const TagList = ({
  forumTags,
  selectedForumTags,
  onTagPressed,
  boxed = false,
  includeTagsWithURL = false,
  contentStyle,
}: TagListProps) => (
  <ScrollView
    horizontal={!boxed}
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={boxed ? styles.box : styles.row}
    contentContainerStyle={[boxed && styles.lines, contentStyle]}
  >
    {forumTags
      .filter((tag) => includeTagsWithURL || !tag.web_link_url)
      .map((tag) => (
        <CommunityTag
          key={tag.id}
          testID={tag.name}
          tagText={tag.name}
          selected={selectedForumTags.includes(tag.id)}
          onPress={() => onTagPressed(tag)}
        />
      ))}
  </ScrollView>
);

/**
 * Without growth the scroll view takes no more height than its tags need. A box stops at 0.3 of
 * the device height, so at 800 it ends at 240 and further lines scroll.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  box: { flexGrow: 0, maxHeight: 0.3 * DeviceHeight },
  lines: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACING.Xxs },
});

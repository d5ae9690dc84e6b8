/*
 * Draws all forum posts with search, tag filter, further pages and pull to refresh. Typing, tags,
 * a new `refreshedAt` and another try after a failure lead to `ask`, whereas pulling the list has
 * a path and a flag of its own. Posts, flags and the selected tag come from the community state,
 * and only the search text is kept by the search hook. Results are not handled here: they come
 * back through the store.
 */
import { useEffect, useEffectEvent } from 'react';
import { effects } from '@/assets/sounds/effects';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { PlayerDefaultOptions } from '@/constants/playerConstants';
import { CommunityText, Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { playSound } from '@/platform/soundClips';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type ForumSearch, getForumPosts } from '../api/forum';
import {
  addSelectedForumTags,
  refreshingForumPosts,
  removeSelectedForumTags,
  searchForumPostInProgress,
} from '../state/community';
import type { ForumPost, ForumTag } from '../state/ForumPost';
import { useForumTags } from '../useForumTags';
import { useNextPage } from '../useNextPage';
import { PostList } from './PostList';
import { TabContentHeader } from './TabContentHeader';
import { useForumSearch } from './useForumSearch';

export type ForumTabProps = {
  /** A new moment asks for the posts again. */
  refreshedAt?: number;
  onOpen: (post: ForumPost) => void;
  onWrite: () => void;
  /** She filters by a tag, or no longer. */
  onTagUsed: (tag: ForumTag) => void;
};

/** All posts. */
export function PostsTab({ onOpen, onWrite, onTagUsed, refreshedAt }: ForumTabProps) {
  const dispatch = useAppDispatch();
  const community = useAppSelector((state) => state.community);
  const { forumPosts, selectedForumTags, forumSearchInProgress, refreshForumPosts } = community;
  // Only the first selected tag filters: [4] gives 4, and an empty list gives undefined, which
  // means no tag.
  const [tag] = selectedForumTags;
  const tags = useForumTags();

  // Tags are loaded along with the posts, so another try after a failure covers both. The flag
  // goes up before the request, which stops paging through the old results.
  const ask = (search: ForumSearch) => {
    tags.load();
    dispatch(searchForumPostInProgress(true));
    return dispatch(getForumPosts(search));
  };
  const { list, text, onChange, findTagged } = useForumSearch(CommunityText.POSTS, tag, ask);
  const askAgain = () => ask({ text, tag });
  // Lets the effect use the present text and tag while it runs only for a new `refreshedAt`, and
  // not for each letter.
  const onRefreshed = useEffectEvent(askAgain);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each moment counts, and so does the first look.
  useEffect(() => {
    onRefreshed();
  }, [refreshedAt]);
  const hasFailed = community.forumPostsFailed;
  // A failed load is tried again when she comes back, while posts that did come are left as they
  // are.
  useEachVisit(() => {
    if (hasFailed) askAgain();
  });

  const pressTag = (pressed: ForumTag) => {
    const isSelected = pressed.id === tag;
    onTagUsed(pressed);
    // The new tag is passed on directly, since `tag` still holds the old one in this render. With
    // 4 selected, pressing 4 searches without a tag and then removes 4 from the selection.
    findTagged(isSelected ? undefined : pressed.id);
    dispatch((isSelected ? removeSelectedForumTags : addSelectedForumTags)(pressed.id));
  };

  // Raises the refreshing flag and not the search flag, so the waiting shows at the pulled list
  // and not in the search field. The request resolves to a list that starts with the error, so a
  // failure is read from there and not caught.
  const refresh = async () => {
    playSound(effects['slidescissors.mp3'], PlayerDefaultOptions);
    tags.load();
    dispatch(refreshingForumPosts(true));
    const [error] = await dispatch(getForumPosts({ text, tag }));
    if (error) alert(Errors.ERROR, Errors.GENERIC);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it sounds again when she is sent here meanwhile.
  useEffect(() => {
    // The effect also runs when the flag falls, and the check keeps that silent.
    if (refreshForumPosts) playSound(effects['tapresonant.mp3'], PlayerDefaultOptions);
  }, [refreshForumPosts, refreshedAt]);

  // What is on its way, or did not come, has an end of its own.
  const isFound = !hasFailed && !forumSearchInProgress && !refreshForumPosts;
  const { isLoadingMore, loadMore } = useNextPage(
    isFound ? community.nextForumPage : null,
    (next) => dispatch(getForumPosts({ text, tag, next })),
  );

  // While this is true, waiting shows as a panel in the empty list. Later it shows in the search
  // field, and a search that finds nothing leaves the list blank.
  const isFirst = community.initFetchForumPosts;
  return (
    <PostList
      list={list}
      posts={hasFailed ? [] : forumPosts}
      forumTags={tags.forumTags}
      onOpen={onOpen}
      header={
        <TabContentHeader
          placeholderText={CommunityText.SEARCH_FORUM}
          searchValue={text}
          onSearchValueChange={onChange}
          isSearchLoading={forumSearchInProgress && !isFirst}
          onEditButtonClick={onWrite}
          isFetchingTags={tags.isLoading}
          forumTags={tags.forumTags}
          selectedForumTags={selectedForumTags}
          onTagPressed={pressTag}
        />
      }
      empty={
        (hasFailed || isFirst) && (
          <LoadingErrorPanel
            loading={forumSearchInProgress || !hasFailed}
            errorMsg={Errors.GENERIC}
            onReload={askAgain}
          />
        )
      }
      onEndReached={loadMore}
      isLoadingMore={isLoadingMore}
      refreshing={refreshForumPosts}
      onRefresh={refresh}
    />
  );
}

/*
 * Draws the pinned posts from the store, with a search field, one tag to filter by, and further
 * pages. Each request for a first page goes through `ask`, whether typing, a tag, a visit or
 * another try brings it about. The chosen tag lives in this component, while the posts, the next
 * page and the flags for loading and failure are shared through the community state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { EmptyList } from '@/components/small/EmptyList';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { CommunityText, Errors } from '@/constants/texts';
import { ICON_TYPE } from '@/design/icons';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type ForumSearch, getPinnedForumPosts } from '../api/forum';
import { communityPropChanged } from '../state/community';
import type { ForumTag } from '../state/ForumPost';
import { useForumTags } from '../useForumTags';
import { useNextPage } from '../useNextPage';
import { PostList } from './PostList';
import type { ForumTabProps } from './PostsTab';
import { TabContentHeader } from './TabContentHeader';
import { useForumSearch } from './useForumSearch';

/** The posts that she has pinned. */
export function FavouritesTab({
  onOpen,
  onWrite,
  onTagUsed,
  refreshedAt,
  isActive,
}: ForumTabProps & { isActive: boolean }) {
  const dispatch = useAppDispatch();
  const { favouriteForumPosts, nextFavPostPage, fetchingFavPosts, favPostsFailed } = useAppSelector(
    ({ community }) => community,
  );
  const [tag, setTag] = useState<number>();
  const tags = useForumTags();

  // The flag goes up before the request leaves, so no further page of the old search is asked for
  // meanwhile. The promise is returned because the search hook waits for it before it scrolls to
  // the top.
  const ask = (search: ForumSearch) => {
    tags.load();
    dispatch(communityPropChanged('fetchingFavPosts', true));
    return dispatch(getPinnedForumPosts(search));
  };
  const { list, text, onChange, findTagged } = useForumSearch(CommunityText.FAVOURITES, tag, ask);
  const askAgain = () => ask({ text, tag });
  // Reads the text and the tag of the latest render without making them dependencies of the
  // effect, which would otherwise ask at each letter and pass by the pause in typing.
  const onOpened = useEffectEvent(askAgain);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each moment counts.
  useEffect(() => {
    // A tab that is not active asks for nothing when `refreshedAt` changes, and catches up once it
    // becomes active.
    if (isActive) onOpened();
  }, [isActive, refreshedAt]);
  useEachVisit(() => {
    if (isActive && favPostsFailed) askAgain();
  });

  const pressTag = (pressed: ForumTag) => {
    // With tag 4 chosen, pressing 4 gives undefined and pressing 7 gives 7. The result is handed
    // to `findTagged` directly, because `tag` keeps its old value until the next render.
    const chosen = pressed.id === tag ? undefined : pressed.id;
    onTagUsed(pressed);
    setTag(chosen);
    findTagged(chosen);
  };

  // What is on its way, or did not come, has an end of its own.
  const isFound = !fetchingFavPosts && !favPostsFailed;
  const { isLoadingMore, loadMore } = useNextPage(isFound ? nextFavPostPage : null, (next) =>
    dispatch(getPinnedForumPosts({ text, tag, next })),
  );

  return (
    <PostList
      list={list}
      posts={favPostsFailed ? [] : favouriteForumPosts}
      forumTags={tags.forumTags}
      onOpen={onOpen}
      header={
        <TabContentHeader
          placeholderText={CommunityText.SEARCH_FAVOURITES}
          searchValue={text}
          onSearchValueChange={onChange}
          onEditButtonClick={onWrite}
          isFetchingTags={tags.isLoading}
          forumTags={tags.forumTags}
          selectedForumTags={tag ? [tag] : []}
          onTagPressed={pressTag}
        />
      }
      empty={
        fetchingFavPosts || favPostsFailed ? (
          <LoadingErrorPanel
            loading={fetchingFavPosts}
            errorMsg={Errors.GENERIC}
            onReload={askAgain}
          />
        ) : (
          <EmptyList icon={ICON_TYPE.Heart} text={CommunityText.NO_FAVOURITE_POSTS} />
        )
      }
      onEndReached={loadMore}
      isLoadingMore={isLoadingMore}
    />
  );
}

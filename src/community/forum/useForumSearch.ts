import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppSelector } from '@/store/hooks';
import type { ForumSearch } from '../api/forum';
import { getTagNameById } from '../rules/forumTexts';

/** In milliseconds. */
const PAUSE = 500;

/** The search field of a tab of the forum. `tag` is the chosen one, if any. */
export function useForumSearch(
  category: string,
  tag: number | undefined,
  ask: (search: ForumSearch) => Promise<unknown>,
) {
  const [text, setText] = useState('');
  const list = useRef<FlatList>(null);
  const latest = useRef<ForumSearch>(undefined);
  const forumTags = useAppSelector(({ community }) => community.forumTags);

  const find = async (wanted: ForumSearch) => {
    latest.current = wanted;
    await ask(wanted);
    // The answer to an earlier search can come while she reads.
    if (latest.current === wanted) list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  const { search, cancel } = useDebouncedSearch((searched: string) => {
    TrackingServices.Mparticle.logContentSearchedEvent({
      search_text: searched,
      search_location: 'Community',
      search_category: category,
      sub_tab_name: tag ? getTagNameById(tag, forumTags) : '',
    });
    find({ text: searched, tag });
  }, PAUSE);

  return {
    /** Shows what was found, from its top. */
    list,
    text,
    onChange: (typed: string) => {
      setText(typed);
      search(typed);
    },
    /** Searches with the present text at once. */
    findTagged: (chosen?: number) => {
      cancel();
      find({ text, tag: chosen });
    },
  };
}

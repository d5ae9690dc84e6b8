import { useState } from 'react';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppSelector } from '@/store/hooks';
import { getTagNameById } from '../rules/forumTexts';

/** In milliseconds. */
const PAUSE = 500;

/** The search field of a tab of the forum. `tag` is the chosen one, if any. */
export function useForumSearch(
  category: string,
  tag: number | undefined,
  onSearch: (text: string) => void,
) {
  const [text, setText] = useState('');
  const forumTags = useAppSelector(({ community }) => community.forumTags);
  const { search, cancel } = useDebouncedSearch((searched: string) => {
    TrackingServices.Mparticle.logContentSearchedEvent({
      search_text: searched,
      search_location: 'Community',
      search_category: category,
      sub_tab_name: tag ? getTagNameById(tag, forumTags) : '',
    });
    onSearch(searched);
  }, PAUSE);

  return {
    text,
    onChange: (typed: string) => {
      setText(typed);
      search(typed);
    },
    /** For whoever asks with the present text at once. */
    cancel,
  };
}

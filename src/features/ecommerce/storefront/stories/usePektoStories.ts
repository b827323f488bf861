import { useLayoutEffect, useMemo } from 'react';
import type { PektoStoriesQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useStore } from '@/app/store/useStore';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { pektoStoriesDocument } from '../operations';
import { getThumbnails } from './thumbnails';

const STORIES_KEY = createQueryKey<PektoStoriesQuery>({
  name: 'pektoStories',
  languageAware: true,
});

/** The stories as the home shows them. They are asked for again each time the customer comes back to it. */
export function usePektoStories() {
  const { data, isLoading, refetch } = useCreateQuery({
    document: pektoStoriesDocument,
    queryKey: STORIES_KEY,
    refetchInterval: TIME_ONE_DAY,
  });
  useScreenFocusEvent(() => void refetch({ cancelRefetch: false }));

  const setStories = useStore((state) => state.setStories);
  const received = data?.pektoStories;
  // Before anything is drawn: for a moment there would be no stories, and all below them would jump.
  useLayoutEffect(() => {
    // Only an answer says which stories are gone: what was seen is forgotten with them.
    if (received) setStories(received);
  }, [received, setStories]);

  const stories = useStore((state) => state.stories);
  const storyItems = useStore((state) => state.storyItems);
  return {
    isLoading,
    stories: useMemo(() => getThumbnails({ stories, storyItems }), [stories, storyItems]),
  };
}

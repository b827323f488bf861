import type { PektoStoriesSlice, StoredStory } from '../state/pektoStoriesSlice';

type Stories = Pick<PektoStoriesSlice, 'stories' | 'storyItems'>;

/** A story as its tile shows it. */
export type PektoStoryThumbnail = {
  id: string;
  name: string;
  logo: string;
  activeStoryItemImage: string;
  isFullySeen: boolean;
};

/** Where a customer goes on in a story. */
export const findUnseenItem = (
  story: StoredStory | undefined,
  isSeen: Readonly<Record<string, boolean>>,
) => story?.items.find((id) => !isSeen[id]);

/** What has something new comes first; otherwise the server's order holds. A story without items isn't one. */
export function getThumbnails({ stories, storyItems }: Stories): PektoStoryThumbnail[] {
  return stories.allIds
    .flatMap((id) => {
      const story = stories.byId[id];
      const unseen = findUnseenItem(story, storyItems.isSeen);
      const item = storyItems.byId[unseen ?? story?.items[0] ?? ''];
      if (!story || !item) return [];
      return {
        id,
        name: story.name ?? '',
        logo: story.logo ?? '',
        activeStoryItemImage: item.image ?? '',
        isFullySeen: unseen === undefined,
      };
    })
    .toSorted((one, other) => Number(one.isFullySeen) - Number(other.isFullySeen));
}

/** The stories that follow each other in the viewer: new ones lead to new ones, seen ones to seen ones. */
export const getStoriesLike = (
  story: PektoStoryThumbnail,
  all: readonly PektoStoryThumbnail[],
): string[] =>
  all.filter(({ isFullySeen }) => isFullySeen === story.isFullySeen).map(({ id }) => id);

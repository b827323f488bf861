import type { PektoStoriesQuery } from '@/api/schema/generated/graphql';
import type { SliceCreator } from '@/app/store/slice';

export type PektoStoryRecord = NonNullable<PektoStoriesQuery['pektoStories']>[number];
export type PektoStoryItemRecord = NonNullable<PektoStoryRecord['items']>[number];

/** A story with the ids of its items in place of the items. */
export type StoredStory = Omit<PektoStoryRecord, 'items'> & { items: string[] };

type StoriesState = {
  stories: { allIds: string[]; byId: Record<string, StoredStory> };
  storyItems: { byId: Record<string, PektoStoryItemRecord>; isSeen: Record<string, boolean> };
};

export type PektoStoriesSlice = StoriesState & {
  setStories(stories: PektoStoryRecord[]): void;
  markStoryItemAsSeen(id: string): void;
  resetPektoStories(): void;
};

const INITIAL_STATE: StoriesState = {
  stories: { allIds: [], byId: {} },
  storyItems: { byId: {}, isSeen: {} },
};

export const pektoStoriesSlice: SliceCreator<PektoStoriesSlice> = (set) => ({
  ...INITIAL_STATE,
  setStories: (stories) => set(({ storyItems }) => storeStories(stories, storyItems.isSeen)),
  markStoryItemAsSeen: (id) =>
    set(({ storyItems }) => ({
      storyItems: { ...storyItems, isSeen: { ...storyItems.isSeen, [id]: true } },
    })),
  resetPektoStories: () => set(INITIAL_STATE),
});

/** Items that the server still sends stay seen; the others are forgotten. */
function storeStories(stories: PektoStoryRecord[], wasSeen: Record<string, boolean>): StoriesState {
  const items = stories.flatMap((story) => story.items ?? []);
  return {
    stories: {
      allIds: stories.map(({ id }) => id),
      byId: Object.fromEntries(
        stories.map((story) => [
          story.id,
          { ...story, items: (story.items ?? []).map(({ id }) => id) },
        ]),
      ),
    },
    storyItems: {
      byId: Object.fromEntries(items.map((item) => [item.id, item])),
      isSeen: Object.fromEntries(items.map(({ id }) => [id, wasSeen[id] ?? false])),
    },
  };
}

/*
 * Runs the thumbnail helpers on one small hand-made state and checks the order of the tiles, the
 * image each one shows and the stories that follow each other in the viewer.
 */
import { findUnseenItem, getStoriesLike, getThumbnails } from './thumbnails';

const story = (id: string, items: string[]) => ({ id, name: id, logo: `${id}.png`, items });
const item = (id: string) => ({ id, image: `${id}.jpg`, link: '', title: id, cta: null });

/**
 * A is half seen, B is seen to its end and C is untouched. `empty` has no items and must drop out
 * of the result.
 */
const state = {
  stories: {
    allIds: ['A', 'B', 'C', 'empty'],
    byId: {
      A: story('A', ['a1', 'a2']),
      B: story('B', ['b1', 'b2']),
      C: story('C', ['c1']),
      empty: story('empty', []),
    },
  },
  storyItems: {
    byId: Object.fromEntries(['a1', 'a2', 'b1', 'b2', 'c1'].map((id) => [id, item(id)])),
    isSeen: { a1: true, b1: true, b2: true },
  },
};

// B has nothing unseen left, so its tile falls back to its first item, b1.
test('stories with something new come first and show where the customer goes on', () => {
  expect(
    getThumbnails(state).map(({ id, activeStoryItemImage }) => [id, activeStoryItemImage]),
  ).toEqual([
    ['A', 'a2.jpg'],
    ['C', 'c1.jpg'],
    ['B', 'b1.jpg'],
  ]);
});

// A and C both have an unseen item; B is the only story without one.
test.each([
  ['C', ['A', 'C']],
  ['B', ['B']],
])('story %s leads through stories of its kind', (id, expected) => {
  const all = getThumbnails(state);
  const [tapped] = all.filter((thumbnail) => thumbnail.id === id);
  expect(tapped && getStoriesLike(tapped, all)).toEqual(expected);
});

test('a story that is all seen has no unseen item', () => {
  expect(findUnseenItem(state.stories.byId.B, state.storyItems.isSeen)).toBeUndefined();
});

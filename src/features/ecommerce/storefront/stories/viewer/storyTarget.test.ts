/*
 * Checks that other links stay as they are, and that a search link gets its parameter after `&` or
 * `?`, whichever fits.
 */
import { getStoryTarget } from './storyTarget';

test.each([
  ['https://a.example/recipes', 'https://a.example/recipes'],
  [
    'https://a.example/pekto/search?searchTerm=a',
    'https://a.example/pekto/search?searchTerm=a&shouldDisableTrackEvent=true',
  ],
  ['https://a.example/pekto/search', 'https://a.example/pekto/search?shouldDisableTrackEvent=true'],
])('%s leads to %s', (link, target) => expect(getStoryTarget(link)).toBe(target));

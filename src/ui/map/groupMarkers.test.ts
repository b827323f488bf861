/** @jest-environment node */
import { groupMarkers, indexMarkers } from './groupMarkers';

/**
 * At zoom level 9 a degree of longitude is about 364 pixels. The first two places are then about
 * one pixel apart, well within the radius of 40, while the third is some 186 pixels to the east.
 */
const GENT = { latitude: 51.05, longitude: 3.72 };
const NEXT_DOOR = { latitude: 51.051, longitude: 3.722 };
const HALLE = { latitude: 50.73, longitude: 4.23 };

const WIDTH = 400;
/** At this zoom level the map of the whole earth is `256 * 2 ** zoom` wide. */
const viewAt = (zoom: number, middle = GENT) => {
  // At level 9 this is 360 * 400 / (256 * 512), about 1.1 degrees.
  const span = (360 * WIDTH) / (256 * 2 ** zoom);
  return { ...middle, latitudeDelta: span, longitudeDelta: span };
};

test('neighbours are one group from afar, and its press leads to where they part', () => {
  const index = indexMarkers([GENT, NEXT_DOOR, HALLE], 40);
  const far = groupMarkers(index, viewAt(9), WIDTH);
  expect(far.groups).toEqual([expect.objectContaining({ count: 2 })]);
  expect(far.singles.map(({ position }) => position)).toEqual([2]);

  // The group's own region is the next view, just as after a press in MapView. It is 64 times
  // narrower, as these two part at level 15.
  const near = groupMarkers(index, far.groups[0]!.region, WIDTH);
  expect(near.groups).toEqual([]);
  // Halle is out of sight.
  expect(near.singles.map(({ position }) => position).toSorted()).toEqual([0, 1]);
});

// Equal places never part by distance, so the group's region leads to level 17, one past the last
// that groups. There the two are set 30 pixels east and west of the address.
test('markers of one address stand apart as soon as nothing closer is left', () => {
  const index = indexMarkers([GENT, GENT], 40);
  const { groups } = groupMarkers(index, viewAt(12), WIDTH);
  const { singles } = groupMarkers(index, groups[0]!.region, WIDTH);
  const [one, other] = singles.map(({ coordinate }) => coordinate);
  expect(singles).toHaveLength(2);
  expect(one).not.toEqual(other);
});

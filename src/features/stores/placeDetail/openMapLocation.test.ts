/*
 * Checks that openMapLocation tries its links one after another until the system takes one, with
 * the system links mocked.
 */
import { openSystemLink } from '@/platform/systemLinks';
import { NavigationOptions } from '../domain/mapApps';
import { openMapLocation } from './openMapLocation';

jest.mock('@/platform/systemLinks');

test('an iPhone, which has no links for places, opens the navigation app that is there', async () => {
  // Links that don't start with 'map:' are rejected, so the first two attempts fail and the third
  // succeeds.
  jest.mocked(openSystemLink).mockImplementation(async (link) => {
    if (!link.startsWith('map:')) throw new Error('no app');
  });
  const { AppleMaps, Cancel, GoogleMaps } = NavigationOptions;
  await openMapLocation({
    latitude: 50.85,
    longitude: 4.35,
    trackParams: { name: 'De Panne' },
    navigationOptions: [GoogleMaps, AppleMaps, Cancel],
  });
  // The order counts, and Cancel adds no link.
  expect(jest.mocked(openSystemLink).mock.calls.flat()).toEqual([
    'geo:50.85,4.35?q=50.85,4.35(De%20Panne)',
    'comgooglemaps://?daddr=50.85,4.35',
    'map://?daddr=50.85,4.35',
  ]);
});

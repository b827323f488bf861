/*
 * Holds the first intent filter of the Android configuration against the links that the app
 * registers. Importing `linkingConfig` for its effects alone fills the registry before the test
 * reads it.
 */
import appConfig from '../../../app.config';
import { appLinks } from './appLinks';
import './linkingConfig';
import { LINK_PREFIXES } from './ownLinks';

const [filter] = appConfig.android!.intentFilters!;
const data = Array.isArray(filter!.data) ? filter!.data : [];

test('phones open every link to our websites that the app answers to', () => {
  const beginnings = data.flatMap(({ pathPrefix = [] }) => pathPrefix);
  const missing = [...appLinks.supportedPaths]
    .filter(([, { documentAs }]) => documentAs === 'universalLink')
    .map(([path]) => `/${path}`)
    .filter((path) => !beginnings.some((beginning) => path.startsWith(beginning)));
  expect(missing).toEqual([]);

  const websites = LINK_PREFIXES.filter((prefix) => prefix.startsWith('https://'));
  const hosts = data.flatMap(({ host = [] }) => host);
  // Order doesn't matter, and repeated prefixes count once. A host repeated in the filter fails.
  expect(hosts.map((host) => `https://${host}`).toSorted()).toEqual(
    [...new Set(websites)].toSorted(),
  );
});

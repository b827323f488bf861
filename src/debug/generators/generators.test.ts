/*
 * Checks the three generators against one small set of registered links: a universal link with two
 * parameters, a deprecated deeplink that it replaces, and an internal one. The tests read the
 * generated text back, as lines, JSON or matched attributes, and compare it with that set.
 */
import { appLinks } from '@/navigation/links/appLinks';
import { generateAndroidManifestInfo } from './androidManifest';
import { generateAppleAppSiteAssociation } from './appleAppSiteAssociation';
import { generateConfluenceDocumentation } from './documentation';

const since = '2.0.0';

// The registry is shared by the whole module graph, so it is emptied first; links left in it would
// turn up in the exact lists expected below.
beforeAll(() => {
  appLinks.supportedPaths.clear();
  appLinks.register('shop/ads/:adId/:page', {
    documentAs: 'universalLink',
    category: 'dkm',
    description: 'Ads',
    supportedVersionSince: since,
  });
  // Expected below its successor and not under a heading of its own, although it is of another
  // kind.
  appLinks.register('old-ads', {
    documentAs: 'deeplink',
    description: 'Ads',
    supportedVersionSince: since,
    deprecatedBy: { path: 'shop/ads/:adId/:page', since: '2.28.0' },
  });
  appLinks.register('back', {
    documentAs: 'internal',
    description: 'From a provider',
    supportedVersionSince: since,
  });
});

test('the documentation lists each link with those it has replaced, and none of the internal ones', () => {
  // The heading of the second part serves as the cut. The filter drops empty lines and bullets
  // with a bare origin, while a link with a path has a further slash and stays.
  const [links, types] = generateConfluenceDocumentation().split('# Homescreen feature types');
  expect(links!.split('\n').filter((line) => !/^(- `https:\/\/[^/]*`)?$/.test(line))).toEqual([
    '# Universal Links',
    '---',
    'The following urls can be used interchangably for `https://yelto.example` in the below documented Universal Links',
    '## Dkm',
    '- `https://yelto.example/shop/ads/:adId/:page` - Ads (Since `v2.0.0`)',
    '  - `yeltomxs://old-ads` has been deprecated since `v2.28.0`. Once this version reaches enough customers please use `shop/ads/:adId/:page` instead',
  ]);
  // The lookarounds leave just the type's name, from lines that say it is deprecated.
  expect(types!.match(/(?<=^- `)\w+(?=.*deprecated)/gm)).toEqual([
    'passAlong',
    'fuellingAndCharging',
    'seamlessPay',
  ]);
});

test('phones are told the same paths, with a wildcard for each gap', () => {
  // Parsing also checks the commas between the generated components, as JSON allows none too many.
  const [{ components }] = JSON.parse(generateAppleAppSiteAssociation()).applinks.details;
  expect(components).toEqual([
    expect.objectContaining({ '#': 'no_universal_links', exclude: true }),
    { '/': '/shop/ads/*/*' },
    { '/': '/yelto-app', '?': { modal: '?*' } },
  ]);
  // The same two gaps are ".*" here and "*" above.
  expect(generateAndroidManifestInfo().match(/(?<=pathPattern=").*(?=")/g)).toEqual([
    '/shop/ads/.*/.*',
    '/yelto-app.*',
  ]);
});

/*
 * Checks how a place on the home screen is filled: which source wins, which of its items remain
 * and under what name. The cases go through `fill`, which shortens the result to the source and
 * the feature types. The last test covers the transformer alone.
 */
import { commonDataTransformer, type ContentItem, processDynamicData } from './dynamicContent';
import type { ValidatorContext } from './featureTypes';

/**
 * Answers true for whatever flag is asked, so a new flag needs no change here.
 */
const everything = new Proxy({}, { get: () => true }) as ValidatorContext['featureFlags'];
const context: ValidatorContext = {
  isRegisteredUser: true,
  isConfirmedUser: true,
  featureFlags: everything,
};

/**
 * The default link has a scheme and so counts as valid; a case that needs a bad link passes its
 * own.
 */
const item = (featureType: string, link = 'yeltomxs://x'): ContentItem => ({
  title: featureType,
  featureType,
  link,
});

/**
 * The source comes first in the result and the types follow in order, so one comparison covers
 * choice, filtering and sequence.
 */
const fill = (sources: {
  target?: ContentItem[];
  cms?: (ContentItem | null)[];
  own?: ContentItem[];
  context?: ValidatorContext;
}) => {
  const { data, source } = processDynamicData({
    targetData: sources.target,
    cmsData: sources.cms,
    staticData: sources.own,
    context: sources.context ?? context,
    dataTransform: commonDataTransformer,
  });
  return [source, ...data.map(({ featureType }) => featureType)];
};

// In the second case `/lists` has no scheme and is dropped, but the target list had one item and
// was already chosen, so the place stays empty. In the third, `Lists` fails on its capital letter
// and `toString` because only the table's own keys count, while `tel:1` passes since any scheme
// will do.
test.each([
  ['the first source that has anything', { target: [], cms: [item('lists')] }, ['cms', 'lists']],
  [
    'no other source in the place of one that is unusable',
    { target: [item('lists', '/lists')], cms: [item('lists')] },
    ['target'],
  ],
  [
    'today’s name of a feature',
    {
      cms: [item('seamlessPay'), item('Lists'), item('toString'), null, item('news_blog', 'tel:1')],
    },
    ['cms', 'mobile_pay', 'news_blog'],
  ],
  [
    'nothing that the customer can’t use',
    {
      own: [item('pass_along'), item('qr_code')],
      context: { ...context, isRegisteredUser: false },
    },
    ['static', 'qr_code'],
  ],
])('a place shows %s', (_, sources, expected) => {
  expect(fill(sources)).toEqual(expected);
});

// Only a string is taken for a path. The number 7, the form in which React Native can refer to a
// bundled picture, comes back as it was, and a missing subtitle becomes null.
test('pictures of the content service get their address, those of the app stay', () => {
  expect(commonDataTransformer({ imageUrl: '/pictures/a.png' })).toEqual({
    subtitle: null,
    imageUrl: expect.stringMatching(/^https?:\/\/[^/]+\/pictures\/a\.png$/),
  });
  expect(commonDataTransformer({ imageUrl: 7, subtitle: 'x' })).toEqual({
    subtitle: 'x',
    imageUrl: 7,
  });
});

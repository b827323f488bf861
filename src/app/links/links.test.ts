import { Analytics } from '@/identity/analytics/analytics';
import { share } from '@/platform/share';
import { openInSameTab, openSystemLink } from '@/platform/systemLinks';
import { useToastStore } from '@/ui/toasts/toastStore';
import { getFileExtensionFromString, isImageFile, isVideoFile } from './fileNames';
import { openShareSheet } from './openShareSheet';
import { openUrl, provideOpensInApp, type OpenUrlOptions } from './openUrl';
import { URL } from './URL';

jest.mock('@/platform/share');
jest.mock('@/platform/systemLinks');

let tracked: jest.SpyInstance;
beforeEach(() => {
  jest.mocked(openSystemLink).mockReset();
  tracked = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  provideOpensInApp((link) => link.includes('/recipe/'));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [['https://host/api/', '/graphql'], 'https://host/api/graphql'],
  [['host', 'a', 'b/'], 'https://host/a/b'],
  [['http://localhost:4000', 'graphql'], 'http://localhost:4000/graphql'],
  [['https://host/a', '?x=1'], 'https://host/a?x=1'],
  [['yeltomxs://', 'basket'], 'yeltomxs://basket'],
  [['https://host/'], 'https://host'],
])('%p joined', ([base = '', ...parts], link) => {
  expect(URL.join(base, ...parts)).toBe(link);
});

test.each([
  ['removeSearchParams', 'https://host/a/?x=1', 'https://host/a'],
  ['removeSearchParams', 'https://host/a?x=1#part', 'https://host/a#part'],
  ['getPath', 'https://host/a/b?x=1', '/a/b?x=1'],
  ['getPath', 'https://host', '/'],
  ['hostname', 'https://Shop.Host.be:81/a', 'shop.host.be'],
] as const)('%s of %s', (operation, link, result) => {
  expect(URL[operation](link)).toBe(result);
});

test.each<[string, OpenUrlOptions | undefined, string, object]>([
  ['tel:+3221', undefined, 'tel:+3221', { event_name: 'phone link click', link_phone: '+3221' }],
  ['mailto:a@b.c', {}, 'mailto:a@b.c', { event_name: 'mail link click', link_email: 'a@b.c' }],
  [
    'https://www.shop.be/a b%20c?off=50%',
    undefined,
    'https://www.shop.be/a%20b%20c?off=50%25',
    { link_hostname: 'shop.be' },
  ],
  [
    'https://shop.be/b%20c',
    { linkTo: jest.fn() },
    'https://shop.be/b%20c',
    { link_hostname: 'shop.be' },
  ],
  ['https://shop.be/recipe/7', undefined, 'https://shop.be/recipe/7', {}],
  [
    'geo:50,4',
    { trackParams: { name: 'Halle' } },
    'geo:50,4',
    { event_name: 'geo link click', link_geo: '50,4' },
  ],
  [
    'https://maps.be',
    { trackParams: { name: 'Halle', city: 'Halle' } },
    'https://maps.be',
    { event_name: 'outbound link click', stores: [{ name: 'Halle', city: 'Halle' }] },
  ],
])('%s with %p goes to the system as %s', async (link, options, opened, event) => {
  await openUrl(link, options);
  expect(jest.mocked(openSystemLink).mock.calls).toEqual([[opened]]);
  expect(tracked).toHaveBeenCalledWith(expect.objectContaining(event));
});

test('a link that is pressed twice opens once, and again later', async () => {
  jest.useFakeTimers();
  const press = () => openUrl('https://shop.be/twice');
  expect([await press(), await press()]).toEqual([true, true]);
  expect(openSystemLink).toHaveBeenCalledTimes(1);
  expect(tracked).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2_000);
  await press();
  expect(openSystemLink).toHaveBeenCalledTimes(2);
  await openUrl('mailto:help@shop.be?body=1');
  await openUrl('mailto:help@shop.be?body=2');
  expect(openSystemLink).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('a page that leads back takes the place of the app, its signature untouched', async () => {
  const address = 'https://bank.example/sign?hash=a%2Bb%3D';
  await openUrl(address, { encodeURI: false, inSameTab: true });
  expect(jest.mocked(openInSameTab).mock.calls).toEqual([[address]]);
  expect(openSystemLink).not.toHaveBeenCalled();
});

test('a web page that the app has a screen for opens inside', async () => {
  const linkTo = jest.fn();
  await openUrl('https://yelto.example/recipe/7?from=mail', { linkTo });
  expect(linkTo).toHaveBeenCalledWith('/recipe/7?from=mail');
  expect(openSystemLink).not.toHaveBeenCalled();
});

test.each(['ftp://host', 'HTTPS://host', 'javascript:alert(1)', ''])(
  '%p is neither opened nor tracked',
  async (link) => {
    await openUrl(link);
    expect(openSystemLink).not.toHaveBeenCalled();
    expect(tracked).not.toHaveBeenCalled();
  },
);

test('a link that nothing can open is nobody’s problem', async () => {
  jest.mocked(openSystemLink).mockRejectedValue(new Error('no app'));
  await expect(openUrl('market://details')).resolves.toBe(false);
  await expect(openUrl('https://host/\ud800')).resolves.toBe(false);
});

test('file names', () => {
  expect(['photo.JPG', 'a.tar.gz', 'report.', 'a.b/c'].map(getFileExtensionFromString)).toEqual([
    '.JPG',
    '.gz',
    '',
    '',
  ]);
  expect([isImageFile('a.jpg'), isImageFile('a.JPG'), isVideoFile('a.mp4')]).toEqual([
    true,
    false,
    true,
  ]);
});

test('where sharing can only copy, the customer hears of it; a double press shares once', async () => {
  jest.mocked(share).mockResolvedValue({ action: 'copiedAction' });
  const press = () => openShareSheet({ url: 'https://x', message: 'Look ', subject: 'List' });
  await Promise.all([press(), press()]);
  expect(share).toHaveBeenCalledTimes(1);
  expect(useToastStore.getState().toast).toMatchObject({ visible: true });
});

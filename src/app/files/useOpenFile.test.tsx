/*
 * Runs the hook with a fake network and a fake viewer, while copies are looked up and kept by the
 * real document functions. Requests are noted in `downloads`, which shows whether a copy was used
 * and what was sent along. Network answer, copies, session and errors are set anew before each
 * test.
 */
import { act, renderHook } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { Analytics } from '@/identity/analytics/analytics';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { deleteDocuments, viewDocument } from '@/platform/documents';
import { useOpenFile } from './useOpenFile';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables whose
 * names begin with `mock`. The value is read at the call, so a test can change it.
 */
let mockIsOnline = true;
jest.mock('@/app/internet/useOfflineToast', () => ({
  useOfflineToast: () => ({
    performOnline: ({ onSuccess }: { onSuccess: () => unknown }) =>
      mockIsOnline ? onSuccess() : undefined,
  }),
}));
jest.mock('@/platform/documents', () => ({
  ...jest.requireActual('@/platform/documents'),
  viewDocument: jest.fn(),
}));

/**
 * 8 characters and 200 spaces make 208 bytes. Below 172 the kept copy would pass for cut off and
 * be downloaded again.
 */
const PDF = `%PDF-1.7${' '.repeat(200)}`;
const receipt = {
  uri: 'http://localhost:4000/files/receipt.pdf',
  name: 'Receipt: 5.pdf',
  type: 'application/pdf',
};

let answer = { status: 200, content: PDF };
let downloads: { address: string; headers: Record<string, string> }[];
let tracked: jest.SpyInstance;

beforeEach(() => {
  mockIsOnline = true;
  answer = { status: 200, content: PDF };
  downloads = [];
  // A copy left by an earlier test would spare a download that the next one counts.
  deleteDocuments();
  tracked = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  let made = 0;
  Object.assign(URL, { createObjectURL: () => `blob:${++made}`, revokeObjectURL: () => {} });
  globalThis.fetch = jest.fn(async (address, options) => {
    downloads.push({ address: String(address), headers: options?.headers as never });
    const { status, content } = answer;
    return {
      ok: status < 300,
      status,
      arrayBuffer: async () => new TextEncoder().encode(content).buffer,
    } as Response;
  });
  useEncryptedStore.setState({ accessToken: 'secret', platformID: 'anna' });
  useStore.getState().clearErrors();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Mounts a new hook for each file, like another visit to the screen: a document found again comes
 * from the kept copies, not from the hook's state.
 */
async function open(file: Parameters<ReturnType<typeof useOpenFile>['handleOpenFile']>[0]) {
  const { result } = renderHook(useOpenFile);
  await act(() => result.current.handleOpenFile(file));
  return result;
}

test('a document is downloaded once for each customer', async () => {
  const result = await open(receipt);
  expect(downloads).toEqual([
    { address: receipt.uri, headers: expect.objectContaining({ authorization: 'Bearer secret' }) },
  ]);
  // Analytics gets the name as it was given, not the one cleaned for the file.
  expect(tracked).toHaveBeenCalledWith({
    event_name: 'download link click',
    link_extension: 'pdf',
    link_href: receipt.uri,
    link_name: receipt.name,
  });
  expect(result.current.isLoadingFile).toBe(true);
  // The fake viewer doesn't close by itself; calling the `onClose` it was given stands for the
  // customer doing so.
  act(() => jest.mocked(viewDocument).mock.lastCall?.[1].onClose());
  expect(result.current.isLoadingFile).toBe(false);

  await open(receipt);
  expect(downloads).toHaveLength(1);
  // Another address makes the second download and another owner the third. `isChanging` makes the
  // fourth, although this owner already has a copy.
  await open({ ...receipt, uri: `${receipt.uri}?other` });
  act(() => useEncryptedStore.setState({ platformID: 'bart' }));
  await open(receipt);
  expect(downloads).toHaveLength(3);
  await open({ ...receipt, isChanging: true });
  expect(downloads).toHaveLength(4);
});

// The first comes with a good status but doesn't start as a PDF; the second has the right content,
// so its status alone must refuse it.
test.each([
  ['an error page in place of the document', { status: 200, content: '<html>' }],
  ['a refusal', { status: 500, content: PDF }],
])('%s is told, and can be tried again', async (_name, given) => {
  answer = given;
  const result = await open(receipt);
  expect(result.current.isLoadingFile).toBe(false);
  const { currentError } = useStore.getState();
  expect(currentError).toMatchObject({ tracking: { topic: 'failed to open pdf' } });

  answer = { status: 200, content: PDF };
  jest.mocked(viewDocument).mockClear();
  // The retry runs the whole opening again, now with a good answer.
  await act(async () => currentError?.retryAction?.());
  expect(viewDocument).toHaveBeenCalledTimes(1);
});

test.each(['goes back', 'leaves the screen'])('who %s meanwhile gets no document', async (how) => {
  jest.mocked(viewDocument).mockClear();
  const { result, unmount } = renderHook(useOpenFile);
  await act(async () => {
    // Not awaited yet, so that the customer leaves while the document is still on its way.
    const opening = result.current.handleOpenFile(receipt);
    if (how === 'goes back') result.current.cancelOpening();
    else unmount();
    await opening;
  });
  expect(result.current.isLoadingFile).toBe(false);
  expect(viewDocument).not.toHaveBeenCalled();
  // Leaving isn't a failure, so no error is told.
  expect(useStore.getState().currentError).toBeNull();
});

test('other companies get no access token', async () => {
  // This origin isn't among the app's hosts, so no token is added.
  await open({ ...receipt, uri: 'https://elsewhere.example/a.pdf' });
  expect(downloads[0]?.headers).not.toHaveProperty('authorization');
});

test('offline nothing happens, and a file of the device needs no network', async () => {
  mockIsOnline = false;
  jest.mocked(viewDocument).mockClear();
  // `performOnline` never starts the download: there is no path to view, and loading, which begins
  // with a download, stays off.
  const result = await open(receipt);
  expect(viewDocument).not.toHaveBeenCalled();
  expect(result.current.isLoadingFile).toBe(false);

  tracked.mockClear();
  // An address without "http" goes to the viewer as it is, with no download to track.
  await open({ uri: 'file:///photo.png', name: 'photo.png', type: 'image/png' });
  expect(viewDocument).toHaveBeenCalledWith('file:///photo.png', expect.anything());
  expect(tracked).not.toHaveBeenCalled();
});

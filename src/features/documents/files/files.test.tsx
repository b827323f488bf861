/*
 * Tests the two file components through what they request and what they show, with the network
 * replaced by a recorder. Each test starts with an empty record, a successful status and a
 * signed-in user.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { FilePicker } from './FilePicker';
import { ImageViewer } from './ImageViewer';

const OURS = 'http://localhost:4000/files/photo.png';

let requests: { address: string; token: unknown }[];
/**
 * Read when a request is made, so a test can let the first one fail and the next one succeed.
 */
let status: number;

beforeEach(() => {
  requests = [];
  status = 200;
  // Replaces the browser's object URLs with a fixed one, as no real image data is involved.
  Object.assign(URL, { createObjectURL: () => 'blob:photo', revokeObjectURL: () => {} });
  globalThis.fetch = jest.fn(async (address, options) => {
    const headers = options?.headers as Record<string, string> | undefined;
    requests.push({ address: String(address), token: headers?.authorization });
    return { ok: status < 300, status, blob: async () => new Blob() } as Response;
  });
  useEncryptedStore.setState({ accessToken: 'secret' });
});

/**
 * A timer fires after the promises already waiting, so a mocked request and its state updates are
 * through when this returns.
 */
const settle = () => act(() => new Promise((done) => setTimeout(done)));

// The access token goes to our own server only, another host is asked without it, and a file on
// the device causes no request.
test.each([
  ['our server', OURS, [{ address: OURS, token: 'Bearer secret' }]],
  ['another company', 'https://a.test/b.png', [{ address: 'https://a.test/b.png' }]],
  ['the device', 'file:///photo.png', []],
])('a photo of %s', async (_, uri, expected) => {
  render(<FilePicker file={{ uri, name: 'photo.png', type: 'image/png' }} />, withInsets());
  await settle();
  // toEqual treats a token of undefined like a missing one, but a token that was really sent to
  // the other host would fail here.
  expect(requests).toEqual(expected);
});

test('a document shows its name, and while it is opened nobody can remove it', async () => {
  // Keeps the opening pending until the test resolves it, which leaves time to look at the state
  // in between.
  const opening = Promise.withResolvers<void>();
  const open = jest.fn(() => opening.promise);
  const file = { uri: OURS, name: `${'x'.repeat(28)}.pdf`, type: 'application/pdf' };
  render(
    <FilePicker
      file={file}
      onOpenFile={open}
      onDeleteFile={jest.fn()}
      accessibilityLabelDeleteIcon="Remove"
    />,
    withInsets(),
  );
  // The shown text ends in an ellipsis, while the link's accessible name remains the plain file
  // name.
  expect(screen.getByRole('link', { name: file.name }).textContent).toBe(`${file.name}…`);
  fireEvent.click(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith(file);
  expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull();
  // Resolving inside act lets the finally block reset the state before the button is looked for.
  await act(async () => opening.resolve());
  expect(screen.getByRole('button', { name: 'Remove' })).toBeTruthy();
});

test('a photo that could not be fetched is fetched again when it is pressed, then opens', async () => {
  status = 500;
  const closed = jest.fn();
  render(
    <ImageViewer
      uri={OURS}
      accessibilityLabelImage="Receipt"
      accessibilityLabelClose="Close"
      onClose={closed}
    />,
    withInsets(),
  );
  await settle();
  status = 200;
  fireEvent.click(screen.getByRole('button', { name: 'Receipt' }));
  await settle();
  // One request failed and one came from the press. The press has only retried so far, it hasn't
  // opened the full view.
  expect(requests).toHaveLength(2);

  fireEvent.click(screen.getByRole('button', { name: 'Receipt' }));
  fireEvent.click(await waitFor(() => screen.getByTestId('closeBtn')));
  expect(closed).toHaveBeenCalledTimes(1);
});

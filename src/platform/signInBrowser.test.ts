import { renderHook } from '@testing-library/react';
import { openSignInPage, useCloseSignInPage } from './signInBrowser';

const page = {
  address: 'https://sign-in.example/authorize',
  returnAddress: 'https://app.example/return',
  onOpen: jest.fn(),
};

beforeEach(() => {
  jest.useFakeTimers();
  const channel = { addEventListener: jest.fn(), close: jest.fn() };
  Object.assign(globalThis, { BroadcastChannel: jest.fn(() => channel) });
});

test('a provider that doesn’t answer unseen has failed, and nobody has closed its page', async () => {
  const returned = openSignInPage({ ...page, isSilent: true });
  const failure = expect(returned).rejects.toThrow('not answered');
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
  expect(document.querySelector('iframe')).toBeNull();
});

test('who closes the page and opens it again at once can still close it from the app', async () => {
  const [first, second] = [true, false].map((closed) => ({ closed, close: jest.fn() }));
  jest
    .spyOn(window, 'open')
    .mockReturnValueOnce(first as unknown as Window)
    .mockReturnValueOnce(second as unknown as Window);
  const isFirstOver = openSignInPage(page);
  void openSignInPage(page);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await isFirstOver).toBeNull();

  renderHook(useCloseSignInPage).result.current?.();
  expect(second?.close).toHaveBeenCalled();
});

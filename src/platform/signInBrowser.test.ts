import { openSignInPage } from './signInBrowser';

test('a provider that doesn’t answer unseen has failed, and nobody has closed its page', async () => {
  jest.useFakeTimers();
  const channel = { addEventListener: jest.fn(), close: jest.fn() };
  Object.assign(globalThis, { BroadcastChannel: jest.fn(() => channel) });
  const returned = openSignInPage({
    address: 'https://sign-in.example/authorize',
    returnAddress: 'https://app.example/return',
    isSilent: true,
    onOpen: jest.fn(),
  });
  const failure = expect(returned).rejects.toThrow('not answered');
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
  expect(document.querySelector('iframe')).toBeNull();
});

/*
 * Checks what shows in place of the content when the connection is missing or loading takes too
 * long. Connection and focus are mocked and set by hand; the loading test moves a fake clock
 * instead.
 */
import * as navigation from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import * as internet from '@/app/internet/InternetStatusProvider';
import { withInsets } from '@/app/testing/withInsets';
import { Offline } from './Offline';
import { useLoadingTimeout } from './useLoadingTimeout';

// Only useIsFocused is replaced, so that a test can say whether its screen is in front; the rest
// of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}));

const { InternetStatus } = internet;

const setInternet = (status: keyof typeof InternetStatus) =>
  jest.spyOn(internet, 'useInternetStatus').mockReturnValue({
    internetStatus: InternetStatus[status],
    isInternetReachable: status === 'Online',
  });

test.each([
  ['NotInitialized', 'content'],
  ['Online', 'content'],
  ['Offline', 'No connection'],
] as const)('while the connection is %s, "%s" shows', (status, expected) => {
  setInternet(status);
  render(
    <Offline.State title="No connection">
      <Text>content</Text>
    </Offline.State>,
  );
  // Comparing the whole list proves that one of the two texts shows and the other doesn't.
  expect(screen.getAllByText(/content|No connection/).map((text) => text.textContent)).toEqual([
    expected,
  ]);
});

test('only the screen in front is covered while offline, until the connection is back', () => {
  const onClose = jest.fn();
  // Makes a new element for each render: given the same one again, React could skip it and the
  // changed mocks would not be read.
  const getPage = () => (
    <Offline.Blocking onClose={onClose}>
      <Text>content</Text>
    </Offline.Blocking>
  );
  const isFocused = jest.mocked(navigation.useIsFocused).mockReturnValue(false);
  setInternet('Offline');
  const { rerender } = render(getPage(), withInsets());
  expect(screen.queryByText('content')).toBeTruthy();

  isFocused.mockReturnValue(true);
  rerender(getPage());
  expect(screen.queryByText('content')).toBeNull();
  fireEvent.click(screen.getByTestId('ctaCloseButton'));
  expect(onClose).toHaveBeenCalledTimes(1);

  setInternet('Online');
  rerender(getPage());
  expect(screen.queryByText('content')).toBeTruthy();
  expect(screen.queryByTestId('ctaCloseButton')).toBeNull();
});

// A timeout of 0 counts as none given, so it waits the default 15 seconds.
test.each([
  [{ timeout: 500 }, 500],
  [{ timeout: 0 }, 15_000],
  [undefined, 15_000],
])('loading gives up after its time (%p)', (options, duration) => {
  jest.useFakeTimers();
  function Page() {
    const { LoadingComponent, hasTimedOut } = useLoadingTimeout(options);
    return (
      <>
        <Text>{hasTimedOut ? 'timed out' : 'loading'}</Text>
        <LoadingComponent loadingStep="profile" />
      </>
    );
  }
  render(<Page />);
  // One millisecond early it must still be loading; the next one tips it over.
  act(() => jest.advanceTimersByTime(duration - 1));
  expect(screen.getByText('loading')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('timed out')).toBeTruthy();
  // The awaited step is still named after the timeout, which needs env.canDebug to be on.
  expect(screen.getByTestId('emptyState').textContent).toContain('profile');
  jest.useRealTimers();
});

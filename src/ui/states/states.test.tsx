import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import * as internet from '@/app/internet/InternetStatusProvider';
import { Offline } from './Offline';
import { useLoadingTimeout } from './useLoadingTimeout';

const { InternetStatus } = internet;

test.each([
  ['NotInitialized', 'content'],
  ['Online', 'content'],
  ['Offline', 'No connection'],
] as const)('while the connection is %s, "%s" shows', (status, expected) => {
  jest.spyOn(internet, 'useInternetStatus').mockReturnValue({
    internetStatus: InternetStatus[status],
    isInternetReachable: status === 'Online',
  });
  render(
    <Offline.State title="No connection">
      <Text>content</Text>
    </Offline.State>,
  );
  expect(screen.getAllByText(/content|No connection/).map((text) => text.textContent)).toEqual([
    expected,
  ]);
});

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
  act(() => jest.advanceTimersByTime(duration - 1));
  expect(screen.getByText('loading')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('timed out')).toBeTruthy();
  expect(screen.getByTestId('emptyState').textContent).toContain('profile');
  jest.useRealTimers();
});

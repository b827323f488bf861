/*
 * Checks that a part whose code can't be fetched offline draws nothing, and appears without any
 * further action once the connection is back.
 */
import { act, render, screen } from '@testing-library/react';
import { InternetStatusProvider } from '@/app/internet/InternetStatusProvider';
import { drawLater } from './drawLater';

test('what could not be fetched comes when the connection is back', async () => {
  // The clock is replaced before anything is drawn, so that delays started by the drawing follow
  // the test's time.
  jest.useFakeTimers();
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const Part = drawLater(async () => {
    if (!navigator.onLine) throw new TypeError('Failed to fetch');
    return ({ name }: { name: string }) => <p>{name} is here</p>;
  });
  render(
    <InternetStatusProvider>
      <Part name="Background" />
    </InternetStatusProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.queryByText('Background is here')).toBeNull();

  isOnline.mockReturnValue(true);
  // Changing what navigator.onLine returns notifies nobody; listeners learn of it through this
  // event.
  act(() => void window.dispatchEvent(new Event('online')));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.getByText('Background is here')).toBeTruthy();
});

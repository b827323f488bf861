import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { Image } from 'react-native';
import { showLanguage } from '@/i18n/engine';
import { ActionBanner } from './ActionBanner';
import { Notification } from './Notification';
import { useImageHeight } from './useImageHeight';

jest.mock('@/theme/metrics', () => {
  const { Metrics, ...others } = jest.requireActual('@/theme/metrics');
  return { ...others, Metrics: { ...Metrics, width: 400 } };
});

beforeAll(() => showLanguage('en'));

type Answers = { succeed: (width: number, height: number) => void; fail: () => void };

/** Image sizes arrive when the test says so, by address. */
const asked: Record<string, Answers> = {};
beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation(((
    url: string,
    succeed: Answers['succeed'],
    fail: Answers['fail'],
  ) => {
    asked[url] = { succeed, fail };
  }) as typeof Image.getSize);
});

test.each([
  ['fills the width', undefined, [1000, 500], 200],
  ['is never higher than allowed', 140, [1000, 500], 140],
  ['of unknown size takes the height allowed', 140, undefined, 140],
  ['of unknown size takes no room without one', undefined, undefined, 0],
  ['without a width of its own is of unknown size', 140, [0, 0], 140],
] as const)('a picture %s', (_name, maxHeight, size, height) => {
  const { result } = renderHook(() => useImageHeight('a.png', maxHeight));
  act(() => (size ? asked['a.png']?.succeed(size[0], size[1]) : asked['a.png']?.fail()));
  expect(result.current).toBe(height);
});

test('the size of the picture before comes too late', () => {
  const { result, rerender } = renderHook(({ url }) => useImageHeight(url), {
    initialProps: { url: 'old.png' },
  });
  rerender({ url: 'new.png' });
  act(() => asked['new.png']?.succeed(400, 100));
  act(() => asked['old.png']?.succeed(400, 300));
  expect(result.current).toBe(100);
});

test('a banner whose picture is missing still leads on', () => {
  const onPress = jest.fn();
  render(<ActionBanner imageUrl="a.png" title="Recipes" subtitle="For spring" onPress={onPress} />);
  act(() => asked['a.png']?.fail());
  fireEvent.click(screen.getByRole('button', { name: 'Recipes, For spring' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('closing a notice is not pressing it', () => {
  const onNotificationPress = jest.fn();
  const onClose = jest.fn();
  render(
    <Notification
      notificationStyle="warning"
      messageTitle="Locked"
      messageText="Open the settings"
      onPressData={{ onNotificationPress }}
      onCloseData={{ onClose, accessibilityLabelClose: 'Close notification' }}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Close notification' }));
  expect([onClose.mock.calls.length, onNotificationPress.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByText('Open the settings'));
  expect([onClose.mock.calls.length, onNotificationPress.mock.calls.length]).toEqual([1, 1]);
});

test('a notice of a kind that nobody knows shows all the same', () => {
  render(<Notification notificationStyle={'Urgent' as never} messageTitle="Closed at noon" />);
  expect(screen.getByText('Closed at noon')).toBeTruthy();
});

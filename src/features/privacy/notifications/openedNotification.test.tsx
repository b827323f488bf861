/*
 * Follows an opened notification through the store, where the monitor puts it and the listener in
 * `Tabs` picks it up; the mocked `linkTo` tells when a link is followed. The stages build on each
 * other: one received here, one from another tab, and a new start that finds the latter.
 */
import { act, render } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { linkTo } from '@/navigation/links/linkTo';
import { NotificareEventMonitor } from './NotificareEventMonitor';
import { useNotificationDeepLinkListener } from './useNotificationDeepLinkListener';

jest.mock('@/navigation/links/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/navigation/links/getValidPath', () => ({ getValidPath: (path: string) => path }));
jest.mock('@/navigation/useIsQuestionFirst', () => ({ useIsQuestionFirst: () => false }));
jest.mock('@/ui/sheets/useBottomSheetActions', () => ({
  useBottomSheetActions: () => ({ closeBottomSheet: jest.fn() }),
}));

const opened = { notificationType: 'deeplink', url: 'yeltomxs://shopping-lists' } as const;

function Tabs() {
  useNotificationDeepLinkListener();
  return null;
}
/**
 * Effects of siblings run in order, so those of the listener come before the monitor stores a
 * leftover again.
 */
const startApp = () =>
  render(
    <>
      <Tabs />
      <NotificareEventMonitor />
    </>,
  );

test('an opened notification is followed once, by the tab that has received it or the next start', () => {
  const { unmount } = startApp();
  act(() => useStore.getState().setInitialNotification(opened));
  expect(jest.mocked(linkTo).mock.calls).toEqual([['/shopping-lists']]);

  // This is what another tab has stored for itself.
  act(() => useStore.setState({ initialNotification: { ...opened, run: 'another' } }));
  // Kept but not followed: the one call is still that of the first stage.
  expect(useStore.getState().initialNotification).toMatchObject(opened);
  expect(linkTo).toHaveBeenCalledTimes(1);

  unmount();
  // The monitor stores the leftover anew, which makes it this run's own, to be followed and
  // cleared.
  startApp();
  expect(linkTo).toHaveBeenCalledTimes(2);
  expect(useStore.getState().initialNotification).toBeNull();
});

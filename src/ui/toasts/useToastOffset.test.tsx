/*
 * Checks which distance wins, using a made-up navigation state and a bottom inset of 34: the
 * toast's own offset, then the inset when tabs are away, then the tab bar.
 */
import { renderHook } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { withInsets } from '@/app/testing/withInsets';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { useToastOffset } from './useToastOffset';

const TABS = 'LOGGED_IN_APP_NAVIGATOR';

// An offset of 0 counts as none, so the fourth row gets the tab bar's 86. In the first, 120 wins
// even over a modal.
test.each([
  ['its own place first', 120, [TABS, 'MODAL_NAVIGATOR'], true, 120],
  [
    'above the edge, not the tabs that a modal covers',
    undefined,
    [TABS, 'MODAL_NAVIGATOR'],
    true,
    34,
  ],
  ['above the edge while nobody is signed in', undefined, ['LOGIN'], true, 34],
  ['above the tabs', 0, [TABS], true, 86],
  ['at the edge without tabs', undefined, [TABS], false, 0],
])('a toast stands %s', (_, offset, names, isBottomTabBarVisible, expected) => {
  jest.spyOn(UNSAFE_NAV_REF_STATIC, 'isReady').mockReturnValue(true);
  jest
    .spyOn(UNSAFE_NAV_REF_STATIC, 'getRootState')
    .mockReturnValue({ routes: names.map((name) => ({ name })) } as never);
  useStore.setState({ isBottomTabBarVisible });
  expect(renderHook(() => useToastOffset(offset), withInsets({ bottom: 34 })).result.current).toBe(
    expected,
  );
});

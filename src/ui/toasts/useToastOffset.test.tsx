import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useStore } from '@/app/store/useStore';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { useToastOffset } from './useToastOffset';

const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
    {children}
  </SafeAreaInsetsContext>
);

test.each([
  ['its own place first', 120, true, true, 120],
  ['above the edge, not the tabs that a modal covers', undefined, true, true, 34],
  ['above the tabs', 0, false, true, 86],
  ['at the edge without tabs', undefined, false, false, 0],
])('a toast stands %s', (_, offset, isModalOpen, isBottomTabBarVisible, expected) => {
  const names = isModalOpen ? ['LOGGED_IN_APP_NAVIGATOR', 'MODAL_NAVIGATOR'] : ['BOOT_NAVIGATOR'];
  jest.spyOn(UNSAFE_NAV_REF_STATIC, 'isReady').mockReturnValue(true);
  jest
    .spyOn(UNSAFE_NAV_REF_STATIC, 'getRootState')
    .mockReturnValue({ routes: names.map((name) => ({ name })) } as never);
  useStore.setState({ isBottomTabBarVisible });
  expect(renderHook(() => useToastOffset(offset), { wrapper }).result.current).toBe(expected);
});

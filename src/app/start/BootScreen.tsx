import { useEffect } from 'react';
import { ScreenLoader } from '@/navigation/ScreenLoader';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';

/** Shown between signing in and the tabs. */
export function BootScreen() {
  const { handleResetNavigationToInApp } = useNavigateToInApp();
  useEffect(handleResetNavigationToInApp, [handleResetNavigationToInApp]);
  return <ScreenLoader />;
}

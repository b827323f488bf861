import { useEffect } from 'react';
import { useUiActions } from '@/app/store/useUi';
import type { Frame } from '@/navigation/registry';

/** Whoever has come here has seen what the dot on the tab points to. */
export const ProfileFrame: Frame = ({ Stack }) => {
  const { setShowNewProfileBadge } = useUiActions();
  useEffect(() => setShowNewProfileBadge(false), [setShowNewProfileBadge]);
  return <Stack />;
};

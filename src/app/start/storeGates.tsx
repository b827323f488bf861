import type { ReactNode } from 'react';
import { useUserInteractionStoreHasHydrated } from '@/app/store/userInteractionStore';
import { useStore } from '@/app/store/useStore';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';

type Props = { children?: ReactNode };

/** What is inside a gate can rely on the stored state. Unreadable state opens it too: the store then starts afresh. */
export const EncryptedStoreProvider = ({ children }: Props) =>
  useEncryptedStore(({ _hasHydrated }) => _hasHydrated) && children;

export const AppStoreProviders = ({ children }: Props) =>
  useUserInteractionStoreHasHydrated() && children;

export const StoreProvider = ({ children }: Props) =>
  useStore(({ _hasHydrated }) => _hasHydrated) && children;

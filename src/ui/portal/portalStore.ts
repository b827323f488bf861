import type { ReactNode } from 'react';
import { create } from 'zustand';

/** What is drawn above all screens, by the id of the portal that asked for it; later ones lie on top. */
export const usePortalStore = create<{ contents: Record<string, ReactNode> }>(() => ({
  contents: {},
}));

export const showInPortal = (id: string, content: ReactNode) =>
  usePortalStore.setState(({ contents }) => ({ contents: { ...contents, [id]: content } }));

export const removeFromPortal = (id: string) =>
  usePortalStore.setState(({ contents: { [id]: _removed, ...contents } }) => ({ contents }));

import { useId, useLayoutEffect, type ReactNode } from 'react';
import { removeFromPortal, showInPortal } from './portalStore';

/**
 * Draws its children above all screens, for as long as it is mounted.
 * They are children of the host there: contexts of the screen, its brand theme included, don't reach them.
 */
export function Portal({ children }: { children?: ReactNode }) {
  const id = useId();
  useLayoutEffect(() => showInPortal(id, children), [id, children]);
  useLayoutEffect(() => () => removeFromPortal(id), [id]);
  return null;
}

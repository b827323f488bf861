import { useState } from 'react';

/**
 * A choice that shows as pressed at once, while a question still stands between the press and the change. Answers
 * whether there is one; if not, it shows again what is stored.
 */
export function useShownChoice(stored: boolean, change: () => Promise<boolean>) {
  const [state, setState] = useState({ stored, shown: stored });
  if (state.stored !== stored) setState({ stored, shown: stored });

  async function toggle() {
    // The second press of two.
    if (state.shown !== stored) return;
    setState({ stored, shown: !stored });
    // Where the server has to be asked first and can't be, the customer has been told.
    const hasChanged = await change().catch(() => false);
    if (!hasChanged) setState((now) => ({ ...now, shown: now.stored }));
  }
  return { isOn: state.shown, toggle };
}

import { useState } from 'react';
import { useResetApp } from './useResetApp';

/** For the button that ends the session. While nothing answers this takes some seconds, which it has to show. */
export function useSignOut() {
  const resetApp = useResetApp();
  const [isLeaving, setIsLeaving] = useState(false);
  const signOut = () => {
    setIsLeaving(true);
    void resetApp();
  };
  return { signOut, isLeaving };
}

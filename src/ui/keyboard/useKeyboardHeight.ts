import { useEffect, useState } from 'react';
import { followKeyboardHeight } from '@/platform/keyboardHeight';

/** How much of the screen the keyboard takes; 0 while it is closed. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => followKeyboardHeight(setHeight), []);
  return height;
}

import { useState } from 'react';
import { push } from '@/platform/push';

/** The push service's name for this device, as it was when the screen opened; empty while there is none. */
export function useNotificareDevice(): string {
  const [device] = useState(() => push.getCurrentDevice());
  return device?.id ?? '';
}

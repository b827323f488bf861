import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from '@/app/store/useStore';
import { useUiActions } from '@/app/store/useUi';
import { afterInteractions } from '../afterInteractions';

/** A visible modal takes a place in the app's queue. Only the one at the head may be drawn. */
export function useModalQueue(isVisible: boolean) {
  const { addModalInQueue, removeModalFromQueue } = useUiActions();
  const heldId = useRef<string>(undefined);
  const [modalId, setModalId] = useState<string>();
  const place = useStore(({ modalQueue }) => (modalId ? modalQueue.indexOf(modalId) : -1));
  const isInQueue = place >= 0;
  const isHead = place === 0;

  // Whoever empties the queue doesn't know what is shown: what is still visible joins it again.
  useEffect(() => {
    if (!isVisible || isInQueue) return;
    heldId.current = addModalInQueue();
    setModalId(heldId.current);
  }, [isVisible, isInQueue, addModalInQueue]);

  const leaveQueue = useCallback(
    () => removeModalFromQueue(heldId.current),
    [removeModalFromQueue],
  );

  useEffect(() => {
    if (!isVisible && isInQueue && !isHead) leaveQueue();
  }, [isVisible, isInQueue, isHead, leaveQueue]);

  useEffect(
    () => () => {
      const { current: id } = heldId;
      afterInteractions(() => removeModalFromQueue(id));
    },
    [removeModalFromQueue],
  );
  return { isHead, leaveQueue };
}

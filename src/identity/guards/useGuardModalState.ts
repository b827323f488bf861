import { useCallback, useEffect, useEffectEvent, useReducer } from 'react';

/** `closing`: on its way out, its close action has run. */
export type GuardModalState = 'open' | 'closing' | 'closed';

type Event = 'show' | 'hide' | 'hidden';

const NEXT: Readonly<Record<Event, (state: GuardModalState) => GuardModalState>> = {
  show: () => 'open',
  hide: (state) => (state === 'closed' ? 'closed' : 'closing'),
  hidden: (state) => (state === 'open' ? 'open' : 'closed'),
};

type Options = {
  /** The guard's condition. */
  externalVisiblity: boolean;
  onOpen: () => void;
  onClosing: () => void;
};

/** A guard opens and closes with its condition; the customer can close it before. */
export function useGuardModalState({ externalVisiblity, onOpen, onClosing }: Options) {
  const [modalState, send] = useReducer(
    (state: GuardModalState, event: Event) => NEXT[event](state),
    externalVisiblity ? 'open' : 'closed',
  );
  useEffect(() => send(externalVisiblity ? 'show' : 'hide'), [externalVisiblity]);

  const tell = useEffectEvent((state: GuardModalState) => {
    if (state === 'open') onOpen();
    if (state === 'closing') onClosing();
  });
  useEffect(() => tell(modalState), [modalState]);

  return {
    modalState,
    closeModal: useCallback(() => send('hide'), []),
    finishClosingModal: useCallback(() => send('hidden'), []),
  };
}

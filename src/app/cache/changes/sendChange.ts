import { onlineManager } from '@tanstack/react-query';
import { doOnce, doUntilAnswered, InDoubtError } from '../doOnce';
import type { SendOperation } from '../useRequest';
import { type Change, madeAt, type TryResult } from './change';
import { getCustomer } from './customer';
import type { Server } from './definition';
import { judge } from './judge';
import { findDefinition } from './kinds';

let request: SendOperation | undefined;

export function provideRequest(given: SendOperation): void {
  request = given;
}

export const canSend = () => request !== undefined && onlineManager.isOnline();

/** Tries a change once, for who has made it. Never fails: what went wrong is part of the answer. */
export async function sendChange(
  { id, kind, input }: Change,
  customer: string,
  getAnswer: Server['getAnswer'],
): Promise<TryResult> {
  const definition = findDefinition(kind)!;
  /** It would be done to whoever has signed in since. */
  const stopForOthers = () => {
    if (getCustomer() !== customer) throw new InDoubtError(customer);
  };
  let isAsked = false;
  try {
    stopForOthers();
    if (!canSend()) throw new TypeError('Network request failed');
    const server: Server = {
      async request(document, variables) {
        stopForOthers();
        isAsked = true;
        return request!(document, variables as object);
      },
      madeAt: madeAt(id),
      getAnswer,
    };
    const send = () => definition.send(input as never, server);
    const { find, isPatient } = definition;
    const reply = await (find === 'sendAgain'
      ? doUntilAnswered(send)
      : find
        ? doOnce(send, () => find(input as never, server), { isPatient })
        : send());
    return { verdict: 'accepted', reply };
  } catch (error) {
    const verdict = definition.judge?.(error) ?? judge(error, definition.isRemoval);
    if (verdict === 'accepted') return { verdict };
    // An input that its kind can't send is no better the next time.
    const isBroken = canSend() && !isAsked && !(error instanceof InDoubtError);
    if (definition.needsConnection || isBroken) return { verdict: 'refused', error };
    return { verdict, error };
  }
}

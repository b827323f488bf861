import { read, write } from '../database.ts';

/** What a forced failure looks like to the app. */
export const FAULT_KINDS = [
  'unauthorized',
  'protection',
  'forbidden',
  'failure',
  'drop',
  'lost',
  'empty',
  'error',
  'answer',
  'none',
] as const;

export type Fault = {
  kind: (typeof FAULT_KINDS)[number];
  /** Milliseconds to wait before the answer, also before a good one (`none`). With `lost` the work goes on for so long. */
  delay?: number;
  /** Hits every nth request only; the others are as late. */
  every?: number;
  /** How many requests it hits; without it, all until it is taken away. */
  times?: number;
  /** For `answer`: what the operation answers instead, by root field or alias. */
  data?: Record<string, unknown>;
  /** For `error`: the error record that the feature reads, with its HTTP status in `status`. */
  extensions?: Record<string, unknown>;
};

export type ControlState = {
  /** By operation name; "*" stands for every operation. */
  faults: Record<string, Fault>;
  /** Flags, limits, addresses and texts laid over the remote configuration's own values. */
  remoteValues: Record<string, string | number | boolean>;
  /** Moment at which the world's clock was set, as the difference to the real one in milliseconds. */
  clockOffset: number;
  /** Real moment at which the world's clock was stopped, in milliseconds. Null: it runs. */
  clockStoppedAt: number | null;
  /** Access tokens issued before this moment (Unix seconds) count as expired. */
  tokensValidFrom: number;
  /** Lifetime of new access tokens in seconds. Null: the provider's own. */
  tokenLifetime: number | null;
  /** How long a second factor counts, in seconds. Null: the provider's own. */
  stepUpLifetime: number | null;
  /** The identity provider refuses every refresh as `invalid_grant`. */
  refuseRefresh: boolean;
  /** The identity provider answers its token endpoint with this status; 0 drops the connection. Null: it works. */
  identityFailure: number | null;
  /** Milliseconds until the anti-bot token comes. */
  antiBotDelay: number;
};

const initial = (): ControlState => ({
  faults: {},
  remoteValues: {},
  clockOffset: 0,
  clockStoppedAt: null,
  tokensValidFrom: 0,
  tokenLifetime: null,
  stepUpLifetime: null,
  refuseRefresh: false,
  identityFailure: null,
  antiBotDelay: 0,
});

let state: ControlState | undefined;
const listeners = new Set<(state: ControlState) => void>();

/** Flags and values outlive a restart, as they would in a real remote configuration; forced failures don't. */
export function controlState(): Readonly<ControlState> {
  return (state ??= {
    ...initial(),
    remoteValues: read<ControlState['remoteValues']>('control', 'remote-values') ?? {},
  });
}

export function changeControl(change: Partial<ControlState>): Readonly<ControlState> {
  state = { ...controlState(), ...change };
  if (change.remoteValues) write('control', 'remote-values', change.remoteValues);
  for (const listener of listeners) listener(state);
  return state;
}

export const resetControl = () => changeControl(initial());

/** Calls back after every change, for instance to push new remote values; gives the way to stop. */
export function onControlChange(listener: (state: ControlState) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The time of the world: everything that depends on "today" asks here. */
export const now = () => new Date(realTime() + controlState().clockOffset);

/** In milliseconds, as far as the world has followed it. */
export const realTime = () => controlState().clockStoppedAt ?? Date.now();

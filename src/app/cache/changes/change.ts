/** What the customer did. It is kept until the server has answered it, and a little longer for the other tabs. */
export type Change = {
  /** Its place in line: later ones sort after earlier ones. */
  id: string;
  kind: string;
  input: unknown;
  /** Not sent before this moment; until then it can be undone. */
  sendFrom?: number;
  outcome?: Outcome;
  /** What the customer has heard of it, in any tab or run: that it still waits, or that it was refused. */
  told?: 'late' | 'refused';
};

export type Outcome =
  | { verdict: 'accepted'; reply?: unknown; at?: number }
  /** `because` names the refused creation without which this change made no sense. */
  | { verdict: 'refused'; error?: unknown; because?: string };

export type Refusal = {
  change: Change;
  error: unknown;
  /** The later changes that made no sense without it. */
  dropped: readonly Change[];
};

/** What came of a try. Without an answer the change stays in line. */
export type TryResult =
  | { verdict: 'accepted'; reply?: unknown }
  | { verdict: 'refused'; error: unknown }
  | { verdict: 'unanswered'; error: unknown };

export type Verdict = TryResult['verdict'];

/** In milliseconds: a place in line begins with the moment, in microseconds. */
export const madeAt = (id: string): number => Number(id.split('-')[0]) / 1_000;

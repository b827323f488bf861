/** Long work that stops now and then, so that others can get a word in. */
export type Steps<Result = void> = Generator<void, Result>;

/** All that is left of it, without a pause. */
export function atOnce<Result>(steps: Steps<Result>): Result {
  for (;;) {
    const { done, value } = steps.next();
    if (done) return value;
  }
}

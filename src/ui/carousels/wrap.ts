/** The remainder that is never negative: what comes after the last of `count` is the first. */
export function wrap(value: number, count: number) {
  'worklet';
  return count > 0 ? ((value % count) + count) % count : 0;
}

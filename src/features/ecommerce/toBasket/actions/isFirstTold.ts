import { isObject } from '@/app/helpers/values';

const told = new WeakSet<object>();

/** A refused product takes the changes of its amount along, with the same error: one message is enough. */
export function isFirstTold(error: unknown): boolean {
  if (!isObject(error)) return true;
  const isFirst = !told.has(error);
  told.add(error);
  return isFirst;
}

/*
 * The way by which the list resolvers reach a single list on behalf of a customer. ownList finds
 * it and checks access, and changeList builds on that to edit and store it.
 */
import { findList, keepList, type ShoppingList } from '../world/lists.ts';
import { signedIn, type Context } from './context.ts';
import { notFound } from './refusal.ts';

/** Somebody else's list is as good as none. */
export function ownList(id: string, context: Context): ShoppingList {
  const { sub } = signedIn(context);
  const list = findList(id);
  return list && (list.owner === sub || list.members.includes(sub)) ? list : notFound('list');
}

/**
 * Runs edit on the list that was found and ignores what it returns, so callbacks change the list
 * in place. If edit throws, keepList isn't reached. The new updatedAt goes in last and wins over
 * one that edit wrote.
 */
export function changeList(
  id: string,
  context: Context,
  edit: (list: ShoppingList) => unknown,
): ShoppingList {
  const list = ownList(id, context);
  edit(list);
  return keepList({ ...list, updatedAt: new Date().toISOString() });
}

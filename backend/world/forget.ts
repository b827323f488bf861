import { onControlChange } from '../control/state.ts';
import { remove } from '../database.ts';
import { listDeleted } from './deletions.ts';
import { filesOf, removeFile } from './files.ts';
import { deleteList, leaveList, listsOf } from './lists.ts';
import { readers } from './saved.ts';

/** Removes all that is kept of somebody, but for the number under which they are signed in. */
export function forget(sub: string): void {
  for (const list of listsOf(sub))
    if (list.owner === sub) deleteList(list);
    else leaveList(list, sub);
  for (const { id } of filesOf(sub)) removeFile(id);
  for (const kind of readers.keys()) remove(kind, sub);
}

/** Empties the accounts whose time has come, now and whenever the clock is changed. */
export function forgetDeleted(): void {
  for (const sub of listDeleted()) forget(sub);
}
onControlChange(forgetDeleted);

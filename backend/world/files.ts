import { randomUUID } from 'node:crypto';
import { list, read, remove, write } from '../database.ts';

/** A photo or PDF that a customer keeps with a receipt; only its owner gets it back. */
export type StoredFile = { owner: string; name: string; type: string; content: string };

const KIND = 'file';
const TYPES = /^(image\/(jpeg|png|webp|heic|heif|gif)|application\/pdf)$/;

/** Gives the id under which the file is kept, or null when it isn't a photo or a PDF. */
export async function keepFile(owner: string, file: File): Promise<string | null> {
  if (!TYPES.test(file.type) || file.size === 0) return null;
  const id = randomUUID();
  const content = Buffer.from(await file.arrayBuffer()).toString('base64');
  write<StoredFile>(KIND, id, { owner, name: file.name, type: file.type, content });
  return id;
}

export const findFile = (id: string) => read<StoredFile>(KIND, id);
export const removeFile = (id: string) => remove(KIND, id);
export const filesOf = (sub: string) =>
  list<StoredFile>(KIND).filter(({ record }) => record.owner === sub);

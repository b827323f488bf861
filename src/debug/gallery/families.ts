/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** Every named export of a family's file is an example, shown under its name. */
type Examples = Record<string, ComponentType>;

export type Family = { name: string; examples: Examples };

/** Each file here whose name begins with a small letter is a family: there is no list to add it to. */
const files = require.context('.', false, /^\.\/[a-z]\w*\.tsx$/, 'lazy');

const toName = (path: string) => path.slice('./'.length, -'.tsx'.length);

export const FAMILY_NAMES = files.keys().map(toName).toSorted();

const families = new Map<string, Promise<Family>>();

/** A promise that is waited for while drawing has to be the same at each drawing. */
export function getFamily(name: string): Promise<Family> {
  const family =
    families.get(name) ??
    files(`./${name}.tsx`).then((examples: Examples): Family => ({ name, examples }));
  families.set(name, family);
  return family;
}

let all: Promise<Family[]> | undefined;

export const getAllFamilies = () => (all ??= Promise.all(FAMILY_NAMES.map(getFamily)));

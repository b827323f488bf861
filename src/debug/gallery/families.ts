/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** Every named export of a family's file is an example, shown under its name. */
export type Examples = Record<string, ComponentType>;

/** Each file here whose name begins with a small letter is a family: there is no list to add it to. */
const files = require.context('.', false, /^\.\/[a-z]\w*\.tsx$/, 'lazy');

const toName = (path: string) => path.slice('./'.length, -'.tsx'.length);

export const FAMILY_NAMES = files.keys().map(toName).toSorted();

export const loadFamily = (name: string): Promise<Examples> => files(`./${name}.tsx`);

import type { IconSource } from '../../src/theme/icons/iconSource.ts';

export const marks: Partial<Record<IconSource, string>> = {};

export const splitIds = (ids: string): string[] => ids.split(',');

/** Being in the link is what counts, whatever its text. */
export const isPresent = (): true => true;

export const isTrue = (text: string): boolean => text === 'true';

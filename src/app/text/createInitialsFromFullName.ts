/**
 * Takes the first character of each part between spaces, in upper case; a doubled space gives an
 * empty part, which adds nothing.
 */
export const createInitialsFromFullName = (name: string) =>
  name
    .split(' ')
    .map((part) => part.charAt(0).toUpperCase())
    .join('');

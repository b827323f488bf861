/** "hELLO wORLD" → "Hello world". Only a letter a to z at the start is raised. */
export const capitalize = (text: string) =>
  text.toLowerCase().replace(/^[a-z]/, (letter) => letter.toUpperCase());

/** Raises the first character and leaves the rest alone. */
export const titleCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * "DE PANNE (CENTRUM)" → "De Panne (Centrum)"; what follows "-", "/" or "'" stays low. What is written with care
 * already, such as "Rue des Hêtres, Saint-Gilles", stays as it is.
 */
export function toTitleCase(text: string): string {
  const isWrittenWithCare = /\p{Lu}\p{Ll}/u.test(text);
  const words = text.replace(/[^\s(]+/g, (word) => {
    const isShouted = word === word.toUpperCase();
    return isWrittenWithCare && !isShouted ? word : titleCase(word.toLowerCase());
  });
  return titleCase(words);
}

export const camelCaseToSnakeCase = (text: string) =>
  text.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`);

export const snakeCaseToHumanReadableString = (text: string) =>
  text.split('_').map(titleCase).join(' ');

/** "shoppingList" → "Shopping List" */
export const getHumanReadableString = (text: string) =>
  snakeCaseToHumanReadableString(camelCaseToSnakeCase(text));

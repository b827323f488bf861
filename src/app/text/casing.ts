/** "hELLO wORLD" → "Hello world". Only a letter a to z at the start is raised. */
export const capitalize = (text: string) =>
  text.toLowerCase().replace(/^[a-z]/, (letter) => letter.toUpperCase());

/** Raises the first character and leaves the rest alone. */
export const titleCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "DE PANNE (CENTRUM)" → "De Panne (Centrum)"; what follows "-", "/" or "'" stays low. */
export const toTitleCase = (text: string) =>
  titleCase(text.toLowerCase().replace(/[\s(]\w/g, (start) => start.toUpperCase()));

export const camelCaseToSnakeCase = (text: string) =>
  text.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`);

export const snakeCaseToHumanReadableString = (text: string) =>
  text.split('_').map(titleCase).join(' ');

/** "shoppingList" → "Shopping List" */
export const getHumanReadableString = (text: string) =>
  snakeCaseToHumanReadableString(camelCaseToSnakeCase(text));

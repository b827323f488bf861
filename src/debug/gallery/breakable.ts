/** Long names of the code may go on in a second line, before a capital letter. */
export const breakable = (name: string) => name.replaceAll(/(?=[A-Z])/g, '\u200B');

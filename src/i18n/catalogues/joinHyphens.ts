/** Shorter ones are names and buttons, which fit a line. They stay as people type and speak them. */
const LONGEST_NAME = 40;

/** Keeps "e-mail" together in running text: browsers and phones would break the line after the "e-". */
export const joinHyphens = (texts: Record<string, string>): Record<string, string> => {
  const joined = { ...texts };
  for (const [key, text] of Object.entries(texts)) {
    if (text.length > LONGEST_NAME && text.includes(' e-'))
      joined[key] = text.replaceAll(' e-', ' e-\u2060');
  }
  return joined;
};

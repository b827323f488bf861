/**
 * French has a blank before ? ! : ; and inside « ». A line may not break there, so the blank
 * becomes one that holds: here, for every text, as nobody sees the difference in a catalogue.
 */
export const joinMarks = <Texts extends Record<string, string>>(texts: Texts): Texts => {
  const joined: Record<string, string> = { ...texts };
  for (const [key, text] of Object.entries(texts)) {
    // Most texts have none: this test keeps the start quick.
    if (/ [?!:;»]|« /.test(text)) {
      joined[key] = text.replaceAll(/ (?=[?!:;»])|(?<=«) /g, '\u00A0');
    }
  }
  return joined as Texts;
};

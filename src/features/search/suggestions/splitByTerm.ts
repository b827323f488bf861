export type Run = { text: string; isMatch: boolean };

/** Cuts a text where the term occurs, whatever its letter case and the blank that phones put behind it. */
export function splitByTerm(text: string, term: string): Run[] {
  const [wanted, whole] = [term.trim().toLowerCase(), text.toLowerCase()];
  // A few letters are longer in lower case, and places would no longer agree.
  if (!wanted || whole.length !== text.length) return [{ text, isMatch: false }];
  const runs: Run[] = [];
  let from = 0;
  for (let at = whole.indexOf(wanted); at >= 0; at = whole.indexOf(wanted, from)) {
    if (at > from) runs.push({ text: text.slice(from, at), isMatch: false });
    from = at + wanted.length;
    runs.push({ text: text.slice(at, from), isMatch: true });
  }
  if (from < text.length) runs.push({ text: text.slice(from), isMatch: false });
  return runs;
}

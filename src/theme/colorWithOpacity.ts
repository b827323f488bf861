/** Gives an "rgba(…)" colour a new opacity; above 1 it is read as a percentage. */
export function colorWithOpacity(color: string, opacity = 1): string {
  if (!color.startsWith('rgba(') || !color.endsWith(')')) {
    throw new Error(`Could not parse color, expected format rgba(...) but got: ${color}`);
  }
  const [red, green, blue] = color.replace('rgba(', '').replace(')', '').split(',');
  return `rgba(${red}, ${green}, ${blue}, ${opacity > 1 ? opacity / 100 : opacity})`;
}

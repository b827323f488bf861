const idsByText = new Map<string, string>();
let container: HTMLElement | undefined;

/**
 * Browsers take a hint only from another element of the page: this keeps one unseen element for each text
 * and returns its id.
 */
export function describeInPage(text: string): string {
  const known = idsByText.get(text);
  if (known) return known;

  if (!container) {
    container = document.createElement('div');
    container.hidden = true;
    document.body.append(container);
  }
  const description = document.createElement('span');
  description.id = `hint-${idsByText.size + 1}`;
  description.textContent = text;
  container.append(description);
  idsByText.set(text, description.id);
  return description.id;
}

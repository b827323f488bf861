/**
 * Texts that last as long as the browser tab, also when the page is loaded again. Where the browser keeps nothing of
 * a site, they are gone at once.
 */
export const tabMemory = {
  get(name: string): string | null {
    return attempt(() => sessionStorage.getItem(name)) ?? null;
  },
  /** A text for which there is no room takes the older one with it. */
  set(name: string, text: string): void {
    tabMemory.remove(name);
    attempt(() => sessionStorage.setItem(name, text));
  },
  remove(name: string): void {
    attempt(() => sessionStorage.removeItem(name));
  },
};

function attempt<Result>(action: () => Result): Result | undefined {
  try {
    return action();
  } catch {
    return undefined;
  }
}

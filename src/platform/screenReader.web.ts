/**
 * A browser keeps it to itself whether a screen reader runs, and pages are made to work with and without one.
 * `?screenReader` in the address of the start page shows what phones do for one.
 */
export function followScreenReader(tell: (isOn: boolean) => void): void {
  tell(isAskedFor());
}

export const isScreenReaderOn = async (): Promise<boolean> => isAskedFor();

const isAskedFor = () => new URLSearchParams(globalThis.location?.search).has('screenReader');

/** Runs the action at once: a phone has one copy of the app. */
export const runExclusively = <Result>(_name: string, action: () => Promise<Result>) => action();

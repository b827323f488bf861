/**
 * Runs an action of the main brand, for which a store has to be chosen: `ensureDKMGuard(action)`. For now it lets
 * everybody through.
 */
export const useDKMGuard = () => guard;

const guard = { ensureDKMGuard: <Result>(action: () => Result): Result | undefined => action() };

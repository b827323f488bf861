/**
 * Runs an action of the second brand, for which a store has to be chosen: `ensureRiloGuard(action)`. For now it lets
 * everybody through.
 */
export const useRiloGuard = () => guard;

const guard = { ensureRiloGuard: <Result>(action: () => Result): Result | undefined => action() };

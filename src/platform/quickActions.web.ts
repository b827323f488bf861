/** A page has no icon on a home screen with a menu of its own. */

export const offerQuickActions = async (): Promise<void> => undefined;
export const getStartQuickAction = (): string | undefined => undefined;
export const followQuickActions = () => (): void => undefined;

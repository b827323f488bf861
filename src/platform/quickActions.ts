import * as QuickActions from 'expo-quick-actions';

/** A shortcut in the menu that the home screen shows for the app's icon. */
export type QuickAction = { id: string; title: string };

export const offerQuickActions = (actions: QuickAction[]): Promise<void> =>
  QuickActions.setItems(actions).catch(() => undefined);

let startAction = QuickActions.initial?.id;

/** The shortcut that started the app. It is told once. */
export function getStartQuickAction(): string | undefined {
  const action = startAction;
  startAction = undefined;
  return action;
}

export function followQuickActions(tell: (id: string) => void): () => void {
  const subscription = QuickActions.addListener(({ id }) => tell(id));
  return () => subscription.remove();
}

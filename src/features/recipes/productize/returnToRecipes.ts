import type { NavigationState, PartialState } from '@react-navigation/native';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** Closes what lies over the app, and goes back in the recipes that the customer came from: each shop has its own. */
export function returnToRecipes(screen: 'RECIPES_HOME' | 'RECIPES_MEALPLANNER_NAVIGATOR') {
  const app = navigation
    .getRootState()
    ?.routes.find(({ name }) => name === 'LOGGED_IN_APP_NAVIGATOR');
  const way = findRecipes(app?.state) ?? ['HOME_NAVIGATOR', 'RECIPES_NAVIGATOR'];
  const params = [...way, screen].reduceRight<object | undefined>(
    (inner, name) => ({ screen: name, params: inner }),
    undefined,
  );
  navigation.navigate('LOGGED_IN_APP_NAVIGATOR', params as never);
}

/** The stacks that lead to the open recipes, from the tab on. */
function findRecipes(state: State): string[] | undefined {
  const focused = state?.routes[state.index ?? state.routes.length - 1];
  if (!focused) return undefined;
  if (focused.name.endsWith('RECIPES_NAVIGATOR')) return [focused.name];
  const rest = findRecipes(focused.state);
  return rest && [focused.name, ...rest];
}

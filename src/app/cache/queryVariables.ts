import { type Answer, allOf, type Condition } from './answer';

/**
 * What a query asks for. When something else has to be known first, an `Answer`: the query takes over its state, and asks
 * nothing when there is none. So no request names something by an empty text.
 */
export type QueryVariables<Variables> = Variables | Answer<Variables>;

const isAnswer = <Variables extends object>(
  variables: QueryVariables<Variables>,
): variables is Answer<Variables> => 'is' in variables;

/** Until the variables are known, a key could be that of another answer. */
const NOT_ASKED = ['not asked'] as const;

/** The variables as far as they are known, whether the query may ask, and what its key ends with. */
export function readVariables<Variables extends object>(
  variables: QueryVariables<Variables> | undefined,
  enabled: Condition,
) {
  if (!variables || !isAnswer(variables))
    return { known: variables, condition: enabled, ending: [] };
  if (variables.is === 'some') return { known: variables.value, condition: enabled, ending: [] };
  const condition = allOf(enabled, variables.is === 'none' ? false : variables);
  return { known: undefined, condition, ending: NOT_ASKED };
}

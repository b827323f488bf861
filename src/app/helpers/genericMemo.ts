import { memo } from 'react';

/** `memo` that keeps the type parameter of a component, as lists that are generic over their item need. */
export const genericMemo: <Component>(
  component: Component,
  isEqual?: (before: object, after: object) => boolean,
) => Component = memo as never;

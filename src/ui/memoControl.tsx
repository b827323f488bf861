import { replaceEqualDeep } from '@tanstack/react-query';
import { useInsertionEffect, useRef, useState, type ReactNode } from 'react';
import { isFunction } from '@/app/helpers/functions';
import { genericMemo } from '@/app/helpers/genericMemo';

/**
 * A field or a button that is drawn again for its own settings only, not for what is typed next to it. Screens make
 * new handlers and styles at each drawing. Styles and other plain values count as the same if they say the same; of
 * each handler the control keeps one for good, which calls the newest. A function whose answer is drawn doesn't fit:
 * the control wouldn't learn that the answer has changed.
 */
export function memoControl<Props extends object>(
  Control: (props: Props) => ReactNode,
): (props: Props) => ReactNode {
  const MemoizedControl = genericMemo(Control, isEqual);
  return (props) => <MemoizedControl {...(useSteadyHandlers(props as Settings) as Props)} />;
}

type Settings = Record<string, unknown>;

const isEqual = (before: object, after: object) => replaceEqualDeep(before, after) === before;

function useSteadyHandlers(settings: Settings): Settings {
  const newest = useRef(settings);
  // Earlier than all other effects, in which the field may already call a handler.
  useInsertionEffect(() => {
    newest.current = settings;
  });
  const [handlers] = useState<Settings>({});
  const getHandler = (name: string) =>
    (handlers[name] ??= (...values: never[]) => {
      const handler = newest.current[name];
      return isFunction(handler) ? handler(...values) : undefined;
    });
  return Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      name,
      isFunction(value) ? getHandler(name) : value,
    ]),
  );
}

import { useFlashListContext } from '@shopify/flash-list';
import {
  type ReactNode,
  type Ref,
  useDeferredValue,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { type Cell, sortCells } from './sortCells';

type ReadableCellProps = ViewProps & {
  index: number;
  ref?: Ref<ViewInstance>;
  /** Stands there until the row is drawn. */
  place?: ReactNode;
};

/**
 * The place of a row in a recycling list, for its `CellRendererComponent`. Such a list uses the rows again that have
 * left at the top for those that come in below, but the keyboard and screen readers follow the order of the page.
 */
export function ReadableCell({
  index,
  ref,
  onLayout,
  children,
  place = <RowToCome />,
  ...props
}: ReadableCellProps) {
  const list = useFlashListContext();
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => view.current!);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    indices.set(element, index);
    if (element.parentElement) sortSoon(element.parentElement);
  }, [index]);
  // A screen full of rows takes longer to draw than a frame may, and the list would draw them all at once.
  const isItsTurn = useDeferredValue(true, false);
  // Nobody can tell how high the first ones will be. Nothing shows where they wait, so nothing jumps when they come.
  const [isSeenWaiting] = useState(() => Boolean(list?.getRef()?.getAbsoluteLastScrollOffset()));
  useLayoutEffect(() => {
    if (isItsTurn) list?.layout();
  }, [isItsTurn, list]);
  // A browser tells sizes a moment late. By then the list may have become shorter, and it throws for a place it lost.
  const reportSize = (event: LayoutChangeEvent) => {
    if (list?.getRef()?.getLayout(index)) onLayout?.(event);
  };
  return (
    <View
      {...props}
      ref={view}
      onLayout={reportSize}
      style={isItsTurn || isSeenWaiting ? props.style : [props.style, UNSEEN]}
    >
      {isItsTurn ? children : place}
    </View>
  );
}

/** The same for the blocks of a page. They are higher than rows: with places like theirs, all would be built at once. */
export const ReadableBlock = (props: ReadableCellProps) => (
  <ReadableCell {...props} place={<View style={BLOCK} />} />
);

const BLOCK = { height: 320 };
const UNSEEN = { visibility: 'hidden' } as ViewStyle;

/** A picture and a name, without the light of other skeletons: it stays for a moment only. */
function RowToCome() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.row}>
      <View style={styles.picture} />
      <View style={styles.name} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing, metrics: { gridSize } }) => ({
  /**
   * About as high as most rows, so that the list doesn't ask for many more than will be seen. Not just as high: the list
   * takes a difference of one pixel for none, and the rows would then cover each other's dividers.
   */
  row: {
    height: 12.5 * gridSize,
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  picture: { width: 8 * gridSize, borderRadius: gridSize, backgroundColor: colors.colorNeutral200 },
  name: { width: 20 * gridSize, height: 2 * gridSize, backgroundColor: colors.colorNeutral200 },
}));

const indices = new WeakMap<Element, number>();
const waiting = new Set<HTMLElement>();

/** Once all rows of this drawing know their new place. */
function sortSoon(list: HTMLElement) {
  if (waiting.has(list)) return;
  waiting.add(list);
  queueMicrotask(() => {
    waiting.delete(list);
    const cells: Cell[] = [];
    for (const element of list.children) {
      const index = indices.get(element);
      if (index !== undefined) cells.push({ element, index });
    }
    sortCells(list, cells);
  });
}

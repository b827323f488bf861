import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { Children, useEffect, useMemo, useState, type ReactNode } from 'react';
import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';
import { Section } from '@/app/errors/Section';
import { useOwnTurn } from '../useOwnTurn';
import { ReadableBlock } from './ReadableCell';

type Block = { id: string; component: ReactNode };

export type LazyLoadChildrenProps = Omit<FlashListProps<Block>, 'data' | 'renderItem'> & {
  children?: ReactNode;
  /** Blocks are measured: the list no longer needs to be told. */
  estimatedItemSize?: number;
};

/** A long page of blocks, of which only those near the visible part are built. */
export function LazyLoadChildren({
  children,
  estimatedItemSize: _estimatedItemSize,
  ...props
}: LazyLoadChildrenProps) {
  const blocks = useMemo(() => toBlocks(children), [children]);
  const [shownIds] = useState(() => new Set<string>());
  const isOwnTurn = useOwnTurn();
  if (!isOwnTurn) return null;
  return (
    <FlashList
      CellRendererComponent={ReadableBlock}
      data={blocks}
      keyExtractor={getId}
      // No block can become another one: each keeps its own place among the recycled views.
      getItemType={getId}
      renderItem={({ item, index }) => (
        <FadingBlock key={item.id} id={item.id} position={index} shownIds={shownIds}>
          <Section>{item.component}</Section>
        </FadingBlock>
      )}
      {...props}
    />
  );
}

const toBlocks = (children: ReactNode): Block[] =>
  Children.toArray(children).map((component, index) => ({ id: `item-${index}`, component }));

const getId = ({ id }: Block) => id;

type FadingBlockProps = {
  id: string;
  position: number;
  shownIds: Set<string>;
  children: ReactNode;
};

/** Fades in the first time; on the way back up it is simply there. */
function FadingBlock({ id, position, shownIds, children }: FadingBlockProps) {
  const [isFirstTime] = useState(() => !shownIds.has(id));
  useEffect(() => {
    shownIds.add(id);
  }, [id, shownIds]);
  return (
    <Animated.View
      entering={
        isFirstTime ? FadeIn.delay(position * 30).reduceMotion(ReduceMotion.Never) : undefined
      }
    >
      {children}
    </Animated.View>
  );
}

/*
 * Draws a sideways scrolling row of skeletons, each a round picture with two lines of text below
 * it.
 */
import { ScrollView } from 'react-native';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** Hold the places of categories in a strip. */
export const CategorySwimlaneLoaders = ({ loaders = 3 }: { loaders?: number }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
    {Array.from({ length: loaders }, (_, index) => (
      <Skeleton key={index} width={108} height={144} shapes={CIRCLE_AND_NAME} />
    ))}
  </ScrollView>
);

/**
 * Drawn within 108 by 144: the circle is centred, as 19 + 70 + 19 = 108, and its radius is half
 * its width.
 */
const CIRCLE_AND_NAME = [
  { x: 19, y: 0, width: 70, height: 70, radius: 35 },
  { x: 8, y: 78, width: 96, height: 16, radius: 4 },
  { x: 21, y: 100, width: 70, height: 16, radius: 4 },
];

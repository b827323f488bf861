import { Skeleton } from './Skeleton';

/** Three dots in place of a drawing that is on its way. */
export function DefaultSvgLoader() {
  return <Skeleton width={40} height={40} shapes={DOTS} testID="svgLoader" />;
}

const DOTS = [0, 15, 30].map((x) => ({ x, y: 15, width: 10, height: 10, radius: 10 }));

import { EnergyType } from '@/api/schema/enums';
import { Metrics } from '@/theme/metrics';
import { Skeleton, type SkeletonShape } from '@/ui/loaders/Skeleton';

/** A sheet is no wider. */
const WIDTH = Math.min(Metrics.width, 60 * Metrics.gridSize);
const ROUND = { radius: 4 };

const STATION: readonly SkeletonShape[] = [
  { x: 16, y: 16, width: 24, height: 24, ...ROUND },
  { x: 54, y: 16, width: 191, height: 22, ...ROUND },
  { x: WIDTH - 74, y: 16, width: 58, height: 22, ...ROUND },
  { x: 54, y: 46, width: 142, height: 16, ...ROUND },
];
const CONNECTOR: readonly SkeletonShape[] = [
  { x: 16, y: 102, width: 40, height: 40, radius: 10 },
  { x: 71, y: 102, width: Math.min(245, WIDTH - 87), height: 22, ...ROUND },
  { x: 71, y: 134, width: 152, height: 14, ...ROUND },
  { x: 71, y: 156, width: 99, height: 14, ...ROUND },
  { x: 0, y: 184, width: WIDTH, height: 1 },
];
const BUTTON: SkeletonShape = { x: 16, y: 110, width: WIDTH - 32, height: 52, radius: 10 };

const OF_CHARGING = [...STATION, ...CONNECTOR];
const OF_FUEL = [...STATION, BUTTON];

export const EnergyStationSummaryLoader = ({ energyType }: { energyType: EnergyType }) =>
  energyType === EnergyType.Charge ? (
    <Skeleton width={WIDTH} height={186} shapes={OF_CHARGING} />
  ) : (
    <Skeleton width={WIDTH} height={176} shapes={OF_FUEL} />
  );

import { formatLocalNumber } from './formatLocalNumber';

type Coordinates = { latitude: number; longitude: number };

type Distance = {
  /** In metres. */
  distance: number;
  formatted: string;
};

type Options = {
  coordinateA?: Coordinates | null;
  coordinateB?: Coordinates | null;
  kilometerUnit: string;
  meterUnit: string;
};

/** Null while one of both is unknown. */
export function formatDistanceBetweenTwoCoordinates({
  coordinateA,
  coordinateB,
  kilometerUnit,
  meterUnit,
}: Options): Distance | null {
  if (!coordinateA || !coordinateB) return null;
  const distance = Math.round(getDistance(coordinateA, coordinateB));
  const formatted =
    distance < 1_000
      ? `${formatLocalNumber(distance)} ${meterUnit}`
      : `${formatLocalNumber(distance / 1_000, 2)} ${kilometerUnit}`;
  return { distance, formatted };
}

const EARTH_RADIUS = 6_371_008;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** In a straight line, in metres. */
export function getDistance(from: Coordinates, to: Coordinates): number {
  const height = Math.sin(toRadians(to.latitude - from.latitude) / 2);
  const width = Math.sin(toRadians(to.longitude - from.longitude) / 2);
  const narrowing = Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude));
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(height ** 2 + narrowing * width ** 2));
}

import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import NoInternet from './drawings/NoInternet';
import type { IllustrationSource } from './illustrationSource';

const WIDTH = 300;
const HEIGHT = 250;

const Gap = ({ width, height }: SvgProps) => (
  <View style={{ width: Number(width), height: Number(height) }} />
);

/**
 * A drawing is loaded when it is first drawn. Its place is kept free meanwhile, so that nothing jumps, and stays free
 * when there is no connection: a screen is worth more than its picture.
 */
function drawing(load: () => Promise<{ default: ComponentType<SvgProps> }>) {
  const Drawing = lazy(() => load().catch(() => ({ default: Gap })));
  return function VectorIllustration({
    height = HEIGHT,
    width = (Number(height) * WIDTH) / HEIGHT,
    ...attributes
  }: SvgProps) {
    return (
      <Suspense fallback={<Gap width={width} height={height} />}>
        <Drawing width={width} height={height} {...attributes} />
      </Suspense>
    );
  };
}

export const illustrationsChargingReadyToStart = drawing(
  () => import('./drawings/ChargingReadyToStart'),
);
export const illustrationsChargingSomethingWentWrong = drawing(
  () => import('./drawings/ChargingSomethingWentWrong'),
);
export const illustrationsChargingStopFailed = drawing(
  () => import('./drawings/ChargingStopFailed'),
);
export const illustrationsFuellingReadyToStart = drawing(
  () => import('./drawings/FuellingReadyToStart'),
);
/** Shown when nothing can be loaded any more, so it comes with the app. */
export const illustrationsNoInternet = NoInternet;
export const illustrationsRestrictionNotVerified = drawing(
  () => import('./drawings/RestrictionNotVerified'),
);
export const illustrationsSuccessLoggedIn = drawing(() => import('./drawings/SuccessLoggedIn'));

export const vectorIllustrations: Record<IllustrationSource, ComponentType<SvgProps>> = {
  ChargingReadyToStart: illustrationsChargingReadyToStart,
  ChargingSomethingWentWrong: illustrationsChargingSomethingWentWrong,
  ChargingStopFailed: illustrationsChargingStopFailed,
  FuellingReadyToStart: illustrationsFuellingReadyToStart,
  NoInternet: illustrationsNoInternet,
  RestrictionNotVerified: illustrationsRestrictionNotVerified,
  SuccessLoggedIn: illustrationsSuccessLoggedIn,
};

import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { IllustrationSource } from './illustrationSource';

const WIDTH = 300;
const HEIGHT = 250;

/** A drawing is loaded when it is first drawn. Its place is kept free meanwhile, so that nothing jumps. */
function drawing(load: () => Promise<{ default: ComponentType<SvgProps> }>) {
  const Drawing = lazy(load);
  return function VectorIllustration({ width = WIDTH, height = HEIGHT, ...attributes }: SvgProps) {
    return (
      <Suspense fallback={<View style={{ width: Number(width), height: Number(height) }} />}>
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
export const illustrationsNoInternet = drawing(() => import('./drawings/NoInternet'));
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

import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import type { Frame } from '@/navigation/registry';
import { MobilityFrame } from './MobilityFrame';

export const MobilityOnboardingFrame: Frame = ({ Stack }) => (
  <MobilityFrame guardTexts="Mobility">
    <Stack />
  </MobilityFrame>
);

export const FuellingFrame: Frame = ({ Stack }) => (
  <MobilityFrame
    guardTexts={isMobilityEnabled().hasChargingSessionEnabled ? 'Mobility' : 'Fueling'}
  >
    <Stack />
  </MobilityFrame>
);

/** How analytics numbers and names the steps of a session. The screens show the second and the third as one. */

export const FuellingSessionStep = {
  PumpSelection: 1,
  PumpActivation: 2,
  Fuelling: 3,
  Confirmation: 4,
} as const;

export const ChargingSessionStep = {
  PlugSelection: 1,
  PlugActivation: 2,
  Charging: 3,
  Confirmation: 4,
} as const;

const FUELLING = ['choose pump number', 'activating pump', 'fuelling', 'confirmation'];
const CHARGING = ['choose plug number', 'activating plug', 'charging', 'confirmation'];

export const getFuellingSessionStepName = (step: number): string | undefined => FUELLING[step - 1];
export const getChargingSessionStepName = (step: number): string | undefined => CHARGING[step - 1];

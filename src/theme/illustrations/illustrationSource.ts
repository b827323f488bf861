/** The drawings that a screen can name without touching them. */
export const IllustrationSource = {
  ChargingReadyToStart: 'ChargingReadyToStart',
  ChargingSomethingWentWrong: 'ChargingSomethingWentWrong',
  ChargingStopFailed: 'ChargingStopFailed',
  FuellingReadyToStart: 'FuellingReadyToStart',
  NoInternet: 'NoInternet',
  RestrictionNotVerified: 'RestrictionNotVerified',
  SuccessLoggedIn: 'SuccessLoggedIn',
} as const;

export type IllustrationSource = (typeof IllustrationSource)[keyof typeof IllustrationSource];

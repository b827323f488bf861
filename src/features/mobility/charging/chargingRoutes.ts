import type { ChargingConnectorType } from '@/api/schema/enums';

/** The pages of a charging session. */
export const ChargingStep = { PlugSelection: 1, Charging: 2, Confirmation: 3 } as const;

type Place = {
  energyStationId: string | number;
  /** Only plugs of this type are offered. */
  connectorType?: ChargingConnectorType;
};

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    CHARGING_SESSION_SCREEN: Place & {
      /** The page to open at; without it the one on which the session stands. */
      chargingStep?: (typeof ChargingStep)[keyof typeof ChargingStep];
      /** Stops the session once more. */
      retryOnStopTransactionError?: boolean;
    };
    CHARGING_SESSION_ERROR_SCREEN: Place & {
      errorType: 'startFailed' | 'startInDoubt' | 'stopFailed';
    };
  }
}

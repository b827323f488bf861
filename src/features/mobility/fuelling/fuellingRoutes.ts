/** The pages of a fuelling. */
export const FuellingStep = { PumpSelection: 1, Fuelling: 2, Confirmation: 3 } as const;

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_SESSION_SCREEN: {
      energyStationId: string;
      /** The page to open at; without it the one on which the session stands. */
      fuellingStep?: (typeof FuellingStep)[keyof typeof FuellingStep];
    };
  }
}

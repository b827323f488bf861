import { EnergyType } from '@/api/schema/enums';
import { AppStorage } from '@/app/storage/appStorage';
import { NO_SESSION, useMobilityStore } from './mobilityStore';

const { Fuel, Charge } = EnergyType;

test.each([
  [Fuel, true, true, Fuel],
  [Fuel, false, true, Charge],
  [Fuel, false, false, Fuel],
  [Charge, true, true, Charge],
  [Charge, true, false, Fuel],
  [Charge, false, false, Fuel],
])('%s, with fuelling %s and charging %s, becomes %s', (current, fuel, charge, expected) => {
  const { setEnergyFilterType, resetFilterIfNotAllowed } = useMobilityStore.getState();
  setEnergyFilterType(current);
  resetFilterIfNotAllowed({ hasFuellingEnabled: fuel, hasChargingEnabled: charge });
  expect(useMobilityStore.getState().energyFilterType).toBe(expected);
});

test('a session is kept for its customer alone, and on the device', () => {
  const currentTransaction = {
    transactionId: '1',
    activatedSocketLabel: '3',
    energyStationId: '7',
    energyType: Charge,
  };
  const { changeSession, clearSession } = useMobilityStore.getState();
  changeSession('emma', { currentTransaction });
  changeSession('milan', { currentTransaction: { ...currentTransaction, transactionId: '2' } });
  clearSession('milan');
  const { state } = JSON.parse(AppStorage.getString('mobility-store') ?? '{}');
  expect(state.sessions).toEqual({
    emma: { ...NO_SESSION, currentTransaction },
  });
});

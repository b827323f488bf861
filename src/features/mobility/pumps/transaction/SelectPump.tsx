import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { OutletButton } from '../../session/OutletButton';
import { OutletChoice } from '../../session/OutletChoice';
import type { FuellingPump } from './useStationInformation';

type Props = {
  pumps: readonly FuellingPump[];
  selectedPump?: FuellingPump;
  setSelectedPump: (pump: FuellingPump) => void;
};

/** Every pump can be chosen: only the server knows which one is free at that moment. */
export function SelectPump({ pumps, selectedPump, setSelectedPump }: Props) {
  const { t } = useTranslation();
  return (
    <OutletChoice title={t('Profile.Fuelling.Transaction.SelectPump.Title')}>
      {pumps.map((pump) => (
        <OutletButton
          key={pump.pumpId}
          label={String(pump.number ?? '')}
          isSelected={pump.pumpId === selectedPump?.pumpId}
          onPress={() => setSelectedPump(pump)}
          testID={makeTestID('fuellingPumpButton')}
        />
      ))}
    </OutletChoice>
  );
}

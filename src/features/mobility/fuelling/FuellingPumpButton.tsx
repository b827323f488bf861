import { memo } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { OutletButton } from '../session/OutletButton';
import type { FuelPump } from './fuelPump';

type Props = { pump: FuelPump; onSelectPump: (pump: FuelPump) => void; isSelected: boolean };

export const FuellingPumpButton = memo(function FuellingPumpButton({
  pump,
  onSelectPump,
  isSelected,
}: Props) {
  return (
    <OutletButton
      label={pump.label ?? ''}
      isSelected={isSelected}
      onPress={() => onSelectPump(pump)}
      testID={makeTestID('fuellingPumpButton')}
    />
  );
});

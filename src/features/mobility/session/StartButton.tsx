import type { ComponentProps } from 'react';
import type { EnergyType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useIsNearStation } from '../stations/useIsNearStation';

type Props = ComponentProps<typeof Button.Primary> & {
  energyType: EnergyType;
  energyStationId: string | number;
  /** For developers at their desk. */
  isMocked: boolean;
};

/** Releases a pump or a plug, for who stands there. */
export function StartButton({ energyType, energyStationId, isMocked, ...button }: Props) {
  const { t } = useTranslation();
  const isNearStation = useIsNearStation(energyType, energyStationId);
  const isNear = isMocked || isNearStation;
  return (
    <>
      {isNear === false && (
        <Text.Body>{t(`EnergyStationFinder.ActionButton.Disclaimer${energyType}`)}</Text.Body>
      )}
      <Button.Primary
        {...button}
        loading={isNear === undefined}
        disabled={isNear === false || button.disabled}
      />
    </>
  );
}

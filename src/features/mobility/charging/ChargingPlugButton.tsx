/*
 * Draws one plug as an outlet button, with its label, connector type and icon, and hands the whole
 * plug back when pressed.
 */
import { memo } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { OutletButton } from '../session/OutletButton';
import { getConnectorTypeIcon, getConnectorTypeName } from '../stations/connectorTypes';
import type { ChargingPlug } from './useHandleStartChargingTransaction';

type Props = {
  plug: ChargingPlug;
  onSelectPlug: (plug: ChargingPlug) => void;
  isSelected: boolean;
  isDisabled: boolean;
};

/**
 * `memo` spares a render only while `plug` and `onSelectPlug` keep their identity, so a parent
 * that makes a new callback each time loses the gain.
 */
export const ChargingPlugButton = memo(function ChargingPlugButton({
  plug,
  onSelectPlug,
  ...state
}: Props) {
  const { t } = useTranslation();
  return (
    <OutletButton
      {...state}
      label={plug.plugLabel ?? ''}
      hint={t(getConnectorTypeName(plug.connectorType))}
      icon={getConnectorTypeIcon(plug.connectorType)}
      onPress={() => onSelectPlug(plug)}
      testID={makeTestID('chargingPlugButton')}
    />
  );
});

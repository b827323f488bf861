import { View } from 'react-native';
import type { EnergyType } from '@/api/schema/enums';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { makeTestID } from '@/app/testing/testId';
import { useIsEmailConfirmed } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { trackMobilityActivateAction } from '../../activation/activationEvents';
import { useMobilityFunction } from '../../activation/useMobilityFunction';
import type { Distance } from '../useDistance';
import { ActionFailure } from './ActionFailure';
import { getEnergyStationActionButtonContentProps, getIsNearStation } from './actionButtonContent';

type Props = {
  stationType: EnergyType;
  distance: Distance;
  /** For developers at their desk: wherever they are, they are near. */
  isMocked: boolean;
  allowsRemoteStart?: boolean;
  isDisabled: boolean;
  /** Starts a session. */
  onAction: () => void;
  /** Before the set-up begins with something that has to be seen in place of the map. */
  onMobilityActivation?: () => void;
};

/** Starts a session at a station, or the set-up for customers who can't fuel and charge yet. */
export function EnergyStationActionButton({
  stationType,
  distance,
  isMocked,
  allowsRemoteStart = true,
  isDisabled,
  onAction,
  onMobilityActivation,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  const mobility = useMobilityFunction();
  const { title, disclaimer, loading, disabled } = getEnergyStationActionButtonContentProps({
    ...mobility,
    stationType,
    isLoadingMobilityStatus: mobility.isLoading,
    hasMobilityOnboardingEnabled: isMobilityEnabled().hasMobilityOnboardingEnabled,
    isNearStation: Boolean(distance && getIsNearStation(distance.distance, isMocked)),
    isLocating: distance === undefined,
    allowsRemoteStart,
    isDisabled,
  });

  const activate = () => {
    if (!isRegistered || !isEmailConfirmed) onMobilityActivation?.();
    if (mobility.isWaitingForMobilityActivation) trackMobilityActivateAction(title);
    void mobility.handleMobilityActivation();
  };
  // Perhaps a customer who is set up, at the pump: nobody leads them through the set-up again.
  if (mobility.hasFailed) return <ActionFailure onRetry={refetchFailed} />;
  return (
    <View style={styles.container}>
      {disclaimer && <Text.Body style={styles.disclaimer}>{t(disclaimer)}</Text.Body>}
      <Button.Primary
        // Who waits for "activate" must not start a pump with the same press.
        key={title}
        title={t(title)}
        loading={loading}
        disabled={disabled}
        testID={makeTestID(
          mobility.hasMobilitySetup
            ? 'startFuellingOrChargingButton'
            : 'activateFuellingOrChargingButton',
        )}
        onPress={mobility.hasMobilitySetup ? onAction : activate}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  container: { margin: spacing.m },
  disclaimer: { marginVertical: spacing.s, color: colors.colorNeutral800 },
}));

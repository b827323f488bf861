import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FuellingTransactionStatus, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useClearUserErrors } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon, PlaceListItem } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FailureState } from '@/ui/states/FailureState';
import { CircleSteps } from '@/ui/steps/CircleSteps';
import { EnergyTransactionLoadingCard } from '../../session/EnergyTransactionLoadingCard';
import { SessionPage } from '../../session/SessionPage';
import { DetailScreenContentLoader } from './DetailScreenContentLoader';
import { FuellingCompleted } from './FuellingCompleted';
import { FuellingProgress } from './FuellingProgress';
import { SelectPump } from './SelectPump';
import { useFuellingLocation } from './useFuellingLocation';
import type { FuellingSession } from './useFuellingSession';
import { type Stage, STEPS, useFuellingTransaction } from './useFuellingTransaction';
import { useStationDistanceEffect } from './useStationDistanceEffect';
import { useStartHere } from './useStartHere';
import type { FuelStart } from './useStartFuelTransaction';
import {
  type FuellingPump,
  type StationLocation,
  useStationInformation,
} from './useStationInformation';

/** Fuelling at the station where the customer stands. What runs already shows wherever they are. */
export function FuellingTransactionScreen() {
  const position = useFuellingLocation();
  const station = useStationInformation(position.currentLocation);
  const { stage, session, startFuelling } = useFuellingTransaction();
  const { startHere, isLooking } = useStartHere({ position, station, startFuelling });
  const [selectedId, selectId] = useState<string>();
  useStationDistanceEffect({
    isAway:
      stage === 'selection' &&
      position.hasLocation &&
      !station.isLoading &&
      !station.isError &&
      !station.isNearStation,
    isLooking: position.loading || station.isFetching,
    onRefetch: () => void position.refetch().then(() => station.refetch()),
  });
  useEffect(() => {
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: start navigation',
    });
  }, []);

  if (stage === 'selection') {
    if (position.isCompleted && !position.loading && !position.hasLocation) {
      return <FailureState onRetry={position.refetch} />;
    }
    if (station.isError) return <FailureState onRetry={station.refetch} />;
    if (!station.location?.locationId) return <DetailScreenContentLoader />;
    return (
      <PumpChoice
        {...{ selectedId, selectId }}
        location={station.location}
        pumps={station.pumps}
        isLooking={isLooking}
        onConfirm={startHere}
      />
    );
  }
  return (
    <SessionPage footer={stage === 'finished' && <DoneButton />}>
      {station.location && <Station {...station.location} />}
      {stage !== 'finished' && <Steps stage={stage} />}
      {session ? <Progress session={session} /> : <Activation />}
    </SessionPage>
  );
}

type PumpChoiceProps = {
  location: StationLocation;
  pumps: readonly FuellingPump[];
  selectedId?: string;
  selectId: (pumpId: string) => void;
  /** Whether the customer still stands here. */
  isLooking: boolean;
  onConfirm: (start: FuelStart) => Promise<unknown>;
};

function PumpChoice({
  location,
  pumps,
  selectedId,
  selectId,
  isLooking,
  onConfirm,
}: PumpChoiceProps) {
  const { t } = useTranslation();
  const clearErrors = useClearUserErrors();
  const selectedPump = pumps.find(({ pumpId }) => pumpId === selectedId);
  const confirm = (pump: FuellingPump) =>
    void onConfirm({
      locationId: location.locationId ?? '',
      locationName: location.locationName ?? '',
      locationAddress: location.locationAddress ?? '',
      pumpId: pump.pumpId,
      pumpNumber: pump.number ?? 0,
    });
  const choose = ({ pumpId }: FuellingPump) => {
    // The confirmed one starts as soon as we know that the customer stands here.
    if (isLooking) return;
    // The "try again" of what failed before would start the former pump.
    clearErrors();
    selectId(pumpId);
  };
  return (
    <SessionPage
      footer={
        <Button.Primary
          title={t('Profile.Fuelling.Transaction.PrimaryButton')}
          loading={isLooking}
          disabled={!selectedPump}
          onPress={() => selectedPump && confirm(selectedPump)}
          testID={makeTestID('startTransactionButton')}
        />
      }
    >
      <Station {...location} />
      <Steps stage="selection" />
      <SelectPump pumps={pumps} selectedPump={selectedPump} setSelectedPump={choose} />
    </SessionPage>
  );
}

function Station({ locationName, locationAddress }: StationLocation) {
  const { colors } = useThemedStyles().theme;
  return (
    <PlaceListItem
      storeName={locationName}
      address={{ line1: locationAddress }}
      storeLogo={getStoreLogoIcon(StoreType.Petrava24, 'freeform')}
      storeLogoColor={colors.colorNeutral500}
      topDivider={false}
    />
  );
}

function Steps({ stage }: { stage: Stage }) {
  const { t } = useTranslation();
  const steps = (['Pump', 'Fuelling', 'Confirmation'] as const).map((step) =>
    t(`Profile.Fuelling.Transaction.Step.${step}`),
  );
  return (
    <CircleSteps
      style="neutral"
      steps={steps}
      activeId={STEPS[stage] - 1}
      disabled={stage === 'activation'}
    />
  );
}

function Activation() {
  const { t } = useTranslation();
  return <EnergyTransactionLoadingCard text={t('Profile.Fuelling.Transaction.LoadingTitle')} />;
}

const Progress = ({ session }: { session: FuellingSession }) =>
  session.transactionStatus === FuellingTransactionStatus.Finished ? (
    <FuellingCompleted transactionDetails={session.transactionData} />
  ) : (
    <FuellingProgress session={session} />
  );

function DoneButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <Button.Primary
      title={t('Profile.Fuelling.Transaction.Completed.PrimaryButton')}
      onPress={() => navigation.reset({ index: 0, routes: [{ name: 'FUELLING_HOMEPAGE_SCREEN' }] })}
      testID={makeTestID('transactionCompletedButton')}
    />
  );
}

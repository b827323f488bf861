/*
 * Shows the tariff of one group of plugs at a charging location, with the button to start charging
 * below it. The route params name the station, the type and perhaps the power; the station is
 * fetched by its id and the matching group is then looked up in its connectors. Everything on the
 * page hangs on that group having a priceDetail: without one, the screen shows a failure, waits,
 * or leaves by itself. Prices then turns the priceDetail into rows.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { type ChargingConnectorType, EnergyType } from '@/api/schema/enums';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { COLUMN } from '@/theme/column';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { ChargingStationActionButton } from './action/ChargingStationActionButton';
import { ConnectorListItem } from './ConnectorListItem';
import { getConnectorTypeName } from './connectorTypes';
import { PriceDetailListItem } from './PriceDetailListItem';
import type { ChargingDetails, ConnectorGroup } from './station';
import { StationPage } from './StationPage';
import { formatPricePerUnit, getRateListItemTitle } from './tariff';
import { useEnergyStation } from './useEnergyStation';
import { type StationPlace, useOwnDistance } from './useDistance';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    CHARGING_CONNECTOR_DETAIL_SCREEN: StationPlace & {
      energyStationId: string;
      /**
       * Null is a value to look for, not a wildcard: the lookup compares strictly, so null finds
       * only a group whose own type is null.
       */
      connectorType: ChargingConnectorType | null;
      /** Tells groups of one type apart. */
      power?: ConnectorGroup['power'];
    };
  }
}

type Parameters = RouteParameters['CHARGING_CONNECTOR_DETAIL_SCREEN'];

/** What it costs to charge at the plugs of one kind. */
export function ChargingConnectorDetailScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'CHARGING_CONNECTOR_DETAIL_SCREEN'>>();
  const { energyStationId, connectorType } = params;
  useNavTitle(t(getConnectorTypeName(connectorType)));
  const distance = useOwnDistance(params);
  const { energyStationDetails, isLoading, isError, refetch } = useEnergyStation({
    energyStationId,
    energyType: EnergyType.Charge,
  });
  // The query can answer with other kinds of station too. Checking __typename narrows the type,
  // and anything that isn't a charging location is handled like a missing one.
  const station =
    energyStationDetails?.__typename === 'ChargingLocationDetails' ? energyStationDetails : null;
  // The first match wins. If a type is there with 50 and with 150, a power of 150 in the params
  // picks the second group, while params without power pick whichever comes first in the list.
  const connector = station && getConnectorDetails(station, params);
  // True only once loading has ended without an error, so a slow or failed request doesn't close
  // the screen. It covers three cases at once: no charging location, no matching group, and a
  // group without prices.
  const isWithoutPrices = !isLoading && !isError && !connector?.priceDetail;
  const leaveScreen = useLeaveScreen();
  // Leaving is a side effect and has to wait until rendering is done. Until the screen is gone,
  // the branch below shows the activity indicator.
  useEffect(() => {
    if (isWithoutPrices) leaveScreen();
  }, [isWithoutPrices, leaveScreen]);

  // Prices at hand win over an error: isError counts only when there is nothing to show.
  if (!connector?.priceDetail)
    return isError ? <FailureState onRetry={refetch} /> : <ActivityIndicator />;
  // From here on the station can't be null, as the connector was found in it; that is what the
  // non-null assertion below rests on.
  return (
    <StationPage
      action={
        <ChargingStationActionButton
          energyStationId={energyStationId}
          chargingDetails={station!}
          distance={distance}
          connectorType={connectorType ?? undefined}
        />
      }
    >
      <ScrollView contentContainerStyle={COLUMN}>
        <ConnectorListItem.Detail connector={connector} />
        <SectionHeader
          title={t('EnergyStationFinder.ChargingConnectorDetail.SectionHeaderCosts')}
        />
        <Prices priceDetail={connector.priceDetail} />
        <SectionHeader
          title={`*${t('EnergyStationFinder.ChargingConnectorDetail.DisclaimerVAT')}`}
        />
      </ScrollView>
    </StationPage>
  );
}

type PricesProps = { priceDetail: NonNullable<ConnectorGroup['priceDetail']> };

/**
 * Rows come in a fixed order: rates per kWh, the starting cost, rates per hour. A starting cost of
 * null or 0 gets no row. The keys are built from the limits, so within one list each limit may
 * occur once, and a missing limit counts as 0; the kWh and hour prefixes keep the two lists apart.
 */
function Prices({ priceDetail }: PricesProps) {
  const { t } = useTranslation();
  const { currency, fixedStartingCost } = priceDetail;
  // A tariff may have only one kind of rate. The empty list makes the other kind vanish without a
  // check in the markup.
  const kwhRates = priceDetail.kwhRates ?? [];
  const hourRates = priceDetail.hourRates ?? [];
  return (
    <>
      {kwhRates.map(({ amount, limit }, index) => (
        <PriceDetailListItem
          key={`kWh ${limit ?? 0}`}
          title={getRateListItemTitle({ t, type: 'KWH', rates: kwhRates, index })}
          value={formatPricePerUnit({
            amount,
            currency,
            unit: t('EnergyStationFinder.EnergyUnits.Kwh'),
          })}
        />
      ))}
      {fixedStartingCost !== null && fixedStartingCost !== 0 && (
        <PriceDetailListItem
          title={t('EnergyStationFinder.ChargingConnectorDetail.FixedCost')}
          value={formatPriceAmount({ amount: fixedStartingCost, currency })}
        />
      )}
      {hourRates.map(({ amount, limit }, index) => (
        <PriceDetailListItem
          key={`hour ${limit ?? 0}`}
          title={getRateListItemTitle({ t, type: 'HOUR', rates: hourRates, index })}
          value={formatPricePerUnit({ amount, currency, unit: t('Global.TimeUnit') })}
        />
      ))}
    </>
  );
}

/** One type can be there with several powers, each with prices of its own. */
const getConnectorDetails = (station: ChargingDetails, { connectorType, power }: Parameters) =>
  station.connectors?.find(
    (group) =>
      group.connectorType === connectorType &&
      (!power || (group.power?.amount === power.amount && group.power?.unit === power.unit)),
  );

import { useNavigation } from '@react-navigation/native';
import { getMapNavigationOptions, openMapLocation } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ChargingStationActionButton } from '../stations/action/ChargingStationActionButton';
import { ConnectorListItem } from '../stations/ConnectorListItem';
import {
  type ChargingDetails,
  getEnergyStationIdentification,
  type Station,
} from '../stations/station';
import type { Distance } from '../stations/useDistance';
import { EnergyStationSummaryHeader } from './EnergyStationSummaryHeader';

type Props = {
  energyStation: Station;
  details: ChargingDetails;
  distance: Distance;
  onMobilityActivation: () => void;
};

export function ChargingLocationSummary({
  energyStation,
  details,
  distance,
  onMobilityActivation,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { id: energyStationId } = getEnergyStationIdentification(energyStation);
  const { geoCoordinates: coordinates } = energyStation;
  const name = details.operatorName ?? '';

  const showTheWay = async (to: NonNullable<typeof coordinates>) =>
    openMapLocation({
      ...to,
      trackParams: {
        name,
        zipcode: details.address?.postalCode,
        city: details.address?.city,
        distance: distance?.formatted,
      },
      navigationOptions: await getMapNavigationOptions(),
      message: t('accessibility:Global.NavigateTo', { destination: name }),
    });
  return (
    <>
      <EnergyStationSummaryHeader
        name={name}
        distance={distance}
        address={details.address}
        stationIcon={details.isPetravaChargingLocation ? 'ShopPetrava24' : 'FuelCharging'}
        onMapDirectionsPress={coordinates ? () => void showTheWay(coordinates) : undefined}
      />
      {details.connectors?.map((connector) => (
        <ConnectorListItem.Summary
          key={`${connector.connectorType} ${connector.power?.amount ?? 'noPower'}`}
          connector={connector}
          onPress={() =>
            navigation.navigate('CHARGING_CONNECTOR_DETAIL_SCREEN', {
              energyStationId,
              connectorType: connector.connectorType,
              power: connector.power,
              coordinates,
              distance,
            })
          }
        />
      ))}
      <ChargingStationActionButton
        energyStationId={energyStationId}
        chargingDetails={details}
        distance={distance}
        onMobilityActivation={onMobilityActivation}
      />
    </>
  );
}

/*
 * Connects the route of a place's page to the shared PlacePage, handing over the id and distance
 * and choosing the finder's set of texts.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { PlacePage } from '../placeDetail/PlacePage';

type DetailRoute = RouteProp<RouteParameters, 'HOME_STORE_AND_STATION_FINDER_DETAIL'>;

export function StoreAndStationFinderDetailScreen() {
  const { placeId, commercialName, distance } = useRoute<DetailRoute>().params;
  // The name travels with the route; without one the title is empty.
  useNavTitle(commercialName ?? '');
  useUsabillaCampaignEvent('StoreDetails');
  return <PlacePage placeId={placeId} distance={distance} texts="StoreAndStationFinder.Detail" />;
}

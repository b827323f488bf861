import { Analytics } from '@/identity/analytics/analytics';
import { getStationName, type Station } from '../stations/station';

export const trackEnergyStationClickOnMapview = (station: Station) =>
  Analytics.trackEvent({
    event_name: 'content click',
    content: [
      {
        name: getStationName(station),
        id: station.id,
        list: station.__typename === 'FuelStation' ? 'fueling' : 'charging',
        location: station.address,
        brand: 'petrava24',
        type: 'fueling station',
      },
    ],
  });

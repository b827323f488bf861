import { toTitleCase } from '@/app/text/casing';
import type { MobilityTransaction } from './mobilityTransaction';

type Address = NonNullable<MobilityTransaction['locationInformation']>['address'];

/** "MAIN ROAD 5", "1000" and "TOWN" → "Main Road 5, 1000 Town" */
export function mobilityStationAddress(address: Partial<Address> | undefined): string {
  const { street, postalCode, city } = address ?? {};
  const town = `${postalCode ?? ''} ${city ?? ''}`;
  return toTitleCase((street ? `${street}, ${town}` : town).trim());
}

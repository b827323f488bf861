import { PhoneType } from '@/api/schema/enums';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';

type Phones = readonly { type: PhoneType | null }[] | null | undefined;

/** What is missing is up to the server; the app only asks for it. */
export const isMandatoryDataNeeded = (missing: readonly string[] | null | undefined): boolean =>
  Boolean(missing?.length);

/** One number of each type is kept: with two of one, the customer has to choose. */
export const isPreferredNumberNeeded = (phones: Phones): boolean =>
  [PhoneType.Fixed, PhoneType.Mobile].some(
    (type) => (phones ?? []).filter((phone) => phone.type === type).length > 1,
  );

export const isAddressNeeded = (address: object | null | undefined): boolean =>
  !isObjectAndIsNotEmpty(address);

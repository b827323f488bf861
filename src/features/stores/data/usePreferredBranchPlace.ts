import { PlaceTypeId } from '@/api/schema/enums';
import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { usePlaceDetailByBranchId } from './usePlaceDetailByBranchId';

export const usePreferredBranchPlace = (branchId: string | null | undefined) =>
  usePlaceDetailByBranchId({
    branchId,
    placeTypeId: PlaceTypeId.Store,
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
  });

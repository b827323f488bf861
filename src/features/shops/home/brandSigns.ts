/*
 * Holds per brand the logo and the name key that headers show, under the same keys dkm and rilo.
 */
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { getStoreLogoIcon } from '@/features/stores';
import { DIMENSIONS } from '@/theme/metrics';

const look = { divider: false, navHeaderIconSize: DIMENSIONS.spacing.xl };

/** How a brand's name stands in a header. */
export const BRAND_SIGNS = {
  dkm: { ...look, iconSource: getStoreLogoIcon(StoreType.Harvel, 'freeform') },
  rilo: { ...look, iconSource: getStoreLogoIcon(StoreType.Rilo, 'freeform') },
};

/**
 * The as const keeps the exact strings as types, not just string.
 */
export const BRAND_NAMES = {
  dkm: 'GlobalComponents.Store.Harvel',
  rilo: 'GlobalComponents.Store.Rilo',
} as const;

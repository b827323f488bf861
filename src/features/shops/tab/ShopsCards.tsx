/*
 * Fills a grid of two columns with cards from two sources: first the shops of the group, then the
 * partners. For a shop of the group, the look comes from SHOP_CARDS, the action from useShopDoors
 * and the closed state from the maintenance settings. A partner's card is built from the partner's
 * own data, with fallbacks for what is absent. Both kinds end up in the same ShopCard.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useOpenShops } from '@/app/configuration/openShops';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useSeenOnboardingModalPartner } from '@/app/store/useUi';
import { makeTestID } from '@/app/testing/testId';
import { PartnerIcon, usePartnerNavigation, usePartners } from '@/features/home';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import {
  imageShopsDisabledBackgroundNew,
  imageShopsPartnerBackupBackground,
} from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ShopCard } from './ShopCard';
import { SHOP_CARDS } from './shopCards';
import { useShopDoors } from './useShopDoors';

/** The shops of the customer's country, and those of partners that open inside the app. */
export function ShopsCards() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // A shop in this list can still be in maintenance. It then keeps its place in the grid as a
  // disabled card instead of vanishing.
  const shops = useOpenShops();
  const closedShops = useClosedShops();
  const doors = useShopDoors();
  const { partners } = usePartners();
  const { handleOpenPartner } = usePartnerNavigation();
  const { seenOnboardingModalPartners } = useSeenOnboardingModalPartner();
  const [isPictureMissing, setIsPictureMissing] = useState(false);
  return (
    <View style={styles.grid}>
      {shops.map((store) => {
        // Each store from useOpenShops needs an entry in SHOP_CARDS, or taking it apart here
        // throws. It needs a door as well, or the press fails.
        const { text, image } = SHOP_CARDS[store];
        // Changes three things together: the picture, the press and the hint, whose key gets the
        // ending "Disabled". Each text in SHOP_CARDS that can be closed therefore needs two
        // translations.
        const isClosed = closedShops.has(store);
        return (
          <View key={store} style={styles.cell}>
            <ShopCard
              title={t(`GlobalComponents.Store.${text}`)}
              accessibilityHint={t(`Shops.CardBodyCopy.${text}${isClosed ? 'Disabled' : ''}`)}
              image={isClosed ? imageShopsDisabledBackgroundNew : image}
              icon={getStoreLogoIcon(store, 'freeform')}
              disabled={isClosed}
              testID={makeTestID(`shops${store}Card`)}
              onPress={() => doors[store]()}
            />
          </View>
        );
      })}
      {partners.map((partner) => {
        // May be absent, in which case the backup picture is used. A partner counts as new until
        // its slug is among those whose onboarding has been seen.
        const picture = partner.assets?.launchButtonImage;
        return (
          <View key={partner.slug} style={styles.cell}>
            <ShopCard
              title={partner.metadata?.titleLabel ?? ''}
              accessibilityHint={partner.metadata?.infoLabel ?? undefined}
              image={
                picture && !isPictureMissing
                  ? { uri: picture, headers: { 'User-Agent': APP_USER_AGENT } }
                  : imageShopsPartnerBackupBackground
              }
              iconComp={<PartnerIcon partnerSvgUri={partner.assets?.iconImageSVG} />}
              isNew={!seenOnboardingModalPartners.includes(partner.slug)}
              testID={makeTestID(`shops${partner.slug}Card`)}
              onImageUriError={() => setIsPictureMissing(true)}
              onPress={() => handleOpenPartner(partner)}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The three settings are read in a fixed order on each render, as hooks must be, whichever shops
 * are listed. A shop without a row here is never shown as closed.
 */
function useClosedShops(): ReadonlySet<StoreType> {
  const closed: [StoreType, boolean][] = [
    [StoreType.Harvel, useRemoteConfig(isDKMInMaintenanceMode)],
    [StoreType.Pikwell, useRemoteConfig(isPektoInMaintenanceMode)],
    [StoreType.Rilo, useRemoteConfig(isRiloInMaintenanceMode)],
  ];
  // An empty array vanishes in flatMap, so only closed stores remain: with false, false and true
  // the set holds just Rilo.
  return new Set(closed.flatMap(([store, isClosed]) => (isClosed ? store : [])));
}

/**
 * Space comes from padding and not from a gap: padding counts within the 50%, while a gap would
 * push the second cell onto the next row. If spacing.s is 8, there are 16 between two cards and,
 * from grid and cell together, 16 at the edge.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  grid: { ...COLUMN, flexDirection: 'row', flexWrap: 'wrap', padding: spacing.s },
  cell: { width: '50%', padding: spacing.s },
}));

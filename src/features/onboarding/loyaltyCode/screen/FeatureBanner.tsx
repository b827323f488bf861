/*
 * Picks one banner to show with the loyalty code. A banner from the mbox wins if its deeplink is
 * listed in `FEATURES` and that feature is valid for this user. In all other cases the choice
 * falls on digital receipts, which draw nothing while their feature flag is off, so the result may
 * be empty. The dividers go to whichever banner is drawn.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { openUrl } from '@/app/links/openUrl';
import { getAemResourceUrl } from '@/app/server/contentResources';
import { isContentValidForUser, type LiveFeatureType, useValidatorContext } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { trackBannerClickEvent } from '@/identity/analytics/banners/bannerEvents';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { useMboxes } from '@/identity/analytics/useMboxes';
import { appLinks } from '@/navigation/links/appLinks';
import { PURCHASE_STATISTICS_PATH } from '@/navigation/links/paths/documentLinks';
import { PEKTO_HOME_PATH } from '@/navigation/links/paths/ecommerceLinks';
import { RECIPES_PATH, STORE_FINDER_PATH } from '@/navigation/links/paths/homeLinks';
import { DIGITAL_SAVINGS_PATH, PASS_ALONG_PATH } from '@/navigation/links/paths/partnerLinks';
import { MOBILITY_PATH } from '@/navigation/links/paths/paymentLinks';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Banner } from '@/ui/banners/Banner';
import { SvgUri } from '@/ui/media/SvgUri';

/**
 * `title` is more than text: it also identifies the banner in tracking. `iconImageSVG` goes
 * through `getAemResourceUrl` before it is loaded.
 */
type TargetedBanner = { title: string; subtitle?: string; deeplink: string; iconImageSVG?: string };
type Dividers = { topDivider?: boolean; bottomDivider?: boolean };

/**
 * Used to look the banner up and again to report it, so both speak of the same mbox.
 */
const MBOX = 'qrcode_featurebanner';

/** The features that may be advertised beside the code. */
const FEATURES: Readonly<Record<string, LiveFeatureType>> = {
  [appLinks.deep(PASS_ALONG_PATH)]: 'pass_along',
  [appLinks.deep(RECIPES_PATH)]: 'recipes',
  [appLinks.deep(DIGITAL_SAVINGS_PATH)]: 'digital_savings',
  [appLinks.deep(MOBILITY_PATH)]: 'fuelling_and_charging',
  [appLinks.deep(PURCHASE_STATISTICS_PATH)]: 'purchase_statistics',
  [appLinks.deep(STORE_FINDER_PATH)]: 'store_finder',
  [appLinks.deep(PEKTO_HOME_PATH)]: 'minishop_pekto',
};

/** A feature chosen for this customer; digital receipts for everybody else. */
export function FeatureBanner(dividers: Dividers) {
  // Undefined as long as there are no mboxes or none of this name; digital receipts stand in
  // meanwhile.
  const banner = useMboxes()?.[MBOX] as TargetedBanner | undefined;
  const context = useValidatorContext();
  // The deeplink has to equal a key to the letter. One with an added query, for instance, finds no
  // feature and leads to digital receipts.
  const feature = banner && FEATURES[banner.deeplink];
  return feature && isContentValidForUser(feature, context) ? (
    <ChosenFeature {...banner} {...dividers} />
  ) : (
    <DigitalReceipts {...dividers} />
  );
}

/**
 * `...dividers` gathers every prop not named before it. It is spread first on `Banner`, so the
 * props set after it win.
 */
function ChosenFeature({
  title,
  subtitle,
  deeplink,
  iconImageSVG,
  ...dividers
}: TargetedBanner & Dividers) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The click is reported before the link is opened, and the press doesn't wait for the opening to
  // finish.
  const open = () => {
    trackBannerClickEvent({ name: title, id: title, link: deeplink, MboxName: MBOX });
    void openUrl(deeplink);
  };
  // Carries the same id and mbox as the click event above, so a change to one belongs in the other
  // too.
  return (
    <TrackedBanner id={title} mbox={MBOX}>
      <Banner
        {...dividers}
        title={title}
        subtitle={subtitle}
        subtitleColor={theme.colors.colorNeutral600}
        iconComp={
          <View style={styles.icon}>
            {iconImageSVG && <SvgUri source={{ uri: getAemResourceUrl(iconImageSVG) }} />}
          </View>
        }
        onPress={open}
      />
    </TrackedBanner>
  );
}

function DigitalReceipts(dividers: Dividers) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The flag is a hook, called on each render before the early return, so the order of hooks stays
  // the same.
  if (!useFeatureFlag('digitalReceiptsPreferences')) return null;
  return (
    <Banner
      {...dividers}
      active
      icon="ToolsDigitalReceipt"
      title={t('QRCode.FeatureBanner.Title')}
      subtitle={t('QRCode.FeatureBanner.Subtitle')}
      onPress={() => navigation.navigate('RECEIPTS_NAVIGATOR')}
    />
  );
}

/**
 * The box keeps its 48 by 48 even without an image, so the texts beside it don't shift.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
}));

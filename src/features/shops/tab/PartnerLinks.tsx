/*
 * Shows a row of logos that lead to shops outside the app. One feature flag decides whether the
 * section exists at all, another whether Rilo is among the links. A link's address isn't fixed in
 * the code: it is read from the remote configuration when the logo is pressed, with the customer's
 * language and country filled in.
 */
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useAppCountry } from '@/app/country/appCountry';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { openUrl } from '@/app/links/openUrl';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { Metrics } from '@/theme/metrics';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { PARTNER_LINKS } from './partnerLinks';

/**
 * Worked out once, when the module loads. A phone 400 wide gives logos of 100 with a radius of
 * about 20.8. Since padding and gaps take their share, such a row holds at most three logos, not
 * four.
 */
const LOGO_SIZE = Metrics.width / (isPhone ? 4 : 5);
/** As the logos are drawn: nothing of the card looks out from behind them. */
const LOGO_RADIUS = (LOGO_SIZE * 5) / 24;

/** The group's other web shops, which open in the browser. */
export function PartnerLinks() {
  // The logos have no text of their own, so a screen reader gets the shop's name from a
  // translation. A new partner needs one under GlobalComponents.Store.
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isOn = useFeatureFlag('nonIntegratedPartnerShops');
  // When this is on, Rilo drops out of the links, so it isn't offered in the browser too.
  const hasRiloShop = useFeatureFlag('rilo');
  // The language is needed twice: for the address and for the logo, which is chosen by language.
  const { appLanguage } = useAppLanguage();
  const appCountry = useAppCountry();
  // Only after the last hook: React needs the same hooks in the same order on each render, even
  // when the flag changes.
  if (!isOn) return null;
  return (
    <View style={styles.section}>
      <Text.Header5 accessibilityRole="header">{t('Shops.Partners.Title')}</Text.Header5>
      <Text.Subtext style={styles.subtitle}>{t('Shops.Partners.Subtitle')}</Text.Subtext>
      <View style={styles.logos}>
        {PARTNER_LINKS.filter(({ name }) => name !== 'Rilo' || !hasRiloShop).map(
          ({ partner, link, name }) => (
            <PressableArea
              key={name}
              accessibilityRole="link"
              accessibilityLabel={t(`GlobalComponents.Store.${name}`)}
              onPress={() =>
                void openUrl(getRemoteConfigStringValue(link, { appLanguage, appCountry }))
              }
              style={({ pressed }) => [styles.card, pressed && styles.pressed]}
            >
              <Icon
                source={getStoreLogoIcon(partner, 'badgedLarge', appLanguage)}
                size={LOGO_SIZE}
              />
            </PressableArea>
          ),
        )}
      </View>
    </View>
  );
}

/**
 * The logos wrap and are centred, so a last row that isn't full stays in the middle.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  section: { alignItems: 'center', padding: spacing.m },
  subtitle: { color: colors.colorNeutral600 },
  logos: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.m,
    marginTop: spacing.m,
  },
  card: {
    borderRadius: LOGO_RADIUS,
    backgroundColor: colors.white,
    ...Shadows.shadowCard,
  },
  pressed: { opacity: 0.7 },
}));

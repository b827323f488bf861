/*
 * Shows up to two links below the charts, each one only when its address is a valid string. The
 * two are independent, so either can stand alone, and with neither an empty padded block remains.
 */
import { View } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Hyperlink } from '@/ui/text/Hyperlink';

/**
 * The caller withholds agribalyseUrl outside the life cycle segment, so a missing value can mean
 * "not now" as well as "not known".
 */
type EcoScoreFooterProps = { agribalyseUrl?: string | null; ecoScoreUrl?: string | null };

/** Where to read more. */
export function EcoScoreFooter({ agribalyseUrl, ecoScoreUrl }: EcoScoreFooterProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.footer}>
      {isValidString(agribalyseUrl) && (
        <Hyperlink
          templateStringKey="EcoScoreDetail.Links.Agribalyse.TemplateString"
          links={[{ text: t('EcoScoreDetail.Links.Agribalyse.LinkText'), url: agribalyseUrl }]}
          textStyle={FontStyles.fontStyleSubtext}
        />
      )}
      {isValidString(ecoScoreUrl) && (
        <Hyperlink
          templateStringKey="EcoScoreDetail.Links.Faq.TemplateString"
          links={[{ text: t('EcoScoreDetail.Links.Faq.LinkText'), url: ecoScoreUrl }]}
          linkStyle={styles.link}
        />
      )}
    </View>
  );
}

/**
 * No padding on top, as the charts above already end with theirs. In the link the colour comes
 * after the spread, so it wins over one from the font style.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  footer: { gap: spacing.l, padding: spacing.m, paddingTop: 0 },
  link: { ...FontStyles.fontStyleBodyBold, color: colors.colorPrimary500 },
}));

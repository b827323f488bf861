import { useNavigation } from '@react-navigation/native';
import { isValidString } from '@/app/text/isString';
import { openUrl } from '@/app/links/openUrl';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';

/** What the editors' banners have in common. */
export type PektoBannerRecord = {
  image?: string | null;
  title?: string | null;
  subtitle?: string | null;
  link?: string | null;
};

/** Such a link is the id of a page inside the app. */
export const PEKTO_LANDINGPAGE_PREFIX = 'PEKTO_LANDINGPAGE_';

/** A banner of the web shop. It leads to a page of the shop or to the web, or nowhere. */
export function PektoActionBanner({ banner }: { banner: PektoBannerRecord }) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { image, title, subtitle, link } = banner;
  const open = (target: string) => {
    if (target.startsWith(PEKTO_LANDINGPAGE_PREFIX))
      navigation.navigate('PEKTO_LANDING_PAGE_SCREEN', { landingPageId: target });
    else void openUrl(target);
  };
  return (
    <ActionBanner
      imageUrl={image ?? ''}
      title={title ?? undefined}
      subtitle={subtitle ?? undefined}
      roundedBorders
      style={styles.banner}
      onPress={isValidString(link) ? () => open(link) : undefined}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  banner: { margin: spacing.m },
}));

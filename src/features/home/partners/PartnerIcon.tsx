/*
 * Loads a partner's SVG logo with the app's user agent, and falls back to a built-in icon in a box
 * of the same 40 by 40 size.
 */
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { SvgUri } from '@/ui/media/SvgUri';

type Props = { partnerSvgUri: string | null | undefined; containerStyle?: StyleProp<ViewStyle> };

/** A partner's logo, or a general one when there is none or the partner can't be reached. */
export function PartnerIcon({ partnerSvgUri, containerStyle }: Props) {
  const { colors } = useThemedStyles().theme;
  const [isUnreachable, setIsUnreachable] = useState(false);
  // Memoised by the address so that other renders hand SvgUri the same source object.
  const source = useMemo(
    () => ({
      uri: partnerSvgUri ?? undefined,
      options: { headers: { 'User-Agent': APP_USER_AGENT } },
    }),
    [partnerSvgUri],
  );
  // Null, undefined and an empty string come here without a request; a failed load comes here
  // through handleSvgUriError, which sets isUnreachable.
  if (isUnreachable || !partnerSvgUri) {
    return (
      <View style={[styles.backup, styles.logo]}>
        <Icon source="ShopPartnerBackup" size={50} color={colors.colorNeutral400} />
      </View>
    );
  }
  return (
    <SvgUri
      source={source}
      svgStyle={styles.logo}
      containerStyle={containerStyle}
      handleSvgUriError={() => setIsUnreachable(true)}
    />
  );
}

const styles = StyleSheet.create({
  logo: { width: 40, height: 40 },
  backup: { alignItems: 'center', justifyContent: 'center' },
});

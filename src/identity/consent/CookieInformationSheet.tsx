/*
 * Shows one cookie policy: its name and description first, then a row for each SDK that it lists.
 */
import { View } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { CookiePolicy } from './cookieMap';

/** What a purpose is for, and whose software takes part in it. */
export function CookieInformationSheet({ cookie }: { cookie: CookiePolicy }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // usedSdks may be missing or empty, and then neither the heading nor a row appears. The heading
  // tests length > 0 because a bare length of 0 would itself be rendered, which React Native
  // doesn't allow outside a Text.
  const { policyName, policyDescription, usedSdks } = cookie;
  return (
    <View>
      <View style={styles.texts}>
        <Text.Header5>{policyName}</Text.Header5>
        <Text.Body>{policyDescription}</Text.Body>
        {usedSdks && usedSdks.length > 0 && (
          <Text.Body medium>
            {t('Onboarding.CookieSettings.CookieInformationSheet.SdkList.FeatureTitle')}
          </Text.Body>
        )}
      </View>
      {usedSdks?.map(({ sdkId, name, description }) => (
        <ListItem key={sdkId}>
          <ListItem.Content>
            <ListItem.Title>{name}</ListItem.Title>
            {isValidString(description) && (
              <ListItem.Subtitle style={styles.description}>{description}</ListItem.Subtitle>
            )}
          </ListItem.Content>
        </ListItem>
      ))}
    </View>
  );
}

/**
 * The padding belongs to the box of texts alone; the SDK rows stand outside it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  texts: { gap: spacing.m, padding: spacing.m },
  description: { color: colors.colorNeutral600 },
}));

/*
 * Shows a band with an introduction that fits the operation and, below it, the customer's name and
 * date of birth. Without a profile an activity indicator takes their place.
 */
import { View } from 'react-native';
import { getFullName, type Person } from '@/app/addresses/personName';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { AccountOperation } from './accountOperation';

type Props = {
  /** Nothing while it loads. */
  profile?: Person & { dateOfBirth?: string | null };
  operation: AccountOperation;
};

/** For whom the request is: the bank will compare it. */
export function LinkAccountBanner({ profile, operation }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const introduction = t(`Profile.Payments.${operation}Selection.BannerBodyCopy`);
  // A part that comes out empty is dropped before the join, so a name without a date has no loose
  // comma behind it.
  const person = [getFullName(profile), formatDate(profile?.dateOfBirth, { format: 'dd/MM/yyyy' })]
    .filter(Boolean)
    .join(', ');
  // With a profile the band is one element for a screen reader, which reads both texts in one go.
  // Without one nothing is spread, and the indicator isn't hidden behind a label.
  return (
    <View
      {...(profile &&
        accessibilityProps({ accessible: true, accessibilityLabel: `${introduction} ${person}` }))}
      style={styles.band}
    >
      {profile ? (
        <>
          <Text.Body style={styles.text}>{introduction}</Text.Body>
          <Text.Body bold style={styles.text}>
            {person}
          </Text.Body>
        </>
      ) : (
        <ActivityIndicator />
      )}
    </View>
  );
}

/**
 * The minimum height keeps the band from collapsing around the indicator.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  band: { minHeight: 76, padding: spacing.m, backgroundColor: colors.colorNeutral800 },
  text: { color: colors.colorNeutral000 },
}));

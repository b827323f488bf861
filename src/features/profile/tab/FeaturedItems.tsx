/*
 * Draws up to two highlighted rows on the profile tab, each behind its own feature flag. The two
 * item components choose icon, colours, texts and destination, and hand them to FeaturedItem,
 * which holds the common layout. Colours that differ per row travel as props, while those that are
 * the same for both sit in themedStyles.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

/** Ways to save that stand out from the tools. */
export function FeaturedItems() {
  return (
    <>
      <FeatureFlag flag="passAlong">
        <PassAlongItem />
      </FeatureFlag>
      <FeatureFlag flag="digitalSavings">
        <DigitalSavingsItem />
      </FeatureFlag>
    </>
  );
}

function PassAlongItem() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  return (
    <FeaturedItem
      icon="ShopPassAlong"
      color={colors.colorNeutral800}
      tint={colors.colorNeutral100}
      title={t('Profile.MenuCardTitle.PassAlong')}
      subtitle={t('Profile.MenuCardSubtitle.PassAlong')}
      accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.PassAlong')}
      testID="passAlongListItem"
      onPress={() => navigation.navigate('PROFILE_PASS_ALONG')}
    />
  );
}

function DigitalSavingsItem() {
  const { t } = useTranslation();
  // Unlike the other row, this one needs isDark as well, because getReadablePrimary picks the
  // icon's colour from the palette and the mode together.
  const { theme, isDark } = useThemedStyles();
  const navigation = useNavigation();
  return (
    <FeaturedItem
      icon="ToolsDigitalSavings"
      color={getReadablePrimary(theme.colors, isDark)}
      tint={theme.colors.colorPrimary100}
      title={t('Profile.MenuCardTitle.DigitalSavings')}
      subtitle={t('Profile.MenuCardSubtitle.DigitalSavings')}
      accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.DigitalSavings')}
      testID="digitalSavingsListItem"
      onPress={() => navigation.navigate('PROFILE_DIGITAL_SAVINGS')}
    />
  );
}

type FeaturedItemProps = {
  icon: IconSource;
  /**
   * Paints the icon itself; tint fills the square behind it, so the two have to contrast.
   */
  color: string;
  tint: string;
  title: string;
  subtitle: string;
  accessibilityHint: string;
  /**
   * The bare name: FeaturedItem passes it through makeTestID, so callers don't do so themselves.
   */
  testID: string;
  onPress: () => void;
};

/**
 * What isn't taken out by name here, now accessibilityHint and onPress, goes on to ListItem
 * through props. The spread comes after the fixed props, so a new field in FeaturedItemProps that
 * shares a name with one of them would win over it.
 */
function FeaturedItem({ icon, color, tint, title, subtitle, testID, ...props }: FeaturedItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The label for screen readers is the title alone, without the subtitle. The icon's size follows
  // the theme's grid: a gridSize of 8 would give 32.
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={makeTestID(testID)}
      {...props}
    >
      <View style={[styles.square, { backgroundColor: tint }]}>
        <Icon source={icon} color={color} size={theme.metrics.gridSize * 4} />
      </View>
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle style={styles.subtitle}>{subtitle}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  square: { alignSelf: 'center', padding: spacing.s, borderRadius: borderRadius.m },
  subtitle: { color: colors.colorNeutral800 },
}));

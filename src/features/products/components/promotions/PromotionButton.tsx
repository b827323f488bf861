import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

type PromotionButtonProps = {
  /** What is still missing, such as "+ 1 St.". */
  title: string;
  matched: boolean;
  highest: boolean;
  onPress: () => void;
  /** What the customer gets for it. */
  accessibilityHint?: string;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Fills up to a tier. Once the tier is reached a check mark stands in its place. */
export function PromotionButton({
  title,
  matched,
  highest,
  containerStyle,
  ...props
}: PromotionButtonProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors } = theme;
  const isReached = matched || highest;
  const checkColor = highest ? colors.colorPromo500 : colors.colorNeutral600;
  const ground = isReached && (highest ? styles.highest : styles.passed);
  return (
    <Button.Primary
      {...props}
      {...(isReached
        ? {
            accessibilityLabel: t('accessibility:Product.Promotions.Reached'),
            iconSource: 'FunctionalCheck',
          }
        : { title })}
      disabled={isReached}
      iconColor={checkColor}
      disabledIconColor={checkColor}
      containerStyle={[styles.container, containerStyle]}
      buttonStyle={[styles.button, ground]}
      disabledStyle={ground}
      titleStyle={styles.title}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  container: { marginVertical: spacing.xs, marginHorizontal: spacing.m },
  button: {
    minWidth: 56,
    minHeight: 32,
    paddingVertical: 0,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.xs,
    backgroundColor: colors.colorPromo500,
  },
  // White enough for the red in the dark scheme too.
  title: { color: colors.colorPromo050 },
  highest: { backgroundColor: colors.colorPromo200 },
  passed: { backgroundColor: colors.colorNeutral100 },
}));

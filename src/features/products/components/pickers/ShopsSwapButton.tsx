import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { FontFaces } from '@/theme/fontFaces';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

type ShopsSwapButtonProps = { onPress: () => void; disabled?: boolean; label?: string };

/** Under the name of a product that another one could replace. */
export function ShopsSwapButton({ onPress, disabled, label }: ShopsSwapButtonProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Button.Secondary
      title={label ?? t('GlobalComponents.Label.Swap')}
      disabled={disabled}
      iconSource="FunctionalSwap"
      iconRight
      iconSize={theme.spacing.m}
      iconStyle={styles.icon}
      containerStyle={styles.container}
      buttonStyle={styles.button}
      titleStyle={styles.title}
      testID={makeTestID('swapShopButton')}
      onPress={onPress}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  // Large letters take a second line.
  container: { flexDirection: 'row', maxWidth: '100%', marginBottom: spacing.s },
  button: {
    flexShrink: 1,
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.xs,
    backgroundColor: colors.colorPrimary050,
  },
  title: {
    flexShrink: 1,
    ...FontStyles.fontStyleHeader6,
    fontFamily: FontFaces.medium,
    color: colors.colorPrimary500,
  },
  icon: { marginLeft: spacing.s },
}));

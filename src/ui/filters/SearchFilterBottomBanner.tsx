/*
 * Draws a bar with one button that has two uses. Normally it shows the caller's label and calls
 * onButtonPressed; while onRetry is given, that handler takes over the press and a translated text
 * replaces the label. The caller switches between the two just by passing onRetry or leaving it
 * out.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';

export type SearchFilterBottomBannerProps = {
  /** Tells how much the chosen filters leave. */
  buttonLabel?: string;
  /**
   * Has no effect while onRetry is given, since a failed count must not block asking again.
   */
  isButtonDisabled?: boolean;
  isButtonLoading?: boolean;
  onButtonPressed?: () => void;
  /** Given while nobody knows what the filters leave: the button then asks again. */
  onRetry?: () => unknown;
};

/** The bar at the foot of a filter screen: its button applies the filters. */
export function SearchFilterBottomBanner({
  buttonLabel,
  isButtonDisabled,
  isButtonLoading,
  onButtonPressed,
  onRetry,
}: SearchFilterBottomBannerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { t } = useTranslation();
  const title = onRetry ? t('errors:GlobalErrorScreen.GenericError.TertiaryButton') : buttonLabel;
  // The safe area's inset replaces the spacing and isn't added to it: an inset of 34 gives 34, an
  // inset of 0 falls back to spacing.s. The testID is built from the shown title, so it changes
  // with the label, the language and the switch to retrying.
  return (
    <View style={[styles.bar, { paddingBottom: bottom || theme.spacing.s }]}>
      <Button.Primary
        title={title}
        disabled={!onRetry && isButtonDisabled}
        loading={isButtonLoading}
        onPress={onRetry ? () => void onRetry() : onButtonPressed}
        testID={makeTestID(`${title ?? ''}addProductButton`)}
        containerStyle={COLUMN}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: {
    ...Shadows.shadowCard,
    paddingTop: spacing.s,
    paddingHorizontal: spacing.s,
    backgroundColor: colors.colorNeutral000,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
  },
}));

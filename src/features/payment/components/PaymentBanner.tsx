/*
 * Wraps the general banner and works out the colour of its subtitle from the style, the theme and
 * `active`. Most props go through untouched; `testId` goes to the view around the banner.
 */
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { Banner, type BannerProps } from '@/ui/banners/Banner';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import type { PaymentBannerStyle } from '../domain/paymentBanner';

type Props = Omit<BannerProps, 'style' | 'subtitleColor' | 'iconComp'> & {
  style?: PaymentBannerStyle;
  testId?: string;
  /** The icon stays grey although the function is active. */
  ignoreActiveForIcon?: boolean;
};

/** A row that says how things stand with the payment function. */
export function PaymentBanner({
  active = false,
  ignoreActiveForIcon = false,
  style = 'default',
  testId,
  ...props
}: Props) {
  const { theme, isDark } = useThemedStyles();
  const { colors } = theme;
  // Only 'default' looks at `active`; a 'blocked' banner keeps the error colour even when active.
  // `ignoreActiveForIcon` plays no part here: with both true, the subtitle gets the primary colour
  // while the banner is told it is inactive.
  const subtitleColor = {
    default: active ? getReadablePrimary(colors, isDark) : colors.colorNeutral500,
    cta: colors.colorNeutral800,
    deactivation: colors.errorForeground,
    blocked: colors.errorForeground,
    processing: colors.warningForeground,
  }[style];
  return (
    <View testID={testId && makeTestID(testId)}>
      <Banner
        {...props}
        active={active && !ignoreActiveForIcon}
        style={style}
        subtitleColor={subtitleColor}
      />
    </View>
  );
}

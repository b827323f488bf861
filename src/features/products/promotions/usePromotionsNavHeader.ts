/*
 * Gives the promotion screens a shared header look and a light status bar, on top of which a
 * screen sets its own title and buttons.
 */
import { useMemo } from 'react';
import type { NavHeaderProps } from '@/navigation/header/NavHeader';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useLightStatusBar } from '@/theme/statusBar';
import { useThemedStyles } from '@/theme/themedStyles';

type Options = Partial<Omit<NavHeaderProps, 'options'>> & { backgroundColor?: string };

/** The red header of promotions. Keep the record the same while nothing in it changes. */
export function usePromotionsNavHeader(options: Options) {
  const { colors, spacing } = useThemedStyles().theme;
  useLightStatusBar({ backgroundColorAndroid: colors.black });
  useNavHeader(
    useMemo(() => {
      // The caller's values are spread last and win. They replace a default as a whole: a style of
      // the caller's own drops the background set here. The colour is taken out first, so it isn't
      // passed on as a header property.
      const { backgroundColor = colors.colorPromo500, ...header } = options;
      return {
        divider: false,
        navHeaderIconSize: spacing.xl,
        titleStyle: { color: colors.white },
        style: { backgroundColor },
        backButtonColor: colors.white,
        ...header,
      };
    }, [colors, options, spacing]),
  );
}

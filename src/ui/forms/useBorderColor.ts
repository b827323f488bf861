import { useCallback } from 'react';
import { useThemedStyles } from '@/theme/themedStyles';

/** The one rule for the border of every field: a mistake shows whether or not the field has the focus. */
export function useBorderColor() {
  const { colors } = useThemedStyles().theme;
  return useCallback(
    (isFocused: boolean, isError = false) =>
      isError
        ? colors.errorForeground
        : isFocused
          ? colors.colorPrimary500
          : colors.colorNeutral300,
    [colors],
  );
}

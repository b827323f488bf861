/*
 * Draws a sheet's title with an optional close button beside it and an optional subtitle below.
 * For screen readers title and subtitle are joined in one element: the heading carries the
 * subtitle as its value, and the visible subtitle is no stop of its own.
 */
import { type AccessibilityValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { Text } from '../text/Text';

/**
 * Passing `accessibilityValue` replaces the default as a whole, so the subtitle is no longer read
 * out unless the new value contains it.
 */
export type BottomSheetHeaderProps = {
  title: string;
  subtitle?: string;
  /** Without it there is no close button. */
  onClose?: () => void;
  closeButtonTestID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityValue?: AccessibilityValue;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The title bar of a sheet. */
export function BottomSheetHeader({
  title,
  subtitle,
  onClose,
  closeButtonTestID,
  accessibilityLabel = title,
  accessibilityHint,
  accessibilityValue = { text: subtitle },
  containerStyle,
}: BottomSheetHeaderProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // With the title 'Sort' and the subtitle 'By price', the heading gets the label 'Sort' and the
  // value 'By price'.
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <Text.Header5
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          accessibilityValue={accessibilityValue}
          style={styles.title}
        >
          {title}
        </Text.Header5>
        {isFunction(onClose) && (
          <CloseButton
            onClose={onClose}
            color={theme.colors.colorNeutral999}
            iconSize={2.5 * theme.metrics.gridSize}
            accessibilityLabel={t('accessibility:Global.CloseModal')}
            testID={closeButtonTestID}
          />
        )}
      </View>
      {subtitle && <Text.Body accessible={false}>{subtitle}</Text.Body>}
    </View>
  );
}

/**
 * The title takes the width that is left, which keeps the close button at the end of the row.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.m },
  title: { flex: 1, marginBottom: spacing.s },
}));

/*
 * Draws the body of a sheet from its props alone: a title, a description below it and whatever
 * buttons the caller hands over. It neither opens nor closes anything, so the buttons must bring
 * their own handlers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';

type InfoBottomSheetProps = {
  title: string;
  description: string;
  /**
   * Left out, the row isn't drawn at all, so its margin takes no room either.
   */
  buttons?: ReactNode;
  /**
   * Left out, it counts as true: a plain question has to pass false to go without the icon in the
   * error colour.
   */
  isWarning?: boolean;
};

/** A warning or a question for a sheet, with the buttons that answer it. */
export function InfoBottomSheet({
  title,
  description,
  buttons,
  isWarning = true,
}: InfoBottomSheetProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.sheet}>
      <View style={styles.centred}>
        {isWarning && (
          <Icon
            source="FunctionalWarningCircle"
            color={theme.colors.colorError600}
            size={theme.spacing.xl}
          />
        )}
        <Text.Header5 style={styles.title}>{title}</Text.Header5>
      </View>
      <Text.Body style={styles.description}>{description}</Text.Body>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { paddingTop: spacing.l },
  centred: { alignItems: 'center' },
  title: { marginTop: spacing.s, textAlign: 'center' },
  description: { margin: spacing.m, textAlign: 'center', color: colors.colorNeutral800 },
  buttons: { margin: spacing.m },
}));

import { View } from 'react-native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import type { useSignOut } from '@/app/store/reset/useSignOut';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { Button } from '@/ui/buttons/Button';

export type Exit = ReturnType<typeof useSignOut>;

type Props = { label: string; exit: Exit };

/** The logo in the middle, and beside it the way out for who doesn't want to answer. */
export function SignOutRow({ label, exit: { signOut, isLeaving } }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { performOnline } = useOfflineToast();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Button.Tertiary
          title={label}
          titleStyle={styles.label}
          loading={isLeaving}
          onPress={() => performOnline({ onSuccess: signOut })}
          testID={makeTestID('logoutButton')}
        />
      </View>
      <A11yLargeTextGate>
        <Icon
          source="ShopYelto"
          size={4 * theme.metrics.gridSize}
          color={theme.colors.colorPrimary500}
        />
        <View style={styles.side} />
      </A11yLargeTextGate>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s },
  side: { flex: 1, alignItems: 'flex-start' },
  label: { ...FontStyles.fontStyleBodyMedium, color: colors.colorNeutral600 },
}));

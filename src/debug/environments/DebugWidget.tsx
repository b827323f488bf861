import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useApiEnv } from '@/app/server/useApi';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { Text } from '@/ui/text/Text';
import { DebugMenu } from './DebugMenu';

/** In a browser the keyboard gets to the badge, and what has the focus must be read out. */
const IS_HIDDEN_FROM_SCREEN_READERS = Platform.OS !== 'web';

/** Tells developers which back end the app talks to, and opens their menu. */
export function DebugWidget() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const apiEnv = useApiEnv();
  const { showBottomSheet, closeBottomSheet, onBottomSheetClosed } = useBottomSheetActions();

  const openEnvironments = () => {
    // By then the keyboard is back at the badge, where it goes on after the next screen.
    onBottomSheetClosed(() => navigation.navigate('ENVIRONMENT_SELECTION'));
    closeBottomSheet();
  };
  const openMenu = () =>
    showBottomSheet({
      component: <DebugMenu onChangeEnvironment={openEnvironments} />,
      props: { draggable: false },
    });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Developer menu, ${apiEnv}`}
      accessibilityElementsHidden={IS_HIDDEN_FROM_SCREEN_READERS}
      importantForAccessibility={IS_HIDDEN_FROM_SCREEN_READERS ? 'no-hide-descendants' : 'auto'}
      testID={makeTestID('debugWidget')}
      onPress={openMenu}
      style={styles.badge}
    >
      <Text.Body style={styles.environment}>{apiEnv}</Text.Body>
      <Icon source="FunctionalSettings" color={theme.colors.colorNeutral800} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
    opacity: 0.75,
  },
  environment: { color: colors.colorNeutral500 },
}));

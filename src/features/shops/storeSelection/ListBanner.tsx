/*
 * Reports on the creation of the brand's list: a spinner while it runs, a confirmation after
 * success, a message that can be pressed to try again after a failure, and otherwise nothing. The
 * state and the retry both come in as props from the hook that creates the list, and the banner
 * keeps no state of its own.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { Brand } from '../brand';
import type { useRequiredList } from './useRequiredList';

/**
 * Takes the hook's whole result, so a change to what the hook returns changes these props too.
 */
type Props = Pick<Brand, 'name'> & ReturnType<typeof useRequiredList>;

/** What has become of the brand's new list. */
export function ListBanner({ name, status, isCreating, createList }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Comes before the status checks, so that a retry shows the spinner even if the status still
  // says failed.
  if (isCreating) return <ActivityIndicator />;
  if (status === 'created') {
    return (
      <View style={[styles.banner, styles.success]}>
        <Text.Subtext style={styles.text}>
          {t(`${name}:Onboarding.PreferredStoreAndList.Result.SuccessMessage.Text`)}
        </Text.Subtext>
        <Icon source="FunctionalCheck" color={theme.colors.colorPrimary500} />
      </View>
    );
  }
  // Any status other than created and failed ends here, so a new one shows nothing until it gets a
  // branch.
  if (status !== 'failed') return null;
  return (
    <PressableArea
      accessibilityRole="button"
      testID={makeTestID('onboardingShopResultErrorButton')}
      onPress={() => {
        // Nothing is awaited here: the outcome arrives through status and isCreating on a later
        // render.
        createList();
        // It goes with the failure.
        leadFocusTo(null);
      }}
      style={[styles.banner, styles.failure]}
    >
      <View style={styles.text}>
        <Text.Subtext medium>
          {t(`${name}:Onboarding.PreferredStoreAndList.Result.ErrorMessage.Text`)}
        </Text.Subtext>
        <Text.Subtext>
          {t(`${name}:Onboarding.PreferredStoreAndList.Result.ErrorMessage.SubText`)}
        </Text.Subtext>
      </View>
      <Icon source="FunctionalReset" color={theme.colors.errorForeground} />
    </PressableArea>
  );
}

/**
 * The success and failure styles set only the background and are laid over banner. The text takes
 * the width that is left, which pushes the icon to the far edge.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: spacing.s,
    marginTop: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
  },
  success: { backgroundColor: colors.colorPrimary050 },
  failure: { backgroundColor: colors.errorBackground },
  text: { flex: 1 },
}));

/*
 * Draws the footer for managing a shared list: a note on the limit, a button that invites and one
 * that ends the sharing. It looks up ownership and the number of members itself by `listId`, while
 * both presses go straight to the callbacks of whoever shows it.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useIsShoppingListOwner } from '../data/shoppingList';
import { useShoppingListMembers } from './useShoppingListMembers';

type ManageSharedListButtonsProps = {
  listId: string;
  onShareListPressed: () => void;
  onStopListSharingPressed: () => void;
};

/**
 * With 23 members the button still invites, with 24 it is disabled. The note above the button is a
 * translation that isn't given this number, so a change here doesn't change the text.
 */
const MOST_MEMBERS = 24;

/** Stands below the participants, however many there are. */
export function ManageSharedListButtons({
  listId,
  onShareListPressed,
  onStopListSharingPressed,
}: ManageSharedListButtonsProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  // Chooses only the wording of the last button, which calls the same callback for everybody.
  // Until ownership is known the text for a member shows.
  const { isOwner } = useIsShoppingListOwner({ listId });
  const { listMembersCount } = useShoppingListMembers({ listId, enabled: true });
  // The inset comes on top of the padding: with a padding of 16 and an inset of 34 the bottom gets
  // 50, and the other sides keep 16.
  return (
    <View style={[styles.footer, { paddingBottom: styles.footer.padding + bottom }]}>
      <Text.Subtext style={styles.limit}>
        {t('ShoppingList.Shared.MaxParticipants.Subtitle')}
      </Text.Subtext>
      <Button.Primary
        title={t('ShoppingList.Shared.PrimaryButton')}
        disabled={listMembersCount >= MOST_MEMBERS}
        testID={makeTestID('addParticipantButton')}
        onPress={onShareListPressed}
        containerStyle={COLUMN}
      />
      <Button.Tertiary
        title={t(`ShoppingList.Shared.${isOwner ? 'Owner' : 'CurrentUser'}.TertiaryButton`)}
        iconSource="FunctionalExit"
        iconColor={theme.colors.errorForeground}
        titleStyle={styles.exit}
        testID={makeTestID('stopSharingButton')}
        onPress={onStopListSharingPressed}
        containerStyle={COLUMN}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  footer: {
    gap: spacing.s,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowStickyFooter,
  },
  limit: { textAlign: 'center', color: colors.colorNeutral600 },
  exit: { color: colors.errorForeground },
}));

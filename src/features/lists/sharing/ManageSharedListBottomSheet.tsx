/*
 * Lists the people who take part in a shared list: the owner first, then a row for each member.
 * While the answer is loading or after it has failed, an indicator or a failure with a retry
 * stands in their place. `ManageSharedListBottomSheet` decides what a row may offer and
 * `Participant` draws what it is given. Nothing is removed here: a press on the bin only passes
 * the member's id to `onRemoveListMemberPressed`.
 */
import { View } from 'react-native';
import { createInitialsFromFullName } from '@/app/text/createInitialsFromFullName';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Pressable } from '@/ui/buttons/Pressable';
import { Icon } from '@/theme/icons/Icon';
import { ListItem } from '@/ui/lists/ListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { useShoppingListMembers } from './useShoppingListMembers';

type ManageSharedListBottomSheetProps = {
  listId: string;
  onRemoveListMemberPressed: (memberId: string) => void;
};

/** The people who share a list. Its owner can take the list from each of the others. */
export function ManageSharedListBottomSheet({
  listId,
  onRemoveListMemberPressed,
}: ManageSharedListBottomSheetProps) {
  const { t } = useTranslation();
  const { owner, members, isOwner, currentUserID, ...answer } = useShoppingListMembers({
    listId,
    enabled: true,
  });
  if (answer.isLoading) return <ActivityIndicator />;
  // An error takes the place of the participants even if `members` came along with it.
  if (answer.isError) return <FailureState isPage={false} onRetry={answer.refetch} />;
  // The owner's row gets no `onRemove`, so nobody can remove the owner. The members' rows get it
  // only when the owner is looking; other members see the same rows without a bin, their own
  // included.
  return (
    <>
      {owner && <Participant name={owner.name} role={t('ShoppingList.Shared.Owner.Subtitle')} />}
      {members?.map(({ id, name }) => (
        <Participant
          key={id}
          name={name}
          role={id === currentUserID ? t('ShoppingList.Shared.CurrentUser.Subtitle') : undefined}
          onRemove={isOwner ? () => onRemoveListMemberPressed(id) : undefined}
        />
      ))}
    </>
  );
}

/**
 * A `name` of null leaves title and initials empty. Without a `role` there is no second line,
 * without `onRemove` no bin.
 */
type ParticipantProps = { name: string | null; role?: string; onRemove?: () => void };

function Participant({ name, role, onRemove }: ParticipantProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  // The row is not one accessible element, as that would keep a screen reader from reaching the
  // bin inside it. The initials are hidden because they only repeat the name, and the bin's label
  // includes the name since otherwise all bins would sound alike.
  return (
    <ListItem bottomDivider accessible={false} containerStyle={styles.row}>
      <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.avatar}>
        <Text.Body medium style={styles.initials}>
          {createInitialsFromFullName(name ?? '')}
        </Text.Body>
      </View>
      <ListItem.Content>
        <ListItem.Title>{name}</ListItem.Title>
        {role && <ListItem.Subtitle>{role}</ListItem.Subtitle>}
      </ListItem.Content>
      {onRemove && (
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={`${t('ShoppingList.Shared.AlertPrimaryButton.RemoveMember')}: ${name}`}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon source="FunctionalTrash" color={theme.colors.errorForeground} />
        </Pressable>
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  row: { alignItems: 'center', paddingVertical: spacing.m },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 5 * metrics.gridSize,
    height: 5 * metrics.gridSize,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary100,
  },
  initials: { color: colors.colorPrimary600 },
  remove: { alignSelf: 'center' },
}));

/*
 * Draws one pressable row for a brand, with its name and a chevron, and leaves the press to the
 * caller's handler. The logo follows the app language and is left out when no store type is given.
 */
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon } from '@/features/stores';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  storeName: string;
  /**
   * Taken from the logo function's own parameter, so a type for which it has no place fails at
   * compile time.
   */
  storeType: Parameters<typeof getStoreLogoIcon>[0] | undefined;
  handleGoToStoreDetail: () => void;
};

/** Leads to what one of the brands sends. */
export function Store({ storeName, storeType, handleGoToStoreDetail }: Props) {
  const { appLanguage } = useAppLanguage();
  const { colorNeutral900 } = useThemedStyles().theme.colors;
  return (
    <ListItem
      bottomDivider
      testID={makeTestID('communicationsListItem')}
      accessibilityLabel={storeName}
      onPress={handleGoToStoreDetail}
    >
      {storeType && (
        <ListItem.Icon
          source={getStoreLogoIcon(storeType, 'freeform', appLanguage)}
          color={colorNeutral900}
        />
      )}
      <ListItem.Content>
        <ListItem.Title>{storeName}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

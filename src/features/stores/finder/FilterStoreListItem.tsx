/*
 * Shows a single row under a header, with the logo and name of the chosen kind of shop. It keeps
 * no choice itself: the parent passes the kind in and decides what a press does.
 */
import type { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { getStoreLogoIcon } from '../domain/storeLogos';
import { getCardTitle } from './getCardTitle';

type Props = {
  /**
   * When undefined, the row has no logo and emptyStoreTypeLabel is its title.
   */
  storeType?: StoreType;
  onPress: () => void;
  /** For all kinds of shops. */
  emptyStoreTypeLabel: string;
  sectionHeader: string;
};

/** The chosen kind of shop; it leads to the others. */
export function FilterStoreListItem({
  storeType,
  onPress,
  emptyStoreTypeLabel,
  sectionHeader,
}: Props) {
  const { t } = useTranslation();
  const { colorNeutral900 } = useThemedStyles().theme.colors;
  // The logo is asked for without a language, which makes no difference as long as each freeform
  // logo is a single icon.
  return (
    <>
      <SectionHeader title={sectionHeader} />
      <ListItem bottomDivider onPress={onPress}>
        {storeType && (
          <ListItem.Icon source={getStoreLogoIcon(storeType, 'freeform')} color={colorNeutral900} />
        )}
        <ListItem.Content>
          <ListItem.Title>
            {storeType ? t(getCardTitle(storeType)) : emptyStoreTypeLabel}
          </ListItem.Title>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    </>
  );
}

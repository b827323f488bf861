import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import {
  UniversalSearchResultsHeader,
  type UniversalSearchResultsHeaderProps,
} from '@/ui/search/UniversalSearchResultsHeader';

type Props = Pick<UniversalSearchResultsHeaderProps, 'buttonProps'> & { count: number };

/** How much is still to buy. */
export function ListCountHeader({ count, buttonProps }: Props) {
  const { t } = useTranslation();
  return (
    <UniversalSearchResultsHeader
      title={t('ShoppingLists.AddList.FieldValue', { count })}
      titleTestID={makeTestID('listItemsCountText')}
      accessibilityLiveRegion="polite"
      buttonProps={buttonProps}
    />
  );
}

import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import {
  UniversalSearchResultsHeader,
  type UniversalSearchResultsHeaderProps,
} from '@/ui/search/UniversalSearchResultsHeader';

type ProductCountHeaderProps = Pick<
  UniversalSearchResultsHeaderProps,
  'accessibilityLiveRegion' | 'buttonProps' | 'onPressInfo'
> & { count: number };

/** "24 Products" above a list, with the sort button if given. */
export function ProductCountHeader({ count, ...props }: ProductCountHeaderProps) {
  const { t } = useTranslation();
  return (
    <UniversalSearchResultsHeader
      {...props}
      title={t('Global.ProductSearch.ProductCount', { count })}
      titleTestID={makeTestID('productCountText')}
    />
  );
}

/*
 * Lists the categories of one level and sends each press one of two ways: a category with children
 * opens the next level, one without goes to the results. Below the first level, a row above the
 * list leads to the results of the whole current category. The component keeps no state; the
 * caller supplies the level and does the navigating.
 */
import type { ReactElement } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import {
  KeyboardAwareFlashList,
  type KeyboardAwareFlashListProps,
} from '@/ui/keyboard/KeyboardAwareFlashList';
import { EmptyState } from '@/ui/states/EmptyState';
import { AssortmentCategoryListItem } from './AssortmentCategoryListItem';

/** Of any brand. */
export type AssortmentCategory = {
  id: string;
  name?: string | null;
  /** Shown on the first level only. */
  icon?: IconSource;
  isRoot?: boolean | null;
  /**
   * Just their number matters here, hence unknown: null, undefined and an empty list all make the
   * category a leaf.
   */
  children?: readonly unknown[] | null;
};

type Named = { id: string; name: string };

/**
 * The remaining list props are spread last, so a caller who passes renderItem or keyExtractor
 * replaces the one set here.
 */
type AssortmentListProps = Partial<
  Omit<KeyboardAwareFlashListProps<AssortmentCategory>, 'data' | 'ListHeaderComponent'>
> & {
  data?: readonly AssortmentCategory[];
  /** Whose parts are listed; none on the first level. */
  currentSubCategory?: Pick<AssortmentCategory, 'id' | 'name'> | null;
  ListHeaderComponent?: ReactElement;
  /** An intermediate category has parts of its own: all of their products are wanted. */
  navigateToResults: (category: Named & { isIntermediateCategory?: boolean }) => void;
  navigateToSubCategory: (id: string, name: string) => void;
};

/** One level of an assortment. */
export function AssortmentList({
  data = [],
  currentSubCategory,
  ListHeaderComponent,
  navigateToResults,
  navigateToSubCategory,
  ...listProps
}: AssortmentListProps) {
  const { t } = useTranslation();
  // Returns before the list is built, so the caller's header and the row for the whole category
  // are missing too.
  if (data.length === 0) {
    return (
      <EmptyState icon="FunctionalRefresh" title={t('dkm:Stores.Assortment.EmptyState.BodyCopy')} />
    );
  }
  return (
    <KeyboardAwareFlashList
      data={data}
      keyExtractor={getId}
      renderItem={({ item }) => {
        // Decides both the hint and the way of the press, which keeps them in step: three children
        // lead to navigateToSubCategory, none to navigateToResults without the flag for an
        // intermediate category.
        const hasSubCategories = Boolean(item.children?.length);
        const name = item.name ?? '';
        return (
          <AssortmentCategoryListItem
            name={name}
            icon={item.isRoot ? item.icon : undefined}
            hasSubCategories={hasSubCategories}
            onPress={() =>
              hasSubCategories
                ? navigateToSubCategory(item.id, name)
                : navigateToResults({ id: item.id, name })
            }
          />
        );
      }}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {currentSubCategory && (
            <AssortmentCategoryListItem
              name={t('Shops.Assortment.CategoryListItem.ShowAll')}
              onPress={() =>
                navigateToResults({
                  id: currentSubCategory.id,
                  name: currentSubCategory.name ?? '',
                  isIntermediateCategory: true,
                })
              }
            />
          )}
        </>
      }
      {...listProps}
    />
  );
}

const getId = ({ id }: AssortmentCategory) => id;

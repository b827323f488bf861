import type { ScreenParameters } from '../routeParameters';

type Names<Parameters> = Parameters extends object
  ? {
      [Name in keyof Parameters]-?: [Extract<NonNullable<Parameters[Name]>, object>] extends [never]
        ? never
        : Name;
    }[keyof Parameters]
  : never;

/** All that any screen takes as a record, a list or a function. */
type RecordName = {
  [Screen in keyof ScreenParameters]: Names<ScreenParameters[Screen]>;
}[keyof ScreenParameters];

/** Their paths read them from the text of the link. */
type ReadFromLink = 'productIds' | 'recipeIds' | 'type';

/**
 * What screens hand to each other, and no link may: a text in place of a record would break the screen. The type checker
 * names the ones that are missing here.
 */
const RECORDS: { readonly [Name in Exclude<RecordName, ReadFromLink>]: true } = {
  activeFilters: true,
  checkoutFormValues: true,
  chosen: true,
  consentedData: true,
  failedProducts: true,
  filter: true,
  folderBanner: true,
  ingredients: true,
  initialActiveFilters: true,
  item: true,
  list: true,
  listItem: true,
  nonFoodOrders: true,
  onStepUpSuccess: true,
  onSuccess: true,
  order: true,
  orderDeliveryAddress: true,
  orderHandoverPoint: true,
  orderItemIds: true,
  orderItems: true,
  orderItemsToDelete: true,
  orderMethod: true,
  partner: true,
  phoneNumber: true,
  place: true,
  product: true,
  productInBasket: true,
  productInDkmList: true,
  profileData: true,
  recipeSummary: true,
  searchFilter: true,
  selectedDate: true,
  selectedFacet: true,
  selectedFilter: true,
  sellingPartnerFilter: true,
  storyIds: true,
  swappedProduct: true,
  technicalContext: true,
};

/** A stranger would speak in the app's voice. */
const MESSAGES = ['toastMessage', 'isErrorToast'];

export const HANDED_OVER: readonly string[] = [...Object.keys(RECORDS), ...MESSAGES];

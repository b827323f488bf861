/** Moments at which the feedback service may ask the customer something. */
export const UsabillaCampaignEventType = {
  BarcodeScanned: 'BarcodeScanned',
  DKMListDetails: 'DKMListDetails',
  DKMListProductAdded: 'DKMListProductAdded',
  DKMListProductRemoved: 'DKMListProductRemoved',
  DKMListSortedByStoreRoute: 'DKMListSortedByStoreRoute',
  DKMProductDetails: 'DKMProductDetails',
  EndOfReservation: 'endOfReservation',
  FuelingCompleted: 'FuelingCompleted',
  FuelingPumpSelectionLeave: 'FuelingPumpSelectionLeave',
  MFALogin: 'MFALogin',
  MFASetup: 'MFASetup',
  RiloListDetails: 'RiloListDetails',
  RiloListSortedByStoreRoute: 'RiloListSortedByStoreRoute',
  RiloProductDetails: 'RiloProductDetails',
  RecipeCookingModeOn: 'RecipeCookingModeOn',
  SeamlessPayTransactionCancelledByUser: 'SeamlessPayTransactionCancelledByUser',
  SeamlessPayTransactionSuccessful: 'SeamlessPayTransactionSuccessful',
  StoreDetails: 'StoreDetails',
} as const;

/**
 * The union of the object's values, not of its keys; the two differ for EndOfReservation, whose
 * value is 'endOfReservation'. Type and object share one name, so a single import serves for both.
 * It rests on the "as const" above, without which the values would widen to string.
 */
export type UsabillaCampaignEventType =
  (typeof UsabillaCampaignEventType)[keyof typeof UsabillaCampaignEventType];

/*
 * Turns the category of an inbox message into an icon and a translation key. A category is either
 * one of the app's own subjects or the id of a brand, whose icon is the logo of the matching
 * store. The two lookups treat a strange value differently: the icon stays undefined, while the
 * text falls back to the Default key.
 */
import type { InboxMessageFragment } from '@/api/schema';
import { CommerceId, InboxMessageCategory, StoreType } from '@/api/schema/enums';
import { getStoreLogoIcon } from '@/features/stores';
import type { IconSource } from '@/theme/icons/iconSource';

/**
 * Taken from the query's own type, so a change in the schema shows up here.
 */
type Topic = InboxMessageFragment['categoryName'];

const logo = (shop: StoreType) => getStoreLogoIcon(shop, 'freeform');

/** Messages can also be about a brand. */
const ICONS: Readonly<Record<string, IconSource>> = {
  [InboxMessageCategory.ShoppingLists]: 'MainNavListsActive',
  [InboxMessageCategory.Receipts]: 'ToolsReceipt',
  [InboxMessageCategory.Warranties]: 'ToolsWarranties',
  [InboxMessageCategory.PurchaseStatistics]: 'ToolsStats',
  [InboxMessageCategory.GiftCards]: 'ToolsGiftcards',
  [InboxMessageCategory.Default]: 'ShopYelto',
  [CommerceId.Dkm]: logo(StoreType.Harvel),
  [CommerceId.Pekto]: logo(StoreType.Pikwell),
  [CommerceId.Petrava]: logo(StoreType.Petrava24),
  [CommerceId.Terv]: logo(StoreType.Terravi),
  [CommerceId.Crdl]: logo(StoreType.Cradlo),
  [CommerceId.Wndx]: logo(StoreType.Wondrix),
  [CommerceId.Rilo]: logo(StoreType.Rilo),
  [CommerceId.Nordo]: logo(StoreType.Nordo),
};

/**
 * A missing topic and one without an entry both give undefined, so callers must cope with a row
 * that has no icon.
 */
export const getTopicIcon = (topic: Topic): IconSource | undefined =>
  topic ? ICONS[topic] : undefined;

/** The text that names the topic. Newer servers may know more of them than this app. */
export const getTopicKey = (topic: Topic) =>
  `Profile.NotificationInbox.Notification.Categories.${topic && topic in InboxMessageCategory ? topic : 'Default'}` as const;

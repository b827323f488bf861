/*
 * Chooses the icon and the theme that go with the type of a push message.
 */
import { UserInboxItemExtraType } from '@/api/schema/enums';
import type { IconSource } from '@/theme/icons/iconSource';

const { Dkm, Pekto, Receipt, Giftcard, Yelto } = UserInboxItemExtraType;

const ICONS: Readonly<Record<UserInboxItemExtraType, IconSource>> = {
  [Dkm]: 'ShopHarvel',
  [Pekto]: 'ShopPikwell',
  [Receipt]: 'ToolsReceipt',
  [Giftcard]: 'ToolsGiftcards',
  [Yelto]: 'ShopYelto',
};

type Topic = UserInboxItemExtraType | null | undefined;

/**
 * Null, undefined and a type without an entry all end at the same fallback, so a push row always
 * has an icon.
 */
export const getPushIcon = (topic: Topic): IconSource => (topic && ICONS[topic]) || 'ShopHarvel';

/** In whose colours the message leads on. */
export const getPushTheme = (topic: Topic) => (topic === Dkm || topic === Pekto ? topic : 'yelto');

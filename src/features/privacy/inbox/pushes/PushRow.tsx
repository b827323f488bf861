/*
 * Draws one push message as a row that can be opened by pressing and removed by swiping or through
 * a screen reader action. It is memoised, so it renders again only when its item, its onPress or
 * its own state changes; the parent has to keep onPress stable for that to help.
 */
import { memo, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { leadFocusToNextRow } from '@/ui/accessibility/leadFocusTo';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { InboxRow } from '../InboxRow';
import { getPushIcon } from './pushTopics';
import { removePush } from './removePush';
import type { UserInboxItem } from './userInbox';

type Props = { item: UserInboxItem; onPress: (item: UserInboxItem) => unknown };

/** A push message. To the left it goes. */
export const PushRow = memo(function PushRow({ item, onPress }: Props) {
  const { t } = useTranslation();
  const [isOpening, setIsOpening] = useState(false);
  // An empty title falls through to the message text as well, not just a missing one.
  const title = item.title || item.message || '';
  const remove = () => void removePush({ itemId: item.id, title });
  const open = async () => {
    setIsOpening(true);
    // When onPress returns a promise, the row shows that it is opening until that settles; when it
    // merely navigates, the state is reset at once.
    await onPress(item);
    setIsOpening(false);
  };
  return (
    <SwipeListItem item={item} onSwipeRight={remove}>
      <InboxRow
        icon={getPushIcon(item.extra?.type)}
        title={title}
        titleLines={1}
        subtitle={item.subtitle}
        date={item.time}
        isRead={item.opened ?? false}
        accessibilityActions={[{ name: 'delete', label: t('accessibility:navButtons.delete') }]}
        onAccessibilityAction={() => {
          // Focus is led on before the removal, because the row leaves the list immediately and
          // would take the focus with it.
          leadFocusToNextRow();
          remove();
        }}
        isOpening={isOpening}
        onPress={() => void open()}
      />
    </SwipeListItem>
  );
});

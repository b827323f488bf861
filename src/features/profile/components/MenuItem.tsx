import type { ReactNode } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Tag } from './Tag';

export type MenuItemProps = {
  title: string;
  /** What a screen reader adds to the title. */
  accessibilityHint?: string;
  icon?: IconSource;
  /** Below the title. */
  subtitle?: ReactNode;
  /** Points to what the customer hasn't seen yet. */
  isNew?: boolean;
  /** Leads out of the app. */
  isLink?: boolean;
  testID: string;
  onPress: () => void;
};

/** A row of the menus around the profile. */
export function MenuItem({
  title,
  accessibilityHint,
  icon,
  subtitle,
  isNew = false,
  isLink = false,
  testID,
  onPress,
}: MenuItemProps) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const badge = t('BottomNavTab.Badge.New');
  return (
    <ListItem
      bottomDivider
      accessibilityRole={isLink ? 'link' : 'button'}
      accessibilityLabel={isNew ? `${title}, ${badge}` : title}
      accessibilityHint={accessibilityHint}
      testID={makeTestID(testID)}
      onPress={onPress}
    >
      {icon && <ListItem.Icon source={icon} color={colors.colorNeutral800} />}
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle}
      </ListItem.Content>
      {isNew && <Tag text={badge} />}
      <ListItem.Chevron source={isLink ? 'FunctionalExternalLink' : 'FunctionalChevronRight'} />
    </ListItem>
  );
}

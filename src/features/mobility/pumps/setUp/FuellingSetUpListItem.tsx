/*
 * Draws one requirement as a pressable row with its state. The props are boiled down to a single
 * state and a single second line, which then settle the icons, the link and what a screen reader
 * says. The row keeps nothing itself: the caller decides what is active, pending or wrong.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  subtitle?: string;
  /** Nothing while that isn't known. */
  isActive: boolean | undefined;
  isPending?: boolean;
  /** The customer can't go on without it. */
  isError?: boolean;
  /** What is in the way. */
  errorMessage?: string;
  onPress: () => void;
};

/** Something that fuelling needs, and whether it is there. */
export function FuellingSetUpListItem({
  title,
  subtitle,
  isActive,
  isPending = false,
  isError = false,
  errorMessage,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  const { isLargeTextUser } = useAccessibilityTextSize();
  const { colors } = theme;
  const primary = getReadablePrimary(colors, isDark);
  const setting = isActive ? 'Valid' : 'NotSet';
  // Pending wins over isActive, so a row that is pending and not active shows no link to set it
  // up. An undefined isActive gives no state, which keeps both the tick and the link away until
  // the answer is known.
  const state = isPending ? 'Pending' : isActive === undefined ? undefined : setting;
  // The message counts only together with isError, so a caller may pass it all the time. With
  // isError but no message, the warning icon still appears.
  const obstacle = isError ? errorMessage : undefined;
  // The first match wins: obstacle, then subtitle, then the pending text. A pending row with a
  // subtitle thus keeps the subtitle, and with none of the three the value is false and no line is
  // drawn.
  const secondLine = obstacle
    ? { text: obstacle, color: colors.errorForeground }
    : subtitle
      ? { text: subtitle, color: colors.colorNeutral500 }
      : isPending && {
          text: t('Profile.Fuelling.SetUp.PendingMessage'),
          color: colors.warningForeground,
        };
  // Built once and placed in one of two spots: under the texts for users of large text, where it
  // takes no width from the title, and at the end of the row for others.
  const setUp = state === 'NotSet' && (
    <Text.Body medium style={{ color: primary }}>
      {t('Profile.Fuelling.SetUp.TextLink.Set')}
    </Text.Body>
  );
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={subtitle}
      accessibilityValue={{
        text: obstacle ?? (state && t(`accessibility:Profile.Fuelling.SetUp.TextLink.${state}`)),
      }}
      onPress={onPress}
    >
      {isError && (
        <ListItem.Icon source="FunctionalWarningCircleFilled" color={colors.errorForeground} />
      )}
      <ListItem.Content>
        <Text.Body>{title}</Text.Body>
        {secondLine && <Text.Body style={{ color: secondLine.color }}>{secondLine.text}</Text.Body>}
        {isLargeTextUser && setUp}
      </ListItem.Content>
      {isPending && <ListItem.Chevron />}
      {state === 'Valid' && <ListItem.Icon source="FunctionalCheck" color={primary} />}
      {!isLargeTextUser && setUp}
    </ListItem>
  );
}

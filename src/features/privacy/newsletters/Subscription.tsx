/*
 * Draws one subscription as a row with two controls of their own: a link for more information and
 * a switch. It keeps no state: the switch shows `isSubscribed`, and a press goes to the parent,
 * which has to pass the new value back.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  isSubscribed: boolean;
  shortDescription: string;
  /**
   * Not to be seen in the row: it is given only as the accessibility hint of the switch.
   */
  longDescription: string;
  /**
   * Declared without the switch's new value, so the handler derives it from the current one.
   */
  onToggleSubscription: () => void;
  onShowMoreInfo: () => void;
};

/** One newsletter or leaflet with its switch. */
export function Subscription({
  isSubscribed,
  shortDescription,
  longDescription,
  onToggleSubscription,
  onShowMoreInfo,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The row isn't accessible as a whole, or a screen reader would take it for one element and not
  // reach the link and the switch apart.
  return (
    <ListItem bottomDivider accessible={false} testID={makeTestID('communicationsListItem')}>
      <ListItem.Content>
        <ListItem.Title style={isSubscribed ? styles.subscribed : styles.unsubscribed}>
          {shortDescription}
        </ListItem.Title>
        <ListItem.Subtitle
          accessibilityRole="button"
          accessibilityLabel={`${t('Profile.Newsletter.Subscriptions.BodyText.MoreInfo')}, ${shortDescription}`}
          onPress={onShowMoreInfo}
          style={styles.link}
        >
          {t('Profile.Newsletter.Subscriptions.BodyText.MoreInfo')}
        </ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Switch
        value={isSubscribed}
        accessibilityLabel={shortDescription}
        accessibilityHint={longDescription}
        onValueChange={onToggleSubscription}
      />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  subscribed: FontStyles.fontStyleBodyMedium,
  unsubscribed: FontStyles.fontStyleBody,
  link: { alignSelf: 'flex-start', textDecorationLine: 'underline' },
}));

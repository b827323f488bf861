import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { EditLink } from './EditLink';

type CommentListItemProps = {
  comment: string;
  /** With it the row offers to change the words. */
  onPressEditComment?: () => void;
};

/** What the delivery person should know. */
export function CommentListItem({ comment, onPressEditComment }: CommentListItemProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem accessible={!onPressEditComment}>
      <ListItem.Icon
        source="FunctionalCommunications"
        color={theme.colors.colorNeutral800}
        style={styles.icon}
      />
      <ListItem.Content>
        <ListItem.Title>
          {t('pekto:Checkout.Confirmation.HomeDelivery.Comment.Title')}
        </ListItem.Title>
        <ListItem.Subtitle>{comment}</ListItem.Subtitle>
      </ListItem.Content>
      {onPressEditComment && <EditLink onPress={onPressEditComment} />}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({ icon: { alignSelf: 'flex-start' } }));

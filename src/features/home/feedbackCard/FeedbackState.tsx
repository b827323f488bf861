/*
 * Draws the two messages that can follow the question, and offers them as one object so that the
 * caller picks by name. They share their styles and the cross, and leave it to the caller to take
 * them away through onClose. The unhappy one also has a button that reports the press and then
 * opens a mail.
 */
import { memo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { trackUnhappyFeedbackStateSendMailPress } from './feedbackEvents';
import { useFeedbackMail } from './useFeedbackMail';

type Props = { onClose: () => void };

const Happy = memo(function Happy({ onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // An accessible row would be read as one element, and a screen reader could no longer reach the
  // cross inside it.
  return (
    <ListItem accessible={false} containerStyle={styles.card}>
      <ListItem.Content>
        <ListItem.Title>{t('Components.FeedbackCard.States.Happy.Title')}</ListItem.Title>
      </ListItem.Content>
      <Close onClose={onClose} />
    </ListItem>
  );
});

const Unhappy = memo(function Unhappy({ onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const openMail = useFeedbackMail();
  // Serves as the button's text and as the detail sent to analytics, so what is reported differs
  // with the language of the app.
  const action = t('Components.FeedbackCard.States.Unhappy.Action');
  // The press is reported first, so it counts even if the customer never sends the mail.
  const write = () => {
    trackUnhappyFeedbackStateSendMailPress(action);
    void openMail();
  };
  return (
    <ListItem accessible={false} containerStyle={styles.card}>
      <ListItem.Content>
        <ListItem.Title>{t('Components.FeedbackCard.States.Unhappy.Title')}</ListItem.Title>
        <ListItem.Subtitle>
          {t('Components.FeedbackCard.States.Unhappy.Subtitle')}
        </ListItem.Subtitle>
        <Pressable accessibilityRole="button" onPress={write} style={styles.action}>
          <Text.Subtext medium style={styles.actionText}>
            {action}
          </Text.Subtext>
        </Pressable>
      </ListItem.Content>
      <Close onClose={onClose} />
    </ListItem>
  );
});

/**
 * A cross has no words of its own, so the translated label is what a screen reader says. Without a
 * stylesheet of its own, it asks useThemedStyles for the theme alone.
 */
function Close({ onClose }: Props) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  return (
    <CloseButton
      accessibilityRole="imagebutton"
      accessibilityLabel={t('accessibility:Global.Close')}
      color={colors.featureCardTitleTextColor}
      onClose={onClose}
    />
  );
}

/** What the card says once the customer has answered. */
export const FeedbackState = { Happy, Unhappy };

/**
 * The border styles are spread last, so they win over the background if both set the same key.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: { backgroundColor: theme.colors.featureCardBackground, ...cardBorderStyles(theme) },
  action: { alignSelf: 'flex-start', marginTop: theme.spacing.s },
  actionText: { textDecorationLine: 'underline', color: theme.colors.featureCardTitleTextColor },
}));

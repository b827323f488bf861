/*
 * Draws the question with a cross and a button for each reaction, and hands every press to the
 * caller, so it holds no state and knows nothing of what follows. One list sets the order of the
 * buttons and one table their looks. For customers with large text the layout turns around: the
 * buttons stand below each other, and in each the icon sits beside its word instead of above it.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import type { ThemeColors } from '@/theme/theme';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { Reaction } from './feedbackEvents';

type Props = { onClose: () => void; onReact: (reaction: Reaction) => void };

/** The question itself. */
export function RatingCard({ onClose, onReact }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // The column style comes after the row style in the array below and so overrides its direction;
  // a false entry is ignored.
  const isColumn = useAccessibilityTextSize().isLargeTextUser;
  return (
    <View style={styles.card} testID={makeTestID('feedbackCard')}>
      <View style={styles.header}>
        <Text.Body medium style={styles.title}>
          {t('Components.FeedbackCard.Title')}
        </Text.Body>
        <CloseButton
          accessibilityRole="imagebutton"
          accessibilityLabel={t('accessibility:Global.Close')}
          color={theme.colors.featureCardTitleTextColor}
          onClose={onClose}
        />
      </View>
      <View style={[styles.reactions, isColumn && styles.column]}>
        {REACTIONS.map((reaction) => (
          <ReactionButton key={reaction} reaction={reaction} onPress={() => onReact(reaction)} />
        ))}
      </View>
    </View>
  );
}

/**
 * The order on the screen. It may stand below the component, because it is read at render, when
 * the module has long been loaded.
 */
const REACTIONS: readonly Reaction[] = ['happy', 'neutral', 'sad'];

/**
 * Keys rather than texts and colours: the table is made once, at load, while language and theme
 * are known only at render.
 */
type Look = {
  title: TextKey;
  icon: IconSource;
  color: keyof ThemeColors;
  background: keyof ThemeColors;
};

/**
 * The Record makes the compiler ask for a look for every reaction. The list above has no such
 * check, so a new reaction must be added there by hand or it gets no button.
 */
const LOOKS: Record<Reaction, Look> = {
  happy: {
    title: 'Components.FeedbackCard.Reactions.Happy',
    icon: 'EmojiGood',
    // Lighter, its word would be too faint.
    color: 'colorSuccess700',
    background: 'colorSuccess200',
  },
  neutral: {
    title: 'Components.FeedbackCard.Reactions.Neutral',
    icon: 'EmojiMedium',
    color: 'colorNeutral600',
    background: 'colorNeutral100',
  },
  sad: {
    title: 'Components.FeedbackCard.Reactions.Sad',
    icon: 'EmojiBad',
    color: 'colorError600',
    background: 'colorError100',
  },
};

function ReactionButton({ reaction, onPress }: { reaction: Reaction; onPress: () => void }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // The opposite direction to the card's on the same condition: a stacked button has the width for
  // icon and word side by side.
  const isRow = useAccessibilityTextSize().isLargeTextUser;
  // For 'sad' this gives EmojiBad and colorError600 on colorError100, both turned into real
  // colours through the theme below.
  const { title, icon, color, background } = LOOKS[reaction];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(title)}
      testID={makeTestID(`feedback-reaction-${reaction}`)}
      onPress={onPress}
      style={[styles.reaction, isRow && styles.row, { backgroundColor: theme.colors[background] }]}
    >
      <Icon source={icon} color={theme.colors[color]} />
      <Text.Subtext
        medium
        numberOfLines={accessibleNumberOfLines(1)}
        style={{ color: theme.colors[color] }}
      >
        {t(title)}
      </Text.Subtext>
    </Pressable>
  );
}

/**
 * Growing from a basis of 0 gives the buttons equal widths, however long their words are. Once
 * they are stacked the basis is a height, so row sets it back to auto to let each button start
 * from the height of its content.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    gap: theme.spacing.m,
    padding: theme.spacing.m,
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.spacing.s },
  title: { flex: 1, color: theme.colors.featureCardTitleTextColor },
  reactions: { flexDirection: 'row', justifyContent: 'space-evenly', gap: theme.spacing.s },
  column: { flexDirection: 'column' },
  reaction: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    gap: theme.spacing.xs,
    padding: theme.spacing.s,
    borderRadius: theme.borderRadius.m,
  },
  row: { flexDirection: 'row', flexBasis: 'auto', gap: theme.spacing.s },
}));

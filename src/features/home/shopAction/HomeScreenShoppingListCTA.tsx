/*
 * Draws a card with an icon and two texts above a single button. Words, icon and press handler
 * come from the caller, so the card itself doesn't know where the button leads.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { A11yLargeTextGate, useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  description: string;
  icon: IconSource;
  buttonTitle: string;
  onPress: () => void;
};

/** Invites customers who have no list yet to make one. */
export function HomeScreenShoppingListCTA({
  title,
  description,
  icon,
  buttonTitle,
  onPress,
}: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The line limits pass through this helper instead of being fixed: the title asks for 1 line and
  // the description for 2.
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // Makes the upper part one stop for screen readers, with the title as its label and the
  // description as its hint, so the two texts aren't visited one by one. The button has to stay
  // outside this view, as it could not be reached by itself within the group.
  const words = accessibilityProps({
    accessible: true,
    accessibilityRole: 'text',
    accessibilityLabel: title,
    accessibilityHint: description,
  });
  return (
    <View style={styles.card} testID={makeTestID('shoppingListCTA')}>
      <View {...words} style={styles.top}>
        <A11yLargeTextGate>
          <Icon source={icon} color={theme.colors.colorPrimary500} />
        </A11yLargeTextGate>
        <View style={styles.texts}>
          <Text.Body medium numberOfLines={accessibleNumberOfLines(1)}>
            {title}
          </Text.Body>
          <Text.Subtext numberOfLines={accessibleNumberOfLines(2)} style={styles.description}>
            {description}
          </Text.Subtext>
        </View>
      </View>
      <Button.Secondary
        title={buttonTitle}
        onPress={onPress}
        testID={makeTestID('shoppingListCTAButton')}
      />
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, so long words wrap inside the card. The border
 * styles are spread last and win wherever they set the same key.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    padding: 16,
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
  top: { flexDirection: 'row', paddingBottom: theme.spacing.m },
  texts: { flex: 1, marginHorizontal: theme.spacing.m },
  description: { marginTop: theme.spacing.xs },
}));

/*
 * Shows an account as a centred card with an icon, the name and a place for the IBAN. The state of
 * the `iban` answer decides what stands there: the value once it is known, a blank line while it
 * is unknown, or a way to retry after a failure. `active` changes colours only.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Answer } from '@/app/cache/answer';
import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { ReloadIban } from './ReloadIban';

type Props = {
  /** As the server masks it. Its place is held until it comes. */
  iban: Answer<string>;
  /**
   * Shown whatever the state of `iban`, so the card has a name even when loading failed.
   */
  accountName: string;
  /** The customer can pay from it. */
  active?: boolean;
  /**
   * Comes after the card's own style and wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** The account from which Yelto collects. */
export function LinkedAccountCard({ iban, accountName, active = false, style }: Props) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colors, spacing } = theme;
  return (
    <View style={[styles.card, style]}>
      <Icon
        source="ToolsPayment"
        color={active ? colors.colorPrimary500 : colors.colorNeutral500}
        backgroundColor={
          active ? shadeInDark(colors.colorPrimary050, isDark) : colors.colorNeutral100
        }
        padding={spacing.m}
        size={spacing.xl}
        rounded
      />
      <View style={styles.texts}>
        <Text.Body medium style={styles.text}>
          {accountName}
        </Text.Body>
        {iban.is === 'failed' && <ReloadIban onPress={iban.retry} />}
        {(iban.is === 'some' || iban.is === 'unknown') && (
          <Text.Subtext style={[styles.text, !active && styles.inactive]}>
            {iban.is === 'some' ? iban.value : NO_BREAK_SPACE}
          </Text.Subtext>
        )}
      </View>
    </View>
  );
}

/**
 * Keeps the line as high as one with an IBAN, so the card doesn't jump when the value comes. It
 * may stand below the component, since it is read only at render, after the module has been
 * loaded.
 */
const NO_BREAK_SPACE = '\u00A0';

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  card: {
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.l,
    backgroundColor: colors.colorNeutral000,
  },
  texts: { alignItems: 'center', gap: spacing.xxs },
  text: { textAlign: 'center' },
  inactive: { color: colors.colorNeutral600 },
}));

/*
 * Shows a box with the deadline for changing an order and a button below it. The caller supplies
 * the deadline, the state of the button and what a press does; the component picks the wording for
 * home delivery or collection and the colours for the theme. Nothing here compares the deadline
 * with the present time, so a caller has to set disabled itself once it has passed.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { type Deadline, formatDeadline } from './formatDeadline';

type PektoOrderAmendableMessageProps = {
  amendableUntil: Deadline;
  /**
   * Chooses the words above the deadline and, unless buttonTitle is given, those on the button.
   */
  isHomeDelivery: boolean;
  onPressAction: () => void;
  /** Otherwise it invites to change the order. */
  buttonTitle?: string;
  /**
   * Greys the whole box as well as disabling the button.
   */
  disabled?: boolean;
  /**
   * Affects the button alone; the deadline stays readable meanwhile.
   */
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Until when an order can still change, and the way to do so. */
export function PektoOrderAmendableMessage({
  amendableUntil,
  isHomeDelivery,
  onPressAction,
  buttonTitle,
  disabled = false,
  isLoading = false,
  containerStyle,
}: PektoOrderAmendableMessageProps) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorNeutral100, colorNeutral800, colorPrimary100 } = theme.colors;
  // Kept out of the themed styles because it depends on a prop. It is applied after the box style
  // but before containerStyle, so a caller can still override it.
  const backgroundColor = disabled ? colorNeutral100 : shadeInDark(colorPrimary100, isDark);
  return (
    <View style={[styles.box, { backgroundColor }, containerStyle]}>
      <View style={styles.row}>
        <Icon source="FunctionalClock" color={colorNeutral800} />
        <View style={styles.words}>
          <Text.Body>
            {t(
              isHomeDelivery
                ? 'pekto:Order.AmendableMessage.HomeDelivery.Title'
                : 'pekto:Order.AmendableMessage.Title',
            )}
          </Text.Body>
          <Text.Body medium>{formatDeadline(amendableUntil)}</Text.Body>
        </View>
      </View>
      <Button.Secondary
        disabled={disabled}
        loading={isLoading}
        onPress={onPressAction}
        testID={makeTestID('AmendReservationButton')}
        buttonStyle={styles.button}
        titleStyle={styles.buttonTitle}
        title={
          buttonTitle ??
          t(
            isHomeDelivery
              ? 'pekto:Order.AmendableMessage.Button.HomeDelivery.Edit'
              : 'pekto:Order.AmendableMessage.Button.Edit',
          )
        }
      />
    </View>
  );
}

/**
 * The button has its own neutral background and needs a title that can be read on it: in the dark
 * theme getPrimaryWords picks the colour, in the light one it is colorPrimary600. The words take
 * the rest of the row, so long texts wrap beside the clock.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }, isDark) => ({
  box: { gap: spacing.m, padding: spacing.m, borderRadius: borderRadius.l },
  row: { flexDirection: 'row', gap: spacing.s },
  words: { flex: 1 },
  buttonTitle: { color: isDark ? getPrimaryWords(colors, isDark) : colors.colorPrimary600 },
  button: {
    borderWidth: 1,
    borderColor: colors.colorPrimary500,
    backgroundColor: colors.colorNeutral000,
  },
}));

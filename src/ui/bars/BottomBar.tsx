import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isFunction } from '@/app/helpers/functions';
import { COLUMN } from '@/theme/column';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Button } from '../buttons/Button';
import { Pressable } from '../buttons/Pressable';
import { BottomBarSkeletonLoader } from '../loaders/BottomBarSkeletonLoader';
import { Text } from '../text/Text';

type SummaryProps = {
  /** Usually the total. Without it the button stands alone. */
  headerCopy?: string;
  subtitle?: string;
  /** Takes the place of the summary's texts, so it has to tell a screen reader what it stands for. */
  headerLoader?: ReactNode;
  onHeaderPress?: () => void;
  /** Anything adds a question mark to the summary. */
  pressableIcon?: unknown;
};

export type BottomBarProps = SummaryProps & {
  buttonTitle?: string;
  buttonIcon?: IconSource;
  onButtonPress?: () => void;
  isButtonDisabled?: boolean;
  /** Of the button. */
  testID?: string;
  isLoading?: boolean;
  /** For a bar that stands at the very bottom of the screen. */
  needsBottomSpacing?: boolean;
  onLayout?: ViewProps['onLayout'];
};

/** The bar at the foot of a screen: what it comes to, and the main thing to do. */
export function BottomBar({
  buttonTitle,
  buttonIcon,
  onButtonPress,
  isButtonDisabled,
  testID,
  isLoading = false,
  needsBottomSpacing = false,
  onLayout,
  ...summary
}: BottomBarProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={onLayout}
      style={[styles.holder, { paddingBottom: needsBottomSpacing ? bottom : 0 }]}
    >
      <View
        {...accessibilityProps({ accessibilityState: { busy: isLoading } })}
        style={[styles.bar, !summary.headerCopy && styles.withoutCopy]}
      >
        {isLoading && <BottomBarSkeletonLoader />}
        {!isLoading && (summary.headerCopy || summary.headerLoader) && <Summary {...summary} />}
        <Button.Primary
          title={buttonTitle}
          iconSource={buttonIcon}
          onPress={onButtonPress}
          disabled={isButtonDisabled}
          testID={testID}
          titleStyle={FontStyles.fontStyleBodyMedium}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
}

function Summary({
  headerCopy,
  subtitle,
  headerLoader,
  onHeaderPress,
  pressableIcon,
}: SummaryProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { width } = useWindowDimensions();
  const style = [styles.summary, !headerLoader && !subtitle && styles.priceAlone];
  const content = (
    <>
      {headerLoader || (
        <View style={styles.words}>
          <Text.Header5>{headerCopy}</Text.Header5>
          {subtitle && <Text.Label style={styles.subtitle}>{subtitle}</Text.Label>}
        </View>
      )}
      {pressableIcon != null && width >= WIDTH_WITH_ICON && (
        <Icon
          source="FunctionalQuestionCircle"
          color={theme.colors.colorNeutral600}
          style={styles.icon}
        />
      )}
    </>
  );
  return isFunction(onHeaderPress) ? (
    <Pressable accessibilityRole="button" onPress={onHeaderPress} style={style}>
      {content}
    </Pressable>
  ) : (
    <View style={style}>{content}</View>
  );
}

/** On narrower screens a price would break for it. */
const WIDTH_WITH_ICON = 360;

const themedStyles = ThemedStyleSheet.create(
  ({ colors, metrics: { gridSize }, spacing }, _, { textSize }) => ({
    holder: {
      ...Shadows.shadowCard,
      backgroundColor: colors.colorNeutral000,
      borderBottomWidth: 1,
      borderBottomColor: colors.colorNeutral200,
    },
    bar: {
      ...COLUMN,
      zIndex: 10,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      // Grows for customers whose letters are too large for it.
      minHeight: gridSize * 9,
      backgroundColor: colors.colorNeutral000,
      // Beside a button with large letters a price would break in the middle: the button goes below it.
      flexWrap: textSize.isLargeTextUser ? 'wrap' : 'nowrap',
    },
    withoutCopy: { justifyContent: 'flex-end' },
    /** As high as the bar, so that a touch anywhere beside the button reaches it. */
    summary: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: textSize.isLargeTextUser ? 'auto' : 0,
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s,
    },
    /** A price in two pieces is hard to read. The button's words may take a second line. */
    priceAlone: { flexShrink: 0, flexBasis: 'auto' },
    words: { flexShrink: 1 },
    subtitle: {
      ...FontStyles.fontStyleLabel2,
      paddingTop: spacing.xs,
      color: colors.colorNeutral600,
    },
    icon: { marginLeft: spacing.m },
    button: {
      flexShrink: 1,
      marginVertical: spacing.xs,
      marginHorizontal: spacing.m,
      ...(textSize.isLargeTextUser && { marginLeft: 'auto' }),
    },
  }),
);

/*
 * Shows a line of text about the results, with an optional info button next to it and an optional
 * sort button at the far end. It holds no state: the screen passes the texts and handlers, and a
 * button exists only if its prop is given. Presses go straight back to the screen, which has to
 * pass a new `buttonProps.title` once the order has changed.
 */
import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Pressable } from '../buttons/Pressable';
import type { PressableAreaProps } from '../buttons/PressableArea';
import { Text } from '../text/Text';

/**
 * The live region covers the title and the info button but not the sort button, so a new sort
 * title is no change inside it.
 */
export type UniversalSearchResultsHeaderProps = Pick<ViewProps, 'accessibilityLiveRegion'> & {
  /** How much was found. */
  title?: string;
  titleTestID?: string;
  /** Explains in which order the results come. */
  onPressInfo?: () => void;
  /** The sort button; its title is the order chosen now. */
  buttonProps?: Omit<PressableAreaProps, 'children' | 'style'> & { title: string };
};

/** The strip above a list of results. */
export const UniversalSearchResultsHeader = memo(function UniversalSearchResultsHeader({
  title,
  titleTestID,
  onPressInfo,
  buttonProps,
  accessibilityLiveRegion,
}: UniversalSearchResultsHeaderProps) {
  // `memo` compares props by identity, so an inline `buttonProps` object or `onPressInfo` function
  // draws the strip again each time its parent is drawn.
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorPrimary500 } = theme.colors;
  return (
    <View style={styles.strip}>
      <View {...accessibilityProps({ accessibilityLiveRegion })} style={styles.start}>
        <Text.Subtext testID={titleTestID} style={styles.title}>
          {title}
        </Text.Subtext>
        {onPressInfo && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('accessibility:Global.Search.AboutResults')}
            onPress={onPressInfo}
            style={styles.info}
          >
            <Icon source="FunctionalMoreInfo" color={colorPrimary500} />
          </Pressable>
        )}
      </View>
      {buttonProps && <SortButton {...buttonProps} />}
    </View>
  );
});

/**
 * The role stands before the spread props, so a caller can replace it, while `style` stands after
 * them and stays fixed. An `accessibilityLabel` among the props names the button for screen
 * readers in place of the visible title.
 */
function SortButton({
  title,
  ...props
}: NonNullable<UniversalSearchResultsHeaderProps['buttonProps']>) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Pressable accessibilityRole="button" {...props} style={styles.sort}>
      <Text.Subtext style={styles.sortTitle}>{title}</Text.Subtext>
      <Icon
        source="FunctionalSorting"
        color={theme.colors.colorPrimary500}
        style={styles.sortIcon}
      />
    </Pressable>
  );
}

/**
 * `start` grows to fill the line and so pushes the sort button to the end. When the button wraps
 * onto a second line, its automatic left margin keeps it there. The sort title takes its colour
 * from `getReadablePrimary`, which needs `isDark`, while the icons use the plain primary colour.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  strip: {
    ...COLUMN,
    flexDirection: 'row',
    // Large letters take a second line.
    flexWrap: 'wrap',
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  start: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, paddingVertical: spacing.m, color: colors.colorNeutral600 },
  info: { marginLeft: spacing.m },
  sort: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 'auto',
    paddingLeft: spacing.s,
    paddingVertical: spacing.sm,
  },
  sortTitle: {
    ...FontStyles.fontStyleSubtextMedium,
    flexShrink: 1,
    color: getReadablePrimary(colors, isDark),
  },
  sortIcon: { marginLeft: spacing.s },
}));

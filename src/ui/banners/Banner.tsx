import type { ReactElement } from 'react';
import { View } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '../lists/ListItem';
import { Text } from '../text/Text';

export type BannerProps = {
  title?: string;
  subtitle?: string;
  subtitleColor?: string;
  icon?: IconSource;
  /** Takes the icon's place. */
  iconComp?: ReactElement;
  /** Gives the icon the brand's colour. */
  active?: boolean;
  /** "cta" stands out; anything else looks like "default". */
  style?: string;
  /** Takes the chevron's place. */
  actionText?: string;
  onPress?: () => void;
  testId?: string;
  topDivider?: boolean;
  bottomDivider?: boolean;
  /** Keeps the room while it isn't known yet what to say. */
  showPlaceholder?: boolean;
};

/** A row that draws attention to a feature or to the state it is in. */
export function Banner({
  title,
  subtitle,
  subtitleColor,
  icon,
  iconComp,
  active = false,
  style = 'default',
  actionText,
  onPress,
  testId,
  topDivider = false,
  bottomDivider = true,
  showPlaceholder = false,
}: BannerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors, spacing } = theme;
  if (showPlaceholder) return <View style={styles.placeholder} />;

  const isCallToAction = style === 'cta';
  return (
    <ListItem
      accessible
      // Without anything to press it is just a text.
      accessibilityRole={isFunction(onPress) ? 'button' : undefined}
      testID={testId}
      onPress={onPress}
      topDivider={topDivider}
      bottomDivider={bottomDivider}
      containerStyle={[styles.row, isCallToAction && styles.callToAction]}
    >
      {icon ? (
        <Icon
          source={icon}
          padding={spacing.sm}
          color={active ? colors.colorPrimary700 : colors.colorNeutral500}
          backgroundColor={active ? colors.colorPrimary050 : colors.colorNeutral100}
        />
      ) : (
        iconComp
      )}
      <View style={styles.rest}>
        <ListItem.Content>
          <ListItem.Title style={styles.title}>{title}</ListItem.Title>
          {subtitle && (
            <ListItem.Subtitle
              style={[styles.subtitle, subtitleColor !== undefined && { color: subtitleColor }]}
            >
              {subtitle}
            </ListItem.Subtitle>
          )}
        </ListItem.Content>
        {actionText ? (
          <Text.Body medium style={styles.action}>
            {actionText}
          </Text.Body>
        ) : (
          <Icon
            source="FunctionalChevronRight"
            color={isCallToAction ? colors.colorNeutral800 : colors.colorNeutral500}
          />
        )}
      </View>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  placeholder: {
    paddingVertical: spacing.l,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  row: { alignItems: 'center', paddingVertical: spacing.m },
  callToAction: { backgroundColor: shadeInDark(colors.colorPrimary200, isDark) },
  rest: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  /** One line is as high as 16 with the title's usual inset, and a second one doesn't touch it. */
  title: { lineHeight: 20, paddingVertical: 0 },
  subtitle: { ...FontStyles.fontStyleSubtext, paddingTop: spacing.xxs },
  action: { color: getPrimaryWords(colors, isDark) },
}));

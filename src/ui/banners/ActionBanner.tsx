import { memo } from 'react';
import {
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { PressableArea } from '../buttons/PressableArea';
import { Image, type ImageProps } from '../media/Image';
import { ListItem } from '../lists/ListItem';
import { useImageHeight } from './useImageHeight';

export type ActionBannerProps = {
  imageUrl: string;
  /** Without it there is no caption. */
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  showChevron?: boolean;
  roundedBorders?: boolean;
  bottomDivider?: boolean;
  /** Also the height of a picture whose size can't be read. */
  maxImageHeight?: number;
  /** Shows until the picture has come. */
  defaultSource?: ImageProps['defaultSource'];
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A picture from the web, with or without a caption, that may lead somewhere. It is as high as it needs, and in a wide window no wider than a column. */
export const ActionBanner = memo(function ActionBanner({
  imageUrl,
  title,
  subtitle,
  onPress,
  showChevron = isFunction(onPress),
  roundedBorders = false,
  bottomDivider,
  maxImageHeight,
  defaultSource,
  style,
  imageStyle,
  titleStyle,
}: ActionBannerProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const height = useImageHeight(imageUrl, maxImageHeight);
  const corners = roundedBorders && (title ? styles.roundedTop : styles.rounded);
  // The banner is read as one: what is said of the picture has to be said here.
  const words = {
    accessibilityLabel: title
      ? [title, subtitle].filter(Boolean).join(', ')
      : t('accessibility:Global.Advertisement'),
    accessibilityHint:
      title &&
      t('accessibility:GlobalComponents.MediaSellingBanner.AccessibilityHint', { adText: title }),
  };
  const content = (
    <>
      <Image
        source={{ uri: imageUrl }}
        defaultSource={defaultSource}
        style={[styles.image, { height }, corners, imageStyle]}
      />
      {title && (
        <ListItem
          bottomDivider={bottomDivider}
          containerStyle={[styles.caption, roundedBorders && styles.roundedBottom]}
        >
          <ListItem.Content>
            <ListItem.Title style={[styles.title, titleStyle]}>{title}</ListItem.Title>
            {subtitle && <ListItem.Subtitle style={styles.subtitle}>{subtitle}</ListItem.Subtitle>}
          </ListItem.Content>
          {showChevron && <ListItem.Chevron />}
        </ListItem>
      )}
    </>
  );
  return (
    <View style={style}>
      <View
        style={[COLUMN, roundedBorders && styles.rounded, roundedBorders && title && styles.border]}
      >
        {isFunction(onPress) ? (
          <PressableArea accessibilityRole="button" {...words} onPress={onPress}>
            {content}
          </PressableArea>
        ) : (
          <View {...accessibilityProps({ accessible: true, accessibilityRole: 'image', ...words })}>
            {content}
          </View>
        )}
      </View>
    </View>
  );
});
ActionBanner.displayName = 'ActionBanner';

const themedStyles = ThemedStyleSheet.create(({ borderRadius: { m: radius }, colors }) => ({
  /** Grey until there is something to see. */
  image: { width: '100%', backgroundColor: colors.colorNeutral100 },
  rounded: { borderRadius: radius },
  roundedTop: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  roundedBottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  border: { borderWidth: 1, borderTopWidth: 0, borderColor: colors.colorNeutral200 },
  caption: { alignItems: 'center' },
  title: { fontSize: FontStyles.fontStyleHeader4.fontSize },
  subtitle: { fontSize: FontStyles.fontStyleSubtext.fontSize },
}));

import { useState, type ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { noop } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { Shadows } from '@/theme/shadows';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { Scrollable } from '../lists/Scrollable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';
import { CurvedImage } from './CurvedImage';
import { ImageCTAFooter, type ImageCTAFooterProps } from './ImageCTAFooter';

export type ImageCTAModalProps = ImageCTAFooterProps & {
  image?: ImageSourcePropType;
  title?: string;
  subTitle?: string;
  /** With a colour of its own, the text below the title shrinks on a page that is too long. */
  descriptionColor?: string;
  icon?: IconSource;
  /** In place of `icon`. */
  iconComponent?: ReactNode;
  children?: ReactNode;
  isLoading?: boolean;
  hasCloseButton?: boolean;
  /** Without it the close button does what the cancel button does. */
  closeButtonCallback?: () => void;
  /** What shows when the page is pulled down beyond its top. */
  topScrollBufferColor?: string;
  footerContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The full-screen page of onboarding and permission steps. Present it yourself, as a screen or in a portal. */
export function ImageCTAModal({
  image,
  title,
  subTitle,
  descriptionColor,
  icon,
  iconComponent,
  children,
  isLoading = false,
  hasCloseButton = false,
  closeButtonCallback,
  topScrollBufferColor,
  footerContainerStyle,
  testID,
  ...footer
}: ImageCTAModalProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { spacing } = theme;
  const insets = useSafeAreaInsets();
  // Android's own buttons are higher than the margin.
  const aboveEdge = (margin: number) => ({ paddingBottom: Math.max(margin, insets.bottom) });
  const { t } = useTranslation();
  const { isFooterSticky, descriptionSize, onContentSizeChange } = useRoomForContent(spacing.m);
  const hasRoomForImage = useWindowDimensions().height >= LOWEST_WITH_IMAGE;

  return (
    <View style={styles.page} testID={testID}>
      <Scrollable
        topInset={false}
        onContentSizeChange={onContentSizeChange}
        // Without a control inside, a long text could not be scrolled by keyboard.
        tabIndex={isFooterSticky ? 0 : undefined}
      >
        <View
          style={[
            styles.aboveTop,
            topScrollBufferColor !== undefined && { backgroundColor: topScrollBufferColor },
          ]}
        />
        {hasCloseButton && (
          <CloseButton
            accessibilityLabel={t('accessibility:Global.Close')}
            onClose={closeButtonCallback ?? footer.cancelButtonProps?.onPress ?? noop}
            color={styles.icons.color}
            style={[styles.closeButton, { top: insets.top + styles.closeButton.left }]}
          />
        )}
        {image !== undefined &&
          (hasRoomForImage ? (
            <View style={{ marginTop: -Math.max(0, IMAGE_LIFT - insets.bottom) }}>
              <CurvedImage source={image} />
            </View>
          ) : (
            <View style={{ height: insets.top + styles.besideCloseButton.height }} />
          ))}
        <View style={COLUMN}>
          {icon ? (
            <Icon source={icon} size={56} color={styles.icons.color} style={styles.icon} />
          ) : (
            iconComponent
          )}
        </View>
        {isLoading ? (
          <ActivityIndicator />
        ) : (
          <View style={[styles.content, isFooterSticky && { paddingBottom: spacing.m }]}>
            {title && (
              <Text.Header2 aria-level={1} style={styles.title}>
                {title}
              </Text.Header2>
            )}
            {subTitle && (
              <Text.Body
                style={
                  descriptionColor !== undefined && {
                    color: descriptionColor,
                    fontSize: descriptionSize,
                  }
                }
              >
                {subTitle}
              </Text.Body>
            )}
            {children}
          </View>
        )}
        {!isFooterSticky && (
          <ImageCTAFooter
            {...footer}
            style={[styles.footer, aboveEdge(spacing.l), footerContainerStyle]}
          />
        )}
      </Scrollable>
      {isFooterSticky && (
        <View style={[styles.stickyFooter, aboveEdge(spacing.m), footerContainerStyle]}>
          <ImageCTAFooter {...footer} style={COLUMN} />
        </View>
      )}
    </View>
  );
}

const IMAGE_LIFT = 32;
/** On its side a phone would show little but the picture: its words and buttons matter more. */
const LOWEST_WITH_IMAGE = 480;
const LARGEST_DESCRIPTION = 16;
const SMALLEST_DESCRIPTION = 12;

/**
 * Each time the content turns out too long, its text gets smaller; the footer sticks to the bottom from then on. The
 * distance that keeps the content away from that footer makes no text smaller.
 */
function useRoomForContent(aboveFooter: number) {
  const [isFooterSticky, setIsFooterSticky] = useState(false);
  const [descriptionSize, setDescriptionSize] = useState(LARGEST_DESCRIPTION);
  const onContentSizeChange = (_width: number, height: number) => {
    if (height - (isFooterSticky ? aboveFooter : 0) <= Metrics.height) return;
    setIsFooterSticky(true);
    setDescriptionSize((size) => Math.max(size - 2, SMALLEST_DESCRIPTION));
  };
  return { isFooterSticky, descriptionSize, onContentSizeChange };
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  aboveTop: {
    position: 'absolute',
    top: -Metrics.height,
    width: Metrics.width,
    height: Metrics.height,
    backgroundColor: colors.colorNeutral000,
  },
  closeButton: {
    position: 'absolute',
    left: spacing.m,
    zIndex: 1,
    padding: spacing.s,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorNeutral000,
  },
  besideCloseButton: { height: spacing.xxl + spacing.l },
  icons: { color: colors.colorNeutral999 },
  icon: { margin: spacing.m },
  content: { ...COLUMN, flexGrow: 1, paddingHorizontal: spacing.l },
  title: { marginBottom: spacing.s },
  footer: { ...COLUMN, padding: spacing.l },
  stickyFooter: {
    padding: spacing.m,
    paddingTop: spacing.l,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowStickyFooter,
  },
}));

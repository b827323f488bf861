import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useEscapeKey } from '@/navigation/useEscapeKey';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { hasTouchScreen } from '@/ui/media/zoom/useMouseAndKeys';
import { ZoomableImage } from '@/ui/media/zoom/ZoomableImage';
import { Text } from '@/ui/text/Text';

export function ProductImageScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_PRODUCT_IMAGE_SCREEN'>>();
  const { imageUrl, title = '' } = params;
  useNavTitle(title);
  useEscapeKey();
  const hint = t(hasTouchScreen ? 'ProductImageDetail.BodyCopy' : 'ProductImageDetail.WithMouse');
  return (
    <View style={styles.screen}>
      <ZoomableImage source={{ uri: imageUrl }} title={title} hint={hint}>
        {/* A screen reader hears it from the picture. */}
        <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.guide}>
          <Icon source="FunctionalZoomGesture" color={theme.colors.colorNeutral600} />
          <Text.Body style={styles.text}>{hint}</Text.Body>
        </View>
      </ZoomableImage>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  guide: {
    position: 'absolute',
    bottom: spacing.xxl,
    left: 0,
    right: 0,
    alignItems: 'center',
    marginHorizontal: spacing.xxl,
    padding: spacing.l,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
  text: { marginTop: spacing.s, textAlign: 'center', color: colors.colorNeutral600 },
}));

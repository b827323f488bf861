/*
 * The scrolling frame of a detail page: messages first, then the image, the header and whatever
 * sections the caller passes as children. The frame decides nothing about the sections. They hang
 * on the component as properties, so a caller needs one import and writes PlaceDetail.OpeningHours
 * and the like between its tags.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';
import type { StoreMessage } from '../domain/storeMessage';
import { PlaceAssortment } from './PlaceAssortment';
import { PlaceCrowdIndicator } from './PlaceCrowdIndicator';
import { PlaceFeatures } from './PlaceFeatures';
import { PlaceHeader, type PlaceHeaderProps } from './PlaceHeader';
import { PlaceMessages } from './PlaceMessages';
import { PlaceOpeningHours } from './PlaceOpeningHours';
import { PlaceTelephones } from './PlaceTelephones';

/**
 * Everything the header takes is accepted here as well. The component takes out its own four props
 * and spreads the rest into PlaceHeader, so a new header prop needs no change here.
 */
export type PlaceDetailProps = PlaceHeaderProps & {
  image?: { label?: string | null; url?: string | null };
  messages?: readonly StoreMessage[] | null;
  /** Of the scrolling content. */
  style?: StyleProp<ViewStyle>;
  /** The sections, in their order. */
  children?: ReactNode;
};

/** The page of a shop, station or pick-up point. */
export function PlaceDetail({ image, messages, style, children, ...header }: PlaceDetailProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The style of the caller comes after COLUMN and therefore wins where both set the same
  // property. An image without a url is left out and takes no space.
  return (
    <ScrollView style={styles.page} contentContainerStyle={[COLUMN, style]}>
      {messages && <PlaceMessages messages={messages} />}
      {image?.url && (
        <Image
          accessible
          accessibilityLabel={image.label ?? undefined}
          source={{ uri: image.url }}
          resizeMode="cover"
          style={styles.image}
        />
      )}
      <PlaceHeader {...header} />
      {children}
    </ScrollView>
  );
}

// These assignments run when the module is loaded, so the sections are there for whoever imports
// PlaceDetail.
PlaceDetail.Assortment = PlaceAssortment;
PlaceDetail.OpeningHours = PlaceOpeningHours;
PlaceDetail.CrowdIndicator = PlaceCrowdIndicator;
PlaceDetail.Features = PlaceFeatures;
PlaceDetail.Telephones = PlaceTelephones;

/**
 * A remote image has no size of its own in React Native, so the height is fixed here, at twenty
 * grid units.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  image: { width: '100%', height: metrics.gridSize * 20 },
}));

/*
 * Shows several landing page images side by side in a carousel, under an optional title. Each
 * image is a PektoLandingPageImage with its own link, and the stops are worked out here from the
 * window width.
 */
import { useWindowDimensions, View } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';
import { BannerCarousel } from '@/ui/carousels/BannerCarousel';
import { BlockTitle } from './BlockTitle';
import { PektoLandingPageImage } from './PektoLandingPageImage';

type Props = {
  title: string;
  items: readonly { id: string; image: string | null; link: string | null; text: string | null }[];
};

export function PektoLandingPageMultiImage({ title, items }: Props) {
  // Follows a turn of the device. If spacing.m were 16, a width of 390 would give images 374 wide
  // and stops at 0, 398 and 788.
  const { width } = useWindowDimensions();
  return (
    <View>
      <BlockTitle title={title} />
      <BannerCarousel
        data={items}
        keyExtractor={({ id }) => id}
        snapToOffsets={items.map((_, index) => getCentred(index, width))}
        renderItem={({ item }) => (
          <View style={{ width: width - DIMENSIONS.spacing.m }}>
            <PektoLandingPageImage title={item.text} image={item.image} link={item.link} />
          </View>
        )}
      />
    </View>
  );
}

/** These are wider than the carousel expects: at its own stops each would rest further off than the last. */
const getCentred = (index: number, width: number) =>
  index === 0 ? 0 : index * width + DIMENSIONS.spacing.m / 2;

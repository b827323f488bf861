import { useCallback, useRef, useState } from 'react';
import { AccessibilityInfo, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { PICTURE_WIDTH } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Carousel, type CarouselHandle } from '@/ui/carousels/Carousel';
import { Text } from '@/ui/text/Text';
import { OnboardingSlide, type OnboardingSlideContent } from './OnboardingSlide';

export type OnboardingCarouselProps = {
  /** What greets the customer. It is heard, and names the window; the slides have titles of their own to see. */
  name: string;
  data: readonly OnboardingSlideContent[];
  /** On the last slide. */
  buttonTitle: string;
  nextSlideButtonTitle: string;
  /** The customer has seen the last slide, and goes on. */
  onPress: () => void;
  handleBackPress: () => void;
  carouselWidth?: number;
  loop?: boolean;
};

const TIME_PER_SLIDE = 5000;
const BACK_ICON_SIZE = 24;
const BUTTON_BOTTOM = 48;
/** Above the lower edge. A button with large letters pushes the cards further up. */
const CARD_BOTTOM = 108;

/** Greets a customer who comes to a feature for the first time. It stays until the feature takes it away. */
export function OnboardingCarousel({
  name,
  data,
  buttonTitle,
  nextSlideButtonTitle,
  onPress,
  handleBackPress,
  carouselWidth,
  loop = false,
}: OnboardingCarouselProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { width: windowWidth } = useWindowDimensions();
  const pageWidth = carouselWidth ?? Math.min(windowWidth, PICTURE_WIDTH);
  const carousel = useRef<CarouselHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const [buttonHeight, setButtonHeight] = useState(0);
  const progress = useSharedValue(0);
  const followSlides = useCallback((value: number) => progress.set(value), [progress]);
  const isLast = currentIndex === data.length - 1;
  const showNext = () => {
    carousel.current?.next();
    // The button stays where it is, so that nothing else would be heard.
    const next = data[currentIndex + 1];
    if (next) AccessibilityInfo.announceForAccessibility(`${next.title}. ${next.body}`);
  };
  const backTop = top + theme.spacing.m;
  const cardBottom = Math.max(CARD_BOTTOM, BUTTON_BOTTOM + buttonHeight + theme.spacing.s);
  return (
    <View style={styles.screen}>
      <View style={[styles.page, { width: pageWidth }]}>
        <Text.Body accessibilityRole="header" aria-level={1} style={styles.name}>
          {name}
        </Text.Body>
        <Carousel
          ref={carousel}
          autoPlay
          autoPlayInterval={TIME_PER_SLIDE}
          loop={loop}
          data={data}
          carouselWidth={pageWidth}
          activeSlide={progress}
          onSlideChange={followSlides}
          onSnapToItem={setCurrentIndex}
          renderItem={({ item, index }) => (
            <OnboardingSlide
              slide={item}
              index={index}
              progress={progress}
              pageWidth={pageWidth}
              cardTop={backTop + BACK_ICON_SIZE + 3 * theme.spacing.s}
              cardBottom={bottom + cardBottom}
            />
          )}
          containerStyle={styles.carousel}
          carouselStyle={styles.carousel}
          paginationStyle={[styles.dots, { bottom: bottom + theme.spacing.m }]}
        />
        <PressableArea
          accessibilityRole="button"
          accessibilityLabel={t('accessibility:navButtons.back')}
          onPress={handleBackPress}
          style={({ pressed }) => [styles.back, { top: backTop, opacity: pressed ? 0.7 : 1 }]}
        >
          <Icon
            source="FunctionalBack"
            size={BACK_ICON_SIZE}
            color={theme.colors.colorNeutral800}
          />
        </PressableArea>
        <View
          onLayout={({ nativeEvent }) => setButtonHeight(nativeEvent.layout.height)}
          style={[styles.next, { bottom: bottom + BUTTON_BOTTOM }]}
        >
          <Button.Primary
            title={isLast ? buttonTitle : nextSlideButtonTitle}
            testID={makeTestID('nextSlideButton')}
            onPress={isLast ? onPress : showNext}
          />
        </View>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  page: { flex: 1, alignSelf: 'center' },
  name: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  carousel: { flex: 1 },
  // On a ground of their own, since the pictures have all colours.
  dots: {
    alignSelf: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xs,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral000,
  },
  back: {
    position: 'absolute',
    left: spacing.m,
    padding: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
  next: { position: 'absolute', left: spacing.m, right: spacing.m },
}));

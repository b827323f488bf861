/*
 * Shows the onboarding carousel with three slides and replaces it by a line of text once the
 * visitor finishes or goes back. That text tells which of the two handlers was called.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OnboardingCarousel } from '@/features/onboarding';
import {
  imageRecipesOnboardingCarouselImage_1,
  imageRecipesOnboardingCarouselImage_2,
  imageRecipesOnboardingCarouselImage_3,
} from '@/theme/illustrations/pictures';
import { Text } from '@/ui/text/Text';

/**
 * Covers three cases for the icon: one by source name, one by address and one slide without any.
 * The const assertion keeps the names as literal types instead of plain strings and makes the list
 * read-only.
 */
const SLIDES = [
  {
    image: imageRecipesOnboardingCarouselImage_1,
    icon: { source: 'ToolsRecipes' },
    title: 'What’s for dinner?',
    body: 'Thousands of recipes, with what is on offer this week.',
  },
  {
    image: imageRecipesOnboardingCarouselImage_2,
    icon: { uri: '/pictures/icons/recipes.svg' },
    title: 'Everything in your basket',
    body: 'One press, and the ingredients are on your list. You only have to take them off the shelf, for as many people as you like.',
  },
  {
    image: imageRecipesOnboardingCarouselImage_3,
    title: 'A week without worries',
    body: 'Plan your meals.',
  },
] as const;

export function FeatureGreeting() {
  const [answer, setAnswer] = useState<string>();
  // Comes after the hook, so the order of hooks stays the same in both cases. Nothing resets the
  // answer, so the carousel returns only after a new mount.
  if (answer) return <Text.Body>{answer}</Text.Body>;
  return (
    <View style={{ height: 700 }}>
      <OnboardingCarousel
        name="Recipes"
        data={SLIDES}
        nextSlideButtonTitle="Next"
        buttonTitle="Find out more"
        onPress={() => setAnswer('Finished')}
        handleBackPress={() => setAnswer('Gone back')}
      />
    </View>
  );
}

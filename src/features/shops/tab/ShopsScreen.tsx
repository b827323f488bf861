/*
 * Puts the shop cards on a scrolling page, followed in Belgium by the links to partner shops. Each
 * time the screen gains focus it calls refetchFailed, and once it has been mounted it clears the
 * badge for new stores in the app's store.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { CountryCode } from '@/api/schema/enums';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { useAppCountry } from '@/app/country/appCountry';
import { useStore } from '@/app/store/useStore';
import { makeTestID } from '@/app/testing/testId';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PartnerLinks } from './PartnerLinks';
import { ShopsCards } from './ShopsCards';

/** The doors to all shops of the group. */
export function ShopsScreen() {
  const { styles } = useThemedStyles(themedStyles);
  // This comes on top of the feature flag that PartnerLinks checks itself, so both must agree
  // before the links appear.
  const isBelgium = useAppCountry() === CountryCode.Be;
  const scrollView = useRef<ScrollViewInstance>(null);
  // Pressing the tab that is already open scrolls back to the top; the hook needs the ref on the
  // ScrollView for that.
  useScrollToTop(scrollView);
  useScreenFocusEvent(refetchFailed);

  // The dot on the tab has done its job.
  const setShowNewStoreBadge = useStore((state) => state.setShowNewStoreBadge);
  // Done in an effect, because a change to the store while rendering could update other components
  // in the middle of it.
  useEffect(() => setShowNewStoreBadge(false), [setShowNewStoreBadge]);
  return (
    <ScrollView ref={scrollView} testID={makeTestID('shopsScreen')} style={styles.page}>
      <ShopsCards />
      {isBelgium && <PartnerLinks />}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));

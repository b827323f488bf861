/*
 * Lets the customer ask for the overview for the first time. Unlike the screens for an aborted or
 * expired request, this one stays open after a success: a banner appears above the text and the
 * button remains locked.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { StatusPage } from './StatusPage';
import { useRequestRightOfAccess } from './useRequestRightOfAccess';

/** For customers who haven't asked yet. */
export function RequestScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Runs only after a success, and only if the screen hasn't been left by then. A failure leaves
  // `roaRequested` false, so no banner appears and the button is free for another press.
  const { requestRightOfAccess, isRequesting, roaRequested } = useRequestRightOfAccess(() =>
    // The pressed button has done its work, and nothing else can be pressed here.
    leadFocusTo(null),
  );
  return (
    <StatusPage
      banner={
        roaRequested && (
          <Text.Body accessibilityLiveRegion="assertive" style={styles.banner}>
            {t('Profile.Privacy.MyData.RightOfAccess.Request.RequestBanner.BodyText')}
          </Text.Body>
        )
      }
      body={t('Profile.Privacy.MyData.RightOfAccess.Request.BodyText')}
    >
      <Button.Primary
        testID={makeTestID('requestROAButton')}
        title={t('Profile.Privacy.MyData.RightOfAccess.Request.PrimaryButtonText')}
        loading={isRequesting}
        disabled={roaRequested}
        onPress={requestRightOfAccess}
      />
    </StatusPage>
  );
}

/**
 * `StatusPage` puts the banner outside its text column, so the banner has to bring its own
 * padding.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    padding: spacing.m,
    color: colors.colorNeutral000,
    backgroundColor: colors.colorNeutral800,
  },
}));

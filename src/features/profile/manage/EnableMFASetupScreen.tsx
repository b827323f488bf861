/*
 * Explains the second factor and leads to the provider's page where it is set up. The exported
 * screen puts `UnconfirmedGuard` around the explanation, with its own texts about the unconfirmed
 * address. Inside, `mfaStatus` decides what happens: a yes leaves the screen, a no makes the main
 * button ready, a failure puts a retry in its place, and until there is an answer the button shows
 * as loading.
 */
import { isNo, isYes } from '@/app/cache/answer';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { GuardButtonColumn } from '@/identity/guards/GuardButtonColumn';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useMFAStatus } from '@/identity/session/useMFAStatus';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { illustrationsSetupEnableMfa } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { FailureState } from '@/ui/states/FailureState';
import { useAccountPages } from './useAccountPages';

/** The provider writes to the address, so it has to be confirmed. */
export function GuardedEnableMFASetupScreen() {
  const { t } = useTranslation();
  return (
    <UnconfirmedGuard
      title={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Unconfirmed.HeroMessage')}
      description={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Unconfirmed.BodyCopy')}
    >
      <EnableMFASetupScreen />
    </UnconfirmedGuard>
  );
}

/** Why a second factor is worth the trouble. */
function EnableMFASetupScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const leaveScreen = useLeaveScreen();
  // Opens the page without handing back a result. That the set-up succeeded is noticed only
  // through `mfaStatus`, by the effect below.
  const { setUpSecondFactor } = useAccountPages();
  // Not yes isn't the same as no: the status can also have failed or still be on its way. That is
  // why leaving asks `isYes` and the button asks `isNo`.
  const { mfaStatus } = useMFAStatus();
  // Browsers set it up in another tab.
  useFrontEffect(isYes(mfaStatus), leaveScreen);
  // Only the main button gives way to the failure. Cancelling stays possible in every state, so
  // nobody is held here while the status can't be read.
  return (
    <CTAView
      mode="secondary"
      image={illustrationsSetupEnableMfa}
      title={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Title')}
      description={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Description')}
      buttons={
        <GuardButtonColumn>
          {mfaStatus.is === 'failed' ? (
            <FailureState isPage={false} onRetry={mfaStatus.retry} contentStyle={styles.failure} />
          ) : (
            <Button.Primary
              title={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Proceed')}
              // Who has one already isn't asked for another.
              loading={!isNo(mfaStatus)}
              testID={makeTestID('setMFAButton')}
              onPress={setUpSecondFactor}
            />
          )}
          <Button.Tertiary
            title={t('Profile.ManageProfile.MultiFactorAuthentication.Modal.Cancel')}
            titleStyle={styles.quiet}
            testID={makeTestID('dismissSetMFAButton')}
            onPress={leaveScreen}
          />
        </GuardButtonColumn>
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  quiet: { color: colors.colorNeutral600 },
  failure: { backgroundColor: colors.colorNeutral000 },
}));

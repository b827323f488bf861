/*
 * Stands in for screens that can't be drawn: a modal with the error page, where the button and the
 * device's back button do the same. It is the reset of the navigation that ends the failure, since
 * it removes the failed screens together with their boundary.
 */
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { useTranslation } from '@/i18n/useTranslation';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { LOGGED_IN_APP_NAVIGATOR, LOGIN } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/modals/Modal';
import { makeTestID } from '../testing/testId';
import { FullScreenError } from './FullScreenError';

/** Covers the screens that hold the failure, and leads away from them. */
export function FallBackComponent({ error }: { error: unknown }) {
  const { t } = useTranslation();
  const isLoggedIn = useIsLoggedIn();

  /** Whatever was open is lost, the failure with it. */
  const goHomeDangerously = () => {
    // Until the container is ready there is nothing to reset; the press does nothing and can be
    // repeated.
    if (!UNSAFE_NAV_REF_STATIC.isReady()) return;
    const name = isLoggedIn ? LOGGED_IN_APP_NAVIGATOR : LOGIN;
    // One route, with no state handed over, so the navigator starts from its beginning.
    UNSAFE_NAV_REF_STATIC.reset({ index: 0, routes: [{ name }] });
  };

  return (
    <Modal
      isVisible
      accessibilityLabel={t('errors:GlobalErrorScreen.GenericError.HeroMessage')}
      onBackButtonPress={goHomeDangerously}
    >
      <FullScreenError error={error}>
        <Button.Primary
          title={t('errors:GlobalErrorScreen.GenericError.PrimaryButton')}
          testID={makeTestID('genericErrorButton')}
          onPress={goHomeDangerously}
        />
      </FullScreenError>
    </Modal>
  );
}

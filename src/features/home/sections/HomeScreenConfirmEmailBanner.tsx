/*
 * Draws the request to confirm the email, and its gap, only while the email is unconfirmed.
 */
import { ConfirmEmailBanner, useIsEmailConfirmed } from '@/features/profile';
import { HomeScreenDivider } from './HomeScreenDivider';

export function HomeScreenConfirmEmailBanner() {
  if (useIsEmailConfirmed()) return null;
  return (
    <>
      <ConfirmEmailBanner />
      <HomeScreenDivider.Medium />
    </>
  );
}

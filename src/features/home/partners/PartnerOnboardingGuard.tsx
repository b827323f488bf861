/*
 * Shows a partner's welcome page until its slug is among the seen ones, then the children.
 * Confirming on that page stores the slug, which opens the way here without any navigation.
 */
import type { ReactNode } from 'react';
import { useSeenOnboardingModalPartner } from '@/app/store/useUi';
import { isNewPartner, type Partner } from './partner';
import { PartnerOnboardingModal } from './PartnerOnboardingModal';

/** A partner that the customer doesn't know yet introduces itself first. */
export function PartnerOnboardingGuard({
  partner,
  children,
}: {
  partner: Partner;
  children: ReactNode;
}) {
  const { seenOnboardingModalPartners } = useSeenOnboardingModalPartner();
  const isNew = isNewPartner(partner.slug, seenOnboardingModalPartners);
  return isNew ? <PartnerOnboardingModal partner={partner} /> : children;
}

/*
 * Gathers the customer's name, address and phone number from the profile query, formatted for
 * display. While there is no profile, the address and phone number are read through optional
 * access instead of failing.
 */
import type { GetProfileQuery } from '@/api/schema';
import { useFullAddress } from '@/app/addresses/fullAddress';
import { getFullName } from '@/app/addresses/personName';
import { getPhoneNumber } from '@/app/phones/phoneNumber';
import { useSelectProfile } from '@/features/profile';

/** The customer as the payment screens name her, and as the bank will. */
export function usePaymentProfile() {
  const { data, isLoading } = useSelectProfile({ select: selectPayer, withUserFeedback: true });
  return {
    isLoading,
    fullName: getFullName(data),
    fullAddress: useFullAddress(data?.address) || undefined,
    phoneNumber: getPhoneNumber(data?.phone) || undefined,
  };
}

/**
 * Defined outside the hook, so the selector stays the same function between renders.
 */
const selectPayer = ({ profile }: GetProfileQuery) => ({
  firstName: profile?.firstName,
  lastName: profile?.lastName,
  address: profile?.address,
  phone: profile?.phone,
});

import { useState } from 'react';
import type { TermsAndConditionsNode } from './data/useAcceptedTermsAndConditions';
import { useCheckTermsAndConditions } from './data/useCheckTermsAndConditions';

const NOTHING_CHECKED: readonly string[] = [];

/** The documents to agree to, each with the customer's tick. */
export function useUpdateableTermsAndConditions() {
  const { termsAndConditionsToUpdate, acceptTCs, isUpdating } = useCheckTermsAndConditions();
  const [listed, setListed] = useState(termsAndConditionsToUpdate);
  const [checkedCodes, setCheckedCodes] = useState(NOTHING_CHECKED);
  if (listed !== termsAndConditionsToUpdate) {
    setListed(termsAndConditionsToUpdate);
    // A document that has just been recorded leaves the other ticks as they are; a new one asks for all of them.
    if (hasNewDocument(termsAndConditionsToUpdate, listed)) setCheckedCodes(NOTHING_CHECKED);
  }
  const termsAndConditions = termsAndConditionsToUpdate.map((terms) => ({
    ...terms,
    isChecked: checkedCodes.includes(terms.tcCode),
  }));
  return {
    termsAndConditions,
    hasUncheckedTermsAndConditions: termsAndConditions.some(({ isChecked }) => !isChecked),
    toggleTerm: ({ tcCode }: TermsAndConditionsNode) =>
      setCheckedCodes((codes) =>
        codes.includes(tcCode) ? codes.filter((code) => code !== tcCode) : [...codes, tcCode],
      ),
    acceptTermsAndConditions: acceptTCs,
    isUpdating,
  };
}

const hasNewDocument = (now: TermsAndConditionsNode[], before: TermsAndConditionsNode[]) =>
  now.some(
    ({ tcCode, versionNumber }) =>
      !before.some((terms) => terms.tcCode === tcCode && terms.versionNumber === versionNumber),
  );

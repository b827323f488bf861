import type {
  AcceptTermsAndConditionsMutationVariables,
  CheckTermsAndConditionsQuery,
} from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import {
  acceptTermsAndConditionsDocument,
  getAcceptedTermsAndConditionsDocument,
} from '../../operations';
import { GDPR_KEYS } from './queryKeys';

type Acceptance = AcceptTermsAndConditionsMutationVariables;

/** Records that the customer agrees to one document. */
export const acceptTerms = defineSave<Acceptance, unknown>({
  name: 'onboarding.acceptTerms',
  send: (terms, { request }) => request(acceptTermsAndConditionsDocument, terms),
  async find(terms, { request }) {
    const { acceptedTermsAndConditions } = await request(getAcceptedTermsAndConditionsDocument, {});
    return acceptedTermsAndConditions?.nodes.some(isAcceptedBy(terms)) || undefined;
  },
  outdates: () => [GDPR_KEYS.acceptedTermsAndConditions],
}).showIn<CheckTermsAndConditionsQuery>(GDPR_KEYS.checkTermsAndConditions, withoutDocument);

/** Without a version, an earlier acceptance of the same document doesn't count. */
const isAcceptedBy =
  ({ tcCode, versionNumber, acceptTimeStamp }: Acceptance) =>
  (recorded: { tcCode: string; versionNumber?: string | null; acceptDate?: string | null }) =>
    recorded.tcCode === tcCode &&
    (versionNumber
      ? recorded.versionNumber === versionNumber
      : Date.parse(recorded.acceptDate ?? '') >= Date.parse(acceptTimeStamp));

/**
 * Only this one goes: another document may still be refused. An acceptance without a version is one of the document as
 * it is.
 */
function withoutDocument(
  answer: CheckTermsAndConditionsQuery,
  { tcCode, versionNumber }: Acceptance,
): CheckTermsAndConditionsQuery {
  const known = answer.checkTermsAndConditions?.nodes ?? [];
  const nodes = known.filter(
    (terms) => terms.tcCode !== tcCode || (versionNumber && terms.versionNumber !== versionNumber),
  );
  return nodes.length === known.length ? answer : { checkTermsAndConditions: { nodes } };
}

/*
 * Lists the terms documents a signed-in customer has or has not accepted, and records a new
 * acceptance. Both lists come from one function, which looks up the acceptances under the
 * customer's `sub` and keeps the documents on the wanted side.
 */
import { acceptanceKey, acceptances, acceptNow, FORMER_TERMS, TERMS } from '../world/terms.ts';
import { say, signedIn, type Context } from './context.ts';
import { notFound } from './refusal.ts';

type Acceptance = { tcCode: string; versionNumber?: string | null; acceptTimeStamp: string };

export const termsResolvers = {
  checkTermsAndConditions: (_: object, context: Context) => list(context, false),
  acceptedTermsAndConditions: (_: object, context: Context) => list(context, true),
  acceptTermsAndConditions: (
    { acceptTermsAndConditions: sent }: { acceptTermsAndConditions: Acceptance },
    context: Context,
  ) => {
    // Only current documents are searched, so the former terms cannot be accepted here. A missing
    // version number below stands for the current version.
    const terms = TERMS.find(({ code }) => code === sent.tcCode) ?? notFound('terms document');
    acceptNow(
      signedIn(context).sub,
      { code: terms.code, version: sent.versionNumber ?? terms.version },
      sent.acceptTimeStamp,
    );
    return { result: true };
  },
};

function list(context: Context, isAccepted: boolean) {
  const accepted = acceptances.get(signedIn(context).sub);
  // The former terms can show up only among the accepted ones; nobody is asked to accept them any
  // more.
  const documents = isAccepted ? [...TERMS, FORMER_TERMS] : TERMS;
  const nodes = documents.map((terms) => ({
    tcCode: terms.code,
    versionNumber: terms.version,
    title: say(terms.title, context),
    versionDetails: terms.version,
    acceptDate: accepted[acceptanceKey(terms)] ?? null,
    URL:
      terms.file &&
      `${context.origin}/gdpr/tc/${terms.file}_${context.language === 'fr' ? 'FR' : 'NL'}.pdf`,
  }));
  // A document without a date gives false, which matches only the list of open ones, so no
  // document is in both lists.
  return { nodes: nodes.filter(({ acceptDate }) => (acceptDate !== null) === isAccepted) };
}

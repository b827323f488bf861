/*
 * Sends the request and shows it in the cached status before the server has answered. If the
 * answer gets lost, `find` reads the status to learn whether the request got through.
 */
import { RightOfAccessProgress } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { RefusedError } from '@/app/cache/changes/judge';
import { translate } from '@/i18n/engine';
import { getRightOfAccessStatusDocument, requestRightOfAccessDocument } from '../../operations';
import { RIGHT_OF_ACCESS_KEYS } from './rightOfAccessKeys';

const { InProgress } = RightOfAccessProgress;

/** Asks for all that the group knows about the customer. */
export const requestOverview = defineChange<Record<string, never>, true>({
  name: 'privacy.requestRightOfAccess',
  needsConnection: true,
  touches: () => ['right of access'],
  explain: () => translate('errors:Profile.Privacy.MyData.RightOfAccess.RequestFailed'),
  topic: () => 'something went wrong when loading the status of your request',
  async send(_input, { request }) {
    const answer = await request(requestRightOfAccessDocument, {});
    // A false or missing result is an answer all the same, so it is thrown as a refusal and not
    // taken for a lost one.
    if (!answer.requestRightOfAccess?.result) throw new RefusedError();
    return true;
  },
  async find(_input, { request }) {
    const { rightOfAccessStatus } = await request(getRightOfAccessStatusDocument, {});
    // Gives true or undefined, never false: another status doesn't confirm the request.
    return rightOfAccessStatus?.requestStatus === InProgress || undefined;
  },
}).showIn(RIGHT_OF_ACCESS_KEYS.rightOfAccessStatus, (data) => {
  const { rightOfAccessStatus: status } = data;
  // Without a status there is nothing to build on, and one in progress needs no change, so the
  // same object goes back.
  if (!status || status.requestStatus === InProgress) return data;
  return { rightOfAccessStatus: { ...status, requestStatus: InProgress } };
});

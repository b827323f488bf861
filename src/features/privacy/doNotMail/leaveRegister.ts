import { CommunicationChannelType } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { PROFILE_KEYS } from '@/features/profile';
import { translate } from '@/i18n/engine';
import { updateIsRobinsonMailDocument, updateIsRobinsonPostDocument } from '../operations';

const { Email } = CommunicationChannelType;

/** The register has two parts, and the app only knows the way out of them. */
type LeaveRegister = {
  channel: CommunicationChannelType;
  updatedAt: string;
  /** There it is about the messages in the app, not about newsletters. */
  isForInbox?: boolean;
};

/** The group may write to the customer again, by e-mail or by post. */
export const leaveRegister = defineChange<LeaveRegister>({
  name: 'privacy.leaveDoNotMailRegister',
  lastWins: true,
  touches: ({ channel }) => [`do-not-mail ${channel}`],
  describe: ({ channel }) =>
    translate(
      channel === Email
        ? 'Profile.Newsletter.Subscriptions.SectionTitle.Email'
        : 'Profile.Newsletter.Subscriptions.SectionTitle.Post',
    ),
  explain: (_error, { isForInbox }) =>
    translate(
      isForInbox
        ? 'errors:Profile.NotificationInbox.UpdateIsRobinsonMailFailed'
        : 'errors:Profile.Newsletter.Subscriptions.UpdateIsRobinsonFailed',
    ),
  topic: ({ channel, isForInbox }) =>
    isForInbox
      ? 'something went wrong when updating your notification preferences'
      : `something went wrong when updating your Robinson ${channel === Email ? 'Mail' : 'Post'} status`,
  send({ channel, updatedAt }, { request }) {
    const about = { updatedAt, technicalContext: { appSignature: getTechnicalContext() } };
    return channel === Email
      ? request(updateIsRobinsonMailDocument, { isRobinsonMail: false, ...about })
      : request(updateIsRobinsonPostDocument, { isRobinsonPost: false, ...about });
  },
}).showIn(PROFILE_KEYS.profile, (data, { channel }) => {
  const flag = channel === Email ? 'isRobinsonMail' : 'isRobinsonPost';
  return data.profile?.[flag] ? { profile: { ...data.profile, [flag]: false } } : data;
});

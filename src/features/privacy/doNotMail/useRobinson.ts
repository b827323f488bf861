/*
 * Reads from the profile whether the customer is registered against advertising by e-mail and by
 * post, and asks before taking them out. The two flags choose the wording of both banner and
 * question. Nothing is sent until the question is confirmed; then one change goes out per channel.
 */
import type { GetProfileQuery } from '@/api/schema';
import { CommunicationChannelType } from '@/api/schema/enums';
import { profileSelectors, useSelectProfile } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { leaveRegister } from './leaveRegister';

const { Email, Post } = CommunicationChannelType;

/**
 * Narrows the profile to the two flags that matter here.
 */
const selectRegister = (data: GetProfileQuery) => ({
  isRobinsonMail: profileSelectors.isRobinsonMail(data),
  isRobinsonPost: profileSelectors.isRobinsonPost(data),
});

/** Whether the customer has asked for no advertising, and the question whether that should change. */
export function useRobinson() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { data } = useSelectProfile({ select: selectRegister });
  // Until the profile is there, both flags read as false.
  const { isRobinsonMail = false, isRobinsonPost = false } = data ?? {};
  const asked = nameWhatWasAsked(isRobinsonMail, isRobinsonPost);

  /** Without a channel the question is about both. */
  const handleUpdate = (channel?: CommunicationChannelType) =>
    showAlert({
      title: t('Profile.Newsletter.Subscriptions.BottomSheet.Title'),
      description: t(`Profile.Newsletter.Subscriptions.BottomSheet.BodyCopy.${asked}`),
      buttons: [
        {
          text: t('Profile.Newsletter.Subscriptions.BottomSheet.ConfirmButton'),
          onPress() {
            // Taken when the customer confirms, not when the question opens, and shared by both
            // channels.
            const updatedAt = new Date().toISOString();
            // With a channel the list holds just that one. Without it there are two changes, post
            // first and then e-mail.
            for (const each of channel ? [channel] : [Post, Email])
              leaveRegister({ channel: each, updatedAt });
          },
        },
        { text: t('Profile.Newsletter.Subscriptions.BottomSheet.TertiaryButton'), style: 'cancel' },
      ],
      tracking: { topic: '' },
    });

  return {
    isRobinsonMail,
    isRobinsonPost,
    getBannerText: () => t(`Profile.Newsletter.Subscriptions.HeaderTitle.${asked}`).trim(),
    handleUpdate,
  };
}

/**
 * The result is the last part of a translation key, so each name needs its text under both
 * HeaderTitle and BodyCopy.
 */
function nameWhatWasAsked(isRobinsonMail: boolean, isRobinsonPost: boolean) {
  // Post decides first. Mail alone gives 'RobinsonMail', and so does neither flag; both give
  // 'RobinsonMailAndPost'.
  if (!isRobinsonPost) return 'RobinsonMail';
  return isRobinsonMail ? 'RobinsonMailAndPost' : 'RobinsonPost';
}

import { useMemo } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { richTextToPlainText } from '@/app/text/richTextToPlainText';
import { useDKMAEMNotifications } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { Notification } from '@/ui/banners/Notification';
import {
  getNotificationStyleFromMessageType,
  sortAEMNotificationsByMessageType,
} from './notifications';
import { useDKMAEMData } from './useDKMAEMData';

/** What the editors have to tell, until the customer closes it. */
export function DKMHomeAemNotifications() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { notifications } = useDKMAEMData();
  const { shownAEMNotifications: closed, setShownAEMNotification } = useDKMAEMNotifications();
  const shown = useMemo(
    () => sortAEMNotificationsByMessageType(notifications, closed),
    [notifications, closed],
  );
  return shown.map(({ uuid, messageTitle, messageText, messageType, cta }) => {
    const link = cta?.externalizedUrl;
    return (
      <Notification
        key={uuid}
        notificationStyle={getNotificationStyleFromMessageType(messageType)}
        messageTitle={messageTitle ?? undefined}
        messageText={richTextToPlainText(messageText)}
        label={cta?.label || undefined}
        onPressData={
          link && cta.label ? { onNotificationPress: () => void openUrl(link) } : undefined
        }
        onCloseData={{
          onClose: () => uuid && setShownAEMNotification(uuid),
          accessibilityLabelClose: t(
            'accessibility:GlobalComponents.Notification.AccessibilityLabel.Close',
          ),
        }}
        containerStyle={styles.notification}
      />
    );
  });
}

/** Their pictures, further down the page. */
export function DKMHomeActionBanners() {
  const { styles } = useThemedStyles(themedStyles);
  const { actionBanners } = useDKMAEMData();
  return actionBanners?.map((banner) => {
    if (!banner?.image) return null;
    const title = richTextToPlainText(banner.title);
    return (
      <TrackedBanner
        key={banner.image}
        id={title}
        mbox="dkm_home_actionbanner"
        style={styles.banner}
      >
        <ActionBanner
          imageUrl={banner.image}
          title={title}
          subtitle={richTextToPlainText(banner.subTitle)}
          titleStyle={styles.bannerTitle}
          bottomDivider
        />
      </TrackedBanner>
    );
  });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  notification: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  banner: { marginTop: spacing.l },
  bannerTitle: { color: colors.colorPromo500 },
}));

/*
 * Shows one push message in full, with its date, its HTML and, if it has one, a button that leads
 * on. The item that comes in is only the entry of the list; the content arrives through
 * useOpenedPush, which opens the message at the push service and has the list fetched again so
 * that it counts as read. The bin in the header works from the list entry alone, so it doesn't
 * depend on that content.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import { formatNotificationDate } from '@/app/dates/formatNotificationDate';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { formatHtml } from '@/app/text/formatHtml';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { linkTo } from '@/navigation/links/linkTo';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { HtmlView } from '@/platform/htmlView';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { TextPage } from '../../components/TextPage';
import { InboxFailure } from '../InboxNotice';
import { useOpenedPush } from './openedPush';
import { getPushTheme } from './pushTopics';
import { removePush } from './removePush';
import { isPage, type UserInboxItem } from './userInbox';

const INITIAL_HEIGHT = 380;

/** A push message, whole. */
export function PushScreen({ item }: { item: UserInboxItem }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const title = item.title || item.message || '';
  // Has to stay above the early returns, both because hooks must run on each render and because
  // the bin should be there while the message is loading or has failed.
  useTrash(item.id, title);
  const { data: opened, isError } = useOpenedPush(item);

  // Content is looked at before the error, so a message that has been loaded stays on screen even
  // if a later fetch fails.
  if (!opened) {
    if (isError) return <InboxFailure />;
    return (
      <Offline.State>
        <ActivityIndicator />
      </Offline.State>
    );
  }
  const { content, extra, time } = opened;
  // The kind is checked on the opened message, not on the list entry. A message that isn't a page,
  // or has no content, leaves the screen blank apart from the header.
  if (!isPage(opened) || !content) return null;

  // The message's own style wins.
  const style = `body{margin:0;font-family:"Trebuchet MS",sans-serif;color:${theme.colors.colorNeutral900}}`;
  // The button needs both a title and a link. Its text and target come from the opened message,
  // its colours from the type on the list entry.
  const { ctaTitle, ctaDeepLink } = extra;
  return (
    <TextPage style={styles.page}>
      <Text.Subtext style={styles.date}>{formatNotificationDate(time)}</Text.Subtext>
      <HtmlView
        html={formatHtml({ html: content, style })}
        title={title}
        initialHeight={INITIAL_HEIGHT}
        onOpenLink={(link) => void openUrl(link, { linkTo })}
        userAgent={APP_USER_AGENT}
      />
      <View style={styles.line} />
      {ctaTitle && ctaDeepLink && (
        <ThemeProvider theme={getPushTheme(item.extra?.type)}>
          <Button.Primary
            title={ctaTitle}
            testID={makeTestID('userInboxDetailPrimaryButton')}
            onPress={() => void openUrl(ctaDeepLink, { linkTo })}
          />
        </ThemeProvider>
      )}
    </TextPage>
  );
}

/** It is there from the start: nobody has to read what they throw away. */
function useTrash(itemId: string, title: string) {
  const { t } = useTranslation();
  const leave = useLeaveScreen();
  // The buttons are memoised so that the header gets a new array only when the message, the
  // language or the way out changes.
  useNavButtons(
    useMemo(
      () => [
        {
          icon: 'FunctionalTrash',
          accessibilityLabel: t('accessibility:navButtons.delete'),
          action() {
            // The removal isn't awaited: the list drops the message at once and puts it back if
            // the server refuses, so the screen can close straight away.
            removePush({ itemId, title });
            leave();
          },
        },
      ],
      [itemId, leave, t, title],
    ),
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { paddingTop: spacing.l },
  date: { color: colors.colorNeutral600 },
  line: { height: 1, backgroundColor: colors.colorNeutral200 },
}));

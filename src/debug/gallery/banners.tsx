/*
 * Shows the banners and notifications with their optional parts present, absent or wrong. Most
 * presses end in `noop`, because an example needs a handler to look pressable but has nowhere to
 * go. Only the notifications hold state: they can be closed, and their presses are counted below
 * the list so that one can see that a press arrived.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { imageShopsPartnerBackupBackground } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { Banner } from '@/ui/banners/Banner';
import { Notification, type NotificationStyle } from '@/ui/banners/Notification';
import { Text } from '@/ui/text/Text';

/** The back end draws it, so it shows in the browser only. */
const PICTURE = '/pictures/scenes/offers-fresh.png';

/**
 * The four differ in what they lack: the second has no texts, the third no `onPress`, and the last
 * points to a picture that can't be loaded. The first is the one with a `defaultSource` to fall
 * back on.
 */
export function ActionBanners() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <ActionBanner
        imageUrl={PICTURE}
        title="From the market"
        subtitle="Twenty recipes with the vegetables of the season"
        roundedBorders
        maxImageHeight={140}
        defaultSource={imageShopsPartnerBackupBackground}
        onPress={noop}
      />
      <ActionBanner imageUrl={PICTURE} maxImageHeight={140} roundedBorders onPress={noop} />
      <ActionBanner
        imageUrl={PICTURE}
        title="Square, without a way on"
        maxImageHeight={100}
        bottomDivider
      />
      <ActionBanner
        imageUrl="/nowhere.png"
        title="The picture isn't there"
        roundedBorders
        onPress={noop}
      />
    </View>
  );
}

export function Banners() {
  const { styles, theme } = useThemedStyles(themedStyles);
  // `subtitleColor` takes a colour and not a style, so the colours are read from the theme here
  // instead of in `themedStyles`. They follow the theme that surrounds the example.
  const { colorNeutral600, errorForeground } = theme.colors;
  return (
    <>
      <Banner title="Digital receipts" icon="FunctionalBarcode" onPress={noop} />
      <Banner
        title="Pay with the app"
        subtitle="Faster at the till"
        subtitleColor={colorNeutral600}
        icon="FunctionalBarcode"
        active
        // oxlint-disable-next-line react/style-prop-object
        style="cta"
        actionText="Activate"
        onPress={noop}
      />
      <Banner
        title="Pay with the app"
        subtitle="Your payments are blocked. Call us to find out why and what to do."
        subtitleColor={errorForeground}
        icon="FunctionalBarcode"
        // oxlint-disable-next-line react/style-prop-object
        style="blocked"
        onPress={noop}
      />
      <Banner title="With an element of its own" iconComp={<View style={styles.ownElement} />} />
      <Banner title="Without anything" topDivider bottomDivider={false} />
      <Banner showPlaceholder />
    </>
  );
}

/**
 * The order here is the order on the screen. Each kind is also the React key and the mark in
 * `closed`, so a kind listed twice would be closed twice by one press.
 */
const KINDS: NotificationStyle[] = ['error', 'warning', 'info'];

export function Notifications() {
  const { styles } = useThemedStyles(themedStyles);
  // Holds the kinds that were closed. After closing the warning it is `['warning']`, and the
  // filter leaves error and info. Nothing takes a kind out again: they return when the component
  // is mounted anew.
  const [closed, setClosed] = useState<string[]>([]);
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.list}>
      {KINDS.filter((kind) => !closed.includes(kind)).map((kind) => (
        <Notification
          key={kind}
          notificationStyle={kind}
          messageTitle="Device no longer locked"
          messageText="To pay with the app again, lock your device and secure it."
          label="Today, 12:30"
          onPressData={{
            // One counter serves all notifications that can be pressed, so the number below is
            // their sum and doesn't tell which one it was.
            onNotificationPress: () => setPresses(presses + 1),
            accessibilityLabelPress: 'Open the settings',
          }}
          onCloseData={{
            // Makes a new array instead of pushing to the old one; React would see the same
            // reference and skip the render.
            onClose: () => setClosed([...closed, kind]),
            accessibilityLabelClose: 'Close notification',
          }}
        />
      ))}
      <Notification
        notificationStyle="warning"
        messageTitle="Just to read"
        messageText="Our stores close at noon on 24 December."
      />
      <Notification
        notificationStyle={undefined}
        messageTitle="Of an unknown kind"
        messageText="It can be pressed."
        onPressData={{ onNotificationPress: () => setPresses(presses + 1) }}
      />
      <Text.Subtext>{presses} presses</Text.Subtext>
    </View>
  );
}

/**
 * Width and height of `ownElement` are equal, so that the largest radius turns it into a circle.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  ownElement: {
    width: 48,
    height: 48,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary300,
  },
}));

/*
 * Draws the top row of the profile tab with initials, name and a line below. The parent decides
 * what a press does and supplies the loading and error state; this component turns these into
 * texts, colours and a spoken label. The badge for something new comes from the store, and a press
 * clears it there.
 */
import { View } from 'react-native';
import { useStore } from '@/app/store/useStore';
import { useUiActions } from '@/app/store/useUi';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = {
  /**
   * May be empty: the title then shows BLANK and the spoken label uses the subtitle.
   */
  username: string;
  initials: string;
  isLoading: boolean;
  /** The profile couldn't be fetched: a press tries again. */
  hasError: boolean;
  /**
   * One callback for both cases: ProfileHeader refetches after an error and otherwise opens the
   * account page.
   */
  onPress: () => void;
};

/** The customer by name, and the way to everything about the account. */
export function UserProfileHeader({ username, initials, isLoading, hasError, onPress }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isNew = useStore((state) => state.showManageProfileBadge);
  const { setShowManageProfileBadge } = useUiActions();
  // The error text goes before any name, and the subtitle changes along with it, so the row speaks
  // of the failure and the retry together.
  const title = hasError ? t('errors:Profile.ManageProfile.UserInfo.FetchFailed') : username;
  const subtitle = hasError
    ? t('errors:GlobalErrorScreen.GenericError.TertiaryButton')
    : t('Profile.ManageProfile.FeatureTitle');
  const tag = isNew ? t('BottomNavTab.Badge.New') : undefined;
  const press = () => {
    // After an error the press only tries again and the account page isn't opened, so the badge
    // has to stay for a later visit.
    if (!hasError) setShowManageProfileBadge(false);
    onPress();
  };
  // The label joins what there is: "Ann Lee" with the tag "New" gives "Ann Lee, New"; without the
  // tag it is "Ann Lee". With no name and no tag only the subtitle is left.
  return (
    <ListItem
      bottomDivider
      disabled={isLoading}
      accessibilityRole="button"
      accessibilityLabel={[title || subtitle, tag].filter(Boolean).join(', ')}
      accessibilityHint={subtitle}
      testID={makeTestID('manageProfileListItem')}
      onPress={press}
    >
      <View style={[styles.avatar, hasError && styles.unknown]}>
        <Text.Body bold maxFontSizeMultiplier={1.3} style={styles.initials}>
          {initials}
        </Text.Body>
      </View>
      <ListItem.Content>
        <ListItem.Title testID={makeTestID('username')} style={hasError && styles.error}>
          {title || BLANK}
        </ListItem.Title>
        <ListItem.Subtitle testID={makeTestID('manageProfileText')}>{subtitle}</ListItem.Subtitle>
      </ListItem.Content>
      {tag && <ListItem.Tag text={tag} />}
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * Used for width and height alike, so that the large border radius gives a circle.
 */
const AVATAR = 48;
/** Keeps the name's place while it is on its way. */
const BLANK = '\u00A0';

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral800,
  },
  unknown: { backgroundColor: colors.colorNeutral300 },
  initials: { color: colors.colorNeutral000 },
  error: { color: colors.errorForeground },
}));

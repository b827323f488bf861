/*
 * Shows the personal data, phone numbers and address of the profile as three rows, each of which
 * opens the screen that changes it. A step-up guard stands in front, and closing it goes back.
 * Behind it one profile query feeds all rows; a spinner or a failure with a retry takes their
 * place while there is no answer. The helpers at the end turn the raw profile into the texts of
 * the rows.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { GetProfileQuery } from '@/api/schema';
import { PhoneType } from '@/api/schema/enums';
import { useFullAddress } from '@/app/addresses/fullAddress';
import { toAnswer } from '@/app/cache/answer';
import { formatDate } from '@/app/dates/formatDate';
import { formatPhoneNumber, getNumberFromPhone } from '@/app/phones/phoneNumber';
import { makeTestID } from '@/app/testing/testId';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { StepUpGuard } from '@/identity/guards/StepUpGuard';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useSelectProfile } from '../data/useSelectProfile';
import { NameChangeBanner } from './NameChangeBanner';
import { type PersonalData, readBirthday } from './personalData';
import { useAvailableGenders } from './personalDataOptions';

/** What the profile holds, and the ways to change it. */
export function UserInfoScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <StepUpGuard
      title={t('GlobalComponents.StepUpAuth.Modal.Title')}
      description={t('GlobalComponents.StepUpAuth.Modal.Description')}
      onClose={() => navigation.goBack()}
    >
      <UserInfo />
    </StepUpGuard>
  );
}

/**
 * A component of its own, so that its hooks, the query among them, run only once the guard renders
 * it.
 */
function UserInfo() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Selects the whole profile, since the rows between them need name, phones, address and the
  // pending name change.
  const query = useSelectProfile({ select: ({ profile: all }) => all });
  const answer = toAnswer(query);
  // Turns null into undefined, because the default parameter of useDescription applies to
  // undefined only; destructuring null would throw.
  const profile = query.data ?? undefined;
  // This hook and the next run even without a profile. They have to stay above the early returns,
  // as React needs the same hooks in the same order on each render.
  const address = useFullAddress(profile?.address);
  const personalData = useDescription(profile);
  // Rows without their values would read as data that we don't have.
  if (answer.is === 'unknown') return <ActivityIndicator />;
  // Past this line the query has been answered, yet the profile itself may still be absent, hence
  // the optional access below.
  if (answer.is === 'failed') return <FailureState onRetry={answer.retry} />;
  return (
    <MenuPage testID={makeTestID('userInfoScrollView')}>
      {profile?.pendingNameChange && <NameChangeBanner />}
      <InfoItem
        title={t('Profile.ManageProfile.UserInfo.MenuCardTitle.PersonalData')}
        hint={t(
          'accessibility:Profile.ManageProfile.UserInfo.MenuCardTitle.AccessibilityHint.PersonalData',
        )}
        testID="personalDataListItem"
        onPress={() => navigation.navigate('PROFILE_USERINFO_PERSONAL_DATA')}
      >
        <InfoLine testID="personalDataInfo">{personalData}</InfoLine>
      </InfoItem>
      <InfoItem
        title={t('Profile.ManageProfile.UserInfo.MenuCardTitle.Phone')}
        hint={t(
          'accessibility:Profile.ManageProfile.UserInfo.MenuCardTitle.AccessibilityHint.Phone',
        )}
        testID="phoneNumberListItem"
        onPress={() => navigation.navigate('PROFILE_USERINFO_PHONENUMBER')}
      >
        {listNumbers(profile).map((number) => (
          <InfoLine key={number} testID="phoneNumber">
            {number}
          </InfoLine>
        ))}
      </InfoItem>
      <InfoItem
        title={t('Profile.ManageProfile.UserInfo.MenuCardTitle.Address')}
        hint={t(
          'accessibility:Profile.ManageProfile.UserInfo.MenuCardTitle.AccessibilityHint.Address',
        )}
        testID="addressListItem"
        onPress={() => navigation.navigate('PROFILE_USERINFO_ADDRESS')}
      >
        {address && <InfoLine testID="address">{address}</InfoLine>}
      </InfoItem>
    </MenuPage>
  );
}

type InfoItemProps = {
  title: string;
  hint: string;
  /**
   * The bare name: InfoItem passes it through makeTestID itself, so callers must not.
   */
  testID: string;
  onPress: () => void;
  /**
   * The lines under the title. There may be none, as for a profile without an address, and the row
   * can still be pressed to add one.
   */
  children: ReactNode;
};

const InfoItem = ({ title, hint, testID, onPress, children }: InfoItemProps) => (
  <ListItem
    bottomDivider
    accessibilityRole="button"
    accessibilityHint={hint}
    testID={makeTestID(testID)}
    onPress={onPress}
  >
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      {children}
    </ListItem.Content>
    <ListItem.Chevron />
  </ListItem>
);

const InfoLine = ({ children, testID }: { children: string; testID: string }) => (
  <ListItem.Subtitle testID={makeTestID(testID)}>{children}</ListItem.Subtitle>
);

/** "Emma Verlinden, Female, 17/04/1988", of which only what is known. */
function useDescription({ firstName, lastName, genderCode, dateOfBirth }: PersonalData = {}) {
  // An unset or unlisted gender code finds no option and gives undefined, which the last filter
  // drops.
  const gender = useAvailableGenders().find(({ value }) => value === genderCode)?.title;
  // The day is read from the first ten characters, so '1988-04-17T00:00:00.000Z' shows as
  // 17/04/1988 in any time zone.
  const birthday = formatDate(readBirthday(dateOfBirth), { format: 'dd/MM/yyyy' });
  // Filtered before joining, so a last name alone gets no blank in front.
  const name = [firstName, lastName].filter(isValidString).join(' ');
  // With a first name and a birthday only, this gives "Emma, 17/04/1988", without a doubled comma.
  return [name, gender, birthday].filter(isValidString).join(', ');
}

/** Mobile ones first. */
function listNumbers(profile: GetProfileQuery['profile'] | undefined): string[] {
  const phones = profile?.phone ?? [];
  // Filtering twice keeps the stored order within each group: fixed A, mobile B, mobile C becomes
  // B, C, A.
  return [
    ...phones.filter(({ type }) => type === PhoneType.Mobile),
    ...phones.filter(({ type }) => type !== PhoneType.Mobile),
  ].map((phone) => {
    const number = getNumberFromPhone(phone);
    // The fallback uses || and not ??, so an empty result of the formatter also gives way to the
    // plain number.
    return formatPhoneNumber(number).number || number;
  });
}

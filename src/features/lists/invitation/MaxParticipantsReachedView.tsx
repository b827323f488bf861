/*
 * Tells that there is no room and offers only the way back. It sets its own theme, because
 * InvitationGate shows it in place of its children and so outside the theme that the Dkm screen
 * puts around the invitation.
 */
import { useNavigation } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { imageShareListDkm, imageShareListTransversal } from '@/theme/illustrations/pictures';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';

/** The list of an invitation is full. */
export function MaxParticipantsReachedView({ type }: { type?: ListSubTypeV2 }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // A missing type, which is what InvitationGate passes for a transversal invitation, gives the
  // general picture and no theme of a brand.
  const isDkm = type === ListSubTypeV2.Dkm;
  return (
    <ThemeProvider theme={isDkm ? 'dkm' : undefined}>
      <ImageCTAModal
        hasCloseButton
        image={isDkm ? imageShareListDkm : imageShareListTransversal}
        title={t('ShoppingLists.ShareList.MaxParticipantsReached.Title')}
        subTitle={t('ShoppingLists.ShareList.MaxParticipantsReached.Description')}
        cancelButtonProps={{
          label: t('ShoppingLists.ShareList.MaxParticipantsReached.Back'),
          testID: makeTestID('maxParticipantReachedCancelButton'),
          onPress: navigation.goBack,
        }}
      />
    </ThemeProvider>
  );
}

/*
 * Shows the terms that await agreement in a sheet at the bottom, each with its own tick, above one
 * button to accept. It holds neither ticks nor errors itself: the parent passes them in and hears
 * of changes through onToggle and onAccept. The one thing it remembers is the last list that was
 * not empty, through useLastTerms, so the content stays while the sheet closes.
 */
import { type Ref, useState } from 'react';
import { ScrollView, useWindowDimensions, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { imageLogo_48YeltoSimple } from '@/theme/illustrations/pictures';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Image } from '@/ui/media/Image';
import { Modal } from '@/ui/modals/Modal';
import { Text } from '@/ui/text/Text';
import { useCoveredByToast } from '@/ui/toasts/toastStore';
import type { TermsAndConditionsNode } from './data/useAcceptedTermsAndConditions';
import { TermsAndConditionsCheckbox } from './TermsAndConditionsCheckbox';
import { TermsAndConditionsModalDescription } from './TermsAndConditionsModalDescription';

/**
 * The tick travels with the term, so a toggle has to arrive as a new list from the parent.
 */
type Term = TermsAndConditionsNode & { isChecked: boolean };

type Props = {
  isVisible: boolean;
  termsAndConditions: Term[];
  hasAcceptedTermsAndConditionsBefore: boolean;
  isUpdating: boolean;
  /**
   * Marks only the terms without a tick; a row loses its error as soon as it is ticked.
   */
  showErrors: boolean;
  /** The first tick that is still missing. */
  firstMissingRef: Ref<ViewInstance>;
  onToggle: (term: Term) => void;
  /**
   * Also called while ticks are missing, as the button is not disabled for them. The parent
   * decides whether to accept or to turn on showErrors.
   */
  onAccept: () => void;
};

/** There is no way past it but to agree. */
export function TermsAndConditionsModal({
  isVisible,
  termsAndConditions,
  hasAcceptedTermsAndConditionsBefore,
  isUpdating,
  showErrors,
  firstMissingRef,
  onToggle,
  onAccept,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  // Limits the sheet to the window: short terms give a low sheet, long ones scroll.
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // After a failure the button stands above the message, for another try.
  const coveredByToast = useCoveredByToast();
  const isRegistered = useIsUserRegistered();
  const title = isRegistered
    ? t('GlobalComponents.TermsAndConditions.Title.RegisteredUser')
    : t('GlobalComponents.TermsAndConditions.Title.UnregisteredUser');
  const terms = useLastTerms(termsAndConditions);
  // Found by identity in the same list that is rendered below, so firstMissingRef sits on one
  // checkbox at most. With the first of three ticked it moves to the second; with all ticked it is
  // attached to none.
  const firstMissing = terms.find(({ isChecked }) => !isChecked);
  return (
    <Modal isVisible={isVisible} accessibilityLabel={title} style={styles.atBottom}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={[styles.sheet, { maxHeight: height }]}
        contentContainerStyle={[
          styles.content,
          { paddingBottom: bottom + theme.spacing.l + coveredByToast },
        ]}
      >
        <Image
          source={imageLogo_48YeltoSimple}
          testID={makeTestID('yeltoIcon')}
          style={styles.logo}
        />
        <Text.Header4
          testID={makeTestID('termsAndConditionsBottomSheetTitle')}
          style={styles.centred}
        >
          {title}
        </Text.Header4>
        <TermsAndConditionsModalDescription
          isRegisteredUser={isRegistered}
          hasAcceptedTermsAndConditionsBefore={hasAcceptedTermsAndConditionsBefore}
        />
        {terms.map((term) => (
          <TermsAndConditionsCheckbox
            key={`${term.tcCode} ${term.versionNumber}`}
            acceptStringKey="GlobalComponents.TermsAndConditions.Accept"
            andString={t('GlobalComponents.TermsAndConditions.And')}
            errorString={t('GlobalComponents.TermsAndConditions.ErrorMessage')}
            links={[{ text: term.title || term.tcCode, url: term.URL }]}
            linkStyle={{ color: getReadablePrimary(theme.colors, isDark) }}
            isChecked={term.isChecked}
            showError={showErrors && !term.isChecked}
            focusRef={term === firstMissing ? firstMissingRef : undefined}
            onPressed={() => onToggle(term)}
          />
        ))}
        <Button.Primary
          title={t('GlobalComponents.TermsAndConditions.PrimaryButton')}
          loading={isUpdating}
          testID={makeTestID('termsAndConditionsBottomSheetAcceptButton')}
          onPress={onAccept}
        />
      </ScrollView>
    </Modal>
  );
}

/** The list is empty by the time the modal slides away. */
function useLastTerms(terms: Term[]): Term[] {
  // Starts with the list of the first render, which may be empty; then nothing is listed until
  // terms arrive.
  const [last, setLast] = useState(terms);
  // After [A, B] an empty list still gives [A, B]. The comparison with last also ends the extra
  // render that setLast causes, which would otherwise repeat without end.
  if (terms.length === 0 || terms === last) return last;
  // Set during the render and not in an effect, so React renders again at once and no outdated
  // ticks are painted.
  setLast(terms);
  return terms;
}

/**
 * With flexGrow 0 the scroll view is only as high as its content, which lets atBottom push it to
 * the lower edge. The paddingBottom given in the component wins over the general padding here.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  atBottom: { justifyContent: 'flex-end' },
  sheet: { flexGrow: 0, backgroundColor: colors.colorNeutral000 },
  content: {
    alignSelf: 'center',
    gap: spacing.m,
    width: '100%',
    maxWidth: gridSize * 60,
    padding: spacing.l,
  },
  logo: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
}));

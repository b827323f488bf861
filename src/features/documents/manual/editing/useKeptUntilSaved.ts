import { useEffect, useRef, useState } from 'react';
import { useClearUserErrors } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { type GoBackHandler, useGoBackEffect } from '@/navigation/header/useGoBackEffect';
import { returnBelow } from '@/navigation/returnBelow';
import { guardUnsavedWork } from '@/platform/unsavedWork';
import { useAlert } from '@/ui/alerts/useAlert';

const OVERVIEWS = { Receipts: 'RECEIPTS_OVERVIEW', Warranties: 'WARRANTIES_OVERVIEW' } as const;

type Options = { kind: keyof typeof OVERVIEWS; isChanged: boolean };

/**
 * Asks before anything is lost that was typed or picked. Once it is saved, the function that comes back leads to the
 * overview: at once, or when the customer is back on this screen.
 */
export function useKeptUntilSaved({ kind, isChanged }: Options): () => void {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const clearErrors = useClearUserErrors();
  const [isSaved, setIsSaved] = useState(false);
  const takeBackQuestion = useRef<() => void>(undefined);

  const ask: GoBackHandler = (leave) => {
    takeBackQuestion.current = showAlert({
      title: t(`Profile.${kind}.BottomSheet.HeroMessage`),
      description: t(`Profile.${kind}.BottomSheet.BodyCopy`),
      buttons: [
        {
          text: t(`Profile.${kind}.BottomSheet.PrimaryButton`),
          style: 'destructive',
          onPress() {
            // Another try would save what was just given up.
            clearErrors();
            leave();
          },
        },
        { text: t(`Profile.${kind}.BottomSheet.TertiaryButton`), style: 'cancel' },
      ],
      tracking: { topic: 'Leave screen with unsaved changes' },
    });
  };
  const isUnsaved = isChanged && !isSaved;
  useGoBackEffect(isUnsaved ? ask : undefined);
  useEffect(() => (isUnsaved ? guardUnsavedWork() : undefined), [isUnsaved]);

  useEffect(() => {
    if (isSaved) takeBackQuestion.current?.();
  }, [isSaved]);
  useFrontEffect(isSaved, () => returnBelow(OVERVIEWS[kind]));
  return () => setIsSaved(true);
}

/*
 * Renders the header of the sheet for picking an attachment, with a title that mentions files
 * besides images only if `allowsPdf` is set.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';

export function FilePickMenuTitle({ allowsPdf }: { allowsPdf: boolean }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  return (
    <BottomSheetHeader
      title={t(
        `GlobalComponents.ImagePicker.HeroMessage.${allowsPdf ? 'ImageAndFile' : 'ImageOnly'}`,
      )}
      containerStyle={{ paddingHorizontal: spacing.m, paddingTop: spacing.m }}
    />
  );
}

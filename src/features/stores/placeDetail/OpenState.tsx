/*
 * Works out whether a place counts as open and words it, once as a coloured line and once as a
 * label for screen readers. Both go through the same internal hook, so they agree on open or
 * closed. That hook gives undefined where there is nothing to say, and then neither the line nor
 * the label exists.
 */
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { getCloseLabel } from '../domain/openingTimes';

export type OpenStateProps = {
  storeType?: StoreType | null;
  /** False while the place is closed for longer. */
  isActive?: boolean | null;
  /** The server's verdict. */
  isCurrentlyOpen?: boolean | null;
  /** Without it there is no such line. */
  openLabel?: string;
  /**
   * Complete, translated texts, not bare hours; when absent, the line ends after the state.
   */
  closesAtLabel?: string;
  opensAtLabel?: string;
};

/** "Open | Close at 20:00". Stations are always open and don't say it. */
export function OpenState(props: OpenStateProps) {
  const { styles } = useThemedStyles(themedStyles);
  const state = useOpenState(props);
  // No state means no line at all, not a closed one.
  if (!state) return null;
  const { isOpen, label, next } = state;
  return (
    <Text.Body>
      <Text.Body style={isOpen ? styles.open : styles.closed}>{label}</Text.Body>
      {next && <Text.Body style={styles.next}>{` | ${next}`}</Text.Body>}
    </Text.Body>
  );
}

/** The same for screen readers. */
export function useOpenStateLabel(props: OpenStateProps) {
  const state = useOpenState(props);
  if (!state) return undefined;
  return state.isOpen && state.next ? `${state.label}, ${state.next}` : state.label;
}

/**
 * Returns the verdict, its word and the text for the next change of state. The caller supplies the
 * words for the open case, while those for the closed cases are translated here.
 */
function useOpenState({
  storeType,
  isActive,
  isCurrentlyOpen,
  openLabel,
  closesAtLabel,
  opensAtLabel,
}: OpenStateProps) {
  const { t } = useTranslation();
  if (!openLabel || storeType === StoreType.Petrava24) return undefined;
  // Open needs both flags. With isCurrentlyOpen true and isActive false the place goes on to the
  // closed branch, and so does one whose isActive is null.
  if (isCurrentlyOpen && isActive) return { isOpen: true, label: openLabel, next: closesAtLabel };
  const closed = t('Global.Places.Closed');
  const label = getCloseLabel(
    Boolean(isActive),
    Boolean(isCurrentlyOpen),
    closed,
    t('Global.Places.TempClosed'),
  );
  // A place that isn't active gets no opening hour: today's hours say nothing about when it will
  // be back.
  return { isOpen: false, label, next: isActive ? opensAtLabel : undefined };
}

/**
 * The open colour also depends on the dark theme, so it is computed from the palette and not taken
 * from it directly.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }, isDark) => ({
  open: { color: getReadableSuccess(colors, isDark) },
  closed: { color: colors.errorForeground },
  next: { color: colors.colorNeutral600 },
}));

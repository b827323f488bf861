import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { useLightStatusBar } from '@/theme/statusBar';
import { getListTitle } from '../domain/getListTitle';
import type { ShoppingListSummary } from '../domain/listTypes';
import { getListBar } from '../header/getListBar';

/** The overview knows what a list is called and whose it is: its bar needn't wait for the list. */
export function KnownHeader({ summary }: { summary: ShoppingListSummary }) {
  const { t } = useTranslation();
  const { subType } = summary;
  useLightStatusBar({ isTranslucent: true });
  useNavTitle(getListTitle(summary, t));
  useNavHeader(useMemo(() => getListBar(subType), [subType]));
  return null;
}

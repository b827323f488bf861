import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { useStatusBar } from '@/theme/statusBar';
import { CTAModal } from '../modals/CTAModal';
import { EmptyState } from './EmptyState';

/** A status that isn't known yet counts as online: a notice that goes again at once would only irritate. */
const useIsOffline = () => useInternetStatus().internetStatus === InternetStatus.Offline;

/** Covers the whole screen for as long as the device is offline: for what can't be done without a connection. */
function Blocking({ children, onClose }: { children?: ReactNode; onClose?: () => void }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isBlocked = useIsOffline() && isFocused;
  if (!isBlocked) return <Unblocked>{children}</Unblocked>;
  return (
    <CTAModal
      visible
      mode="secondary"
      illustration="NoInternet"
      title={t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
      description={t('errors:GlobalErrorScreen.NoInternet.BodyCopy')}
      onClose={onClose}
      onBackButtonPress={isFunction(onClose) ? onClose : undefined}
    />
  );
}

function Unblocked({ children }: { children?: ReactNode }) {
  const { setStatusBarToDefault } = useStatusBar();
  useEffect(setStatusBarToDefault, [setStatusBarToDefault]);
  return children;
}

type OfflineStateProps = {
  children?: ReactNode;
  title?: string;
  body?: string;
  icon?: IconSource;
  style?: StyleProp<ViewStyle>;
};

/** Stands in the place of its children while the device is offline; without children it is a bare notice. */
function State({
  children,
  title,
  body,
  icon = 'FunctionalNoConnection',
  style,
}: OfflineStateProps) {
  const { t } = useTranslation();
  if (!useIsOffline()) return children;
  return (
    <EmptyState
      icon={icon}
      title={title ?? t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
      body={body ?? t('errors:GlobalErrorScreen.NoInternet.BodyCopy')}
      contentStyle={style}
    />
  );
}

export const Offline = { Blocking, State };

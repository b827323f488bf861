import { useIsFocused } from '@react-navigation/native';
import { FallBackComponent } from '@/app/errors/FallBackComponent';

/** A screen that can't be drawn. Its notice covers the whole app, so it waits while another screen is in front. */
export const ScreenFailure = ({ error }: { error: unknown }) =>
  useIsFocused() ? <FallBackComponent error={error} /> : null;

import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useNavHeader } from '../header/useNavHeader';
import type { RouteParameters } from '../routeParameters';
import { GenericWebview } from './GenericWebview';

/** Shows any information page under the title that its caller gives. */
export function WebviewScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'WEBVIEW_SCREEN'>>();
  const { url, title } = params;
  useNavHeader(useMemo(() => ({ title }), [title]));
  return <GenericWebview url={url} title={title} />;
}

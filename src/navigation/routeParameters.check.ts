import type { NavigationProp } from '@react-navigation/native';
import type { RouteParameters } from './routeParameters';

/** Never called: the type checker alone reads it, and complains when a wrong call is taken for a right one. */
export function checkCalls({ navigate }: NavigationProp<RouteParameters>) {
  navigate('PROFILE_MANAGE');
  navigate('MODAL_NAVIGATOR', { screen: 'MODAL_NEWS_WEBVIEW' });
  navigate('MODAL_NAVIGATOR', {
    screen: 'PEKTO_ORDER_DETAIL_SCREEN',
    params: { orderId: '5', trackingName: 'order' },
  });
  navigate('SHOPS_NAVIGATOR', {
    screen: 'PEKTO_NAVIGATOR',
    params: { screen: 'PEKTO_BASKET_SCREEN', initial: false },
  });
  navigate('LOGGED_IN_APP_NAVIGATOR', {
    screen: 'PROFILE_NAVIGATOR',
    params: { state: { routes: [{ name: 'PROFILE_DETAIL' }, { name: 'PROFILE_MANAGE' }] } },
  });

  // @ts-expect-error There is no such screen.
  navigate('PROFILE_MANAGER');
  // @ts-expect-error An address is needed.
  navigate('WEBVIEW_SCREEN');
  // @ts-expect-error The home screen doesn't stand in the modal stack.
  navigate('MODAL_NAVIGATOR', { screen: 'HOME_SCREEN' });
  // @ts-expect-error It is `orderId`.
  navigate('MODAL_NAVIGATOR', { screen: 'PEKTO_ORDER_DETAIL_SCREEN', params: { id: '5' } });
  // @ts-expect-error Two levels down it is still checked.
  navigate('SHOPS_NAVIGATOR', { screen: 'PEKTO_NAVIGATOR', params: { screen: 'DKM_HOME_SCREEN' } });
}

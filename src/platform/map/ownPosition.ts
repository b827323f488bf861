import L from 'leaflet';
import { OWN_POSITION_CLASS } from './mapStyles';

/** A dot where the customer is. It never asks for the permission, but appears as soon as that is given. */
export function showOwnPosition(map: L.Map): () => void {
  const pane = map.createPane('own-position');
  // On the ground: what is written on the map stays readable.
  pane.style.zIndex = '240';
  const icon = L.divIcon({ className: OWN_POSITION_CLASS, iconSize: [18, 18] });
  const dot = L.marker([0, 0], { icon, interactive: false, keyboard: false, pane: 'own-position' });
  const stopped = new AbortController();
  let watch: number | undefined;

  const follow = (state: PermissionState) => {
    if (stopped.signal.aborted) return;
    if (state !== 'granted') {
      dot.remove();
      return;
    }
    watch ??= navigator.geolocation.watchPosition(
      ({ coords }) => dot.setLatLng([coords.latitude, coords.longitude]).addTo(map),
      () => dot.remove(),
    );
  };
  void navigator.permissions
    ?.query({ name: 'geolocation' })
    .then((permission) => {
      follow(permission.state);
      const options = { signal: stopped.signal };
      permission.addEventListener('change', () => follow(permission.state), options);
    })
    .catch(() => undefined);

  return () => {
    stopped.abort();
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    dot.remove();
    pane.remove();
  };
}

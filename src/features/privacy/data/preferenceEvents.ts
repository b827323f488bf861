import { Analytics } from '@/identity/analytics/analytics';

type Setting = { id: string; name: string | null | undefined; type: string; isOn: boolean };

const trackSetting = ({ isOn, ...setting }: Setting) =>
  Analytics.trackEvent({
    event_name: 'setting change',
    settings: [{ ...setting, value: isOn ? 'on' : 'off' }],
  });

type PreferenceChange = { id: string; title?: string | null; value: boolean };

export const trackPreferenceChange = ({ id, title, value }: PreferenceChange) =>
  trackSetting({ id, name: title, type: 'notifications', isOn: value });

export const trackDigitalPreferenceSettingChange = (wantsPaper: boolean) =>
  trackSetting({
    id: 'PREF_PAPERRECEIPT',
    name: 'Digital only receipts and warranties',
    type: 'preferences',
    isOn: !wantsPaper,
  });

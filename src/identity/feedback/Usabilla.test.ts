/*
 * Checks which calls reach the feedback platform and with what values. The tests act on the one
 * shared Usabilla object, whose enabled setter can also start the service, so the order of the
 * steps matters.
 */
import { ConfigValue } from '@/app/configuration/ConfigValue';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { feedback } from '@/platform/feedback';
import { UsabillaCampaignEventType } from './campaignEvents';
import { Usabilla } from './Usabilla';

/**
 * Answers each configuration key with the same boolean, not just the one for surveys.
 */
const allow = (isAllowed: boolean) =>
  jest.spyOn(RemoteConfig, 'getValue').mockReturnValue(new ConfigValue(isAllowed, true));

const scan = () => Usabilla.sendEvent(UsabillaCampaignEventType.BarcodeScanned);

test('surveys and forms follow the configuration and the choice of the customer', () => {
  const sendEvent = jest.spyOn(feedback, 'sendEvent').mockImplementation();

  allow(false);
  // The setter tries to start the service, but the configuration refuses, so it stays
  // uninitialized and the scan is dropped.
  Usabilla.enabled = true;
  scan();
  expect(sendEvent).toHaveBeenCalledTimes(0);

  allow(true);
  Usabilla.enabled = false;
  scan();
  expect(sendEvent).toHaveBeenCalledTimes(0);
  Usabilla.enabled = true;
  scan();
  expect(sendEvent).toHaveBeenCalledTimes(1);
  Usabilla.enabled = false;
  scan();
  expect(sendEvent).toHaveBeenCalledTimes(1);
});

test('what is known of a customer grows, and ends with the session', () => {
  allow(true);
  Usabilla.enabled = true;
  const tell = jest.spyOn(feedback, 'setCustomVariables');
  Usabilla.setCustomVariables({ appInstanceId: 'id', firstName: 'Jan', email: 'jan@example.be' });
  // Undefined and null don't count as values: lastName isn't added and email keeps its earlier
  // value, while firstName is replaced.
  Usabilla.setCustomVariables({ firstName: 'Piet', lastName: undefined, email: null });
  expect(tell).toHaveBeenLastCalledWith({
    appInstanceId: 'id',
    firstName: 'Piet',
    email: 'jan@example.be',
  });
  // Signing out counts while the service rests, too.
  Usabilla.enabled = false;
  Usabilla.forgetCustomer();
  Usabilla.enabled = true;
  // Forgetting while disabled told the platform nothing. The blanks go out with this next call,
  // next to the appInstanceId that was kept.
  Usabilla.setCustomVariables({ appLanguage: 'nl' });
  expect(tell).toHaveBeenLastCalledWith({
    appInstanceId: 'id',
    appLanguage: 'nl',
    firstName: '',
    lastName: '',
    email: '',
    mobilePhoneNumber: '',
    fixedPhoneNumber: '',
  });
});

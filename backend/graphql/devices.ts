/*
 * Lists, enrols and removes the devices that a customer with an account has secured. Enrolling
 * takes two requests: the first sends a code, the second brings that code along with a public key
 * and a signature. The device is stored only after the signature and then the code have been found
 * right. Codes are kept apart by customer and purpose.
 */
import { devices, enrol, type AppSignature, type Device } from '../world/devices.ts';
import { checkCode, sendCode } from '../world/outbox.ts';
import { isPublicKey, isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { badRequest } from './refusal.ts';

type Signed = { appSignature: AppSignature };
type Details = { devicePublicKey: string; encryptedDeviceUniqueId: string; twoFACode: string };

/**
 * Sending and checking must use the same purpose, or the code that was sent would not be found.
 */
const PURPOSE = 'device';

export const deviceResolvers = {
  deviceCertificateEnrolment: ({ currentDevice }: { currentDevice: boolean }, context: Context) => {
    // Compares with the device on which the customer signed in; when that is null, no device is
    // the current one.
    const isCurrent = ({ deviceId }: Device) => deviceId === context.deviceId;
    const known = devices.get(registered(context).sub);
    // With currentDevice set, the list holds this device or nothing; otherwise it holds them all.
    return known
      .filter((device) => !currentDevice || isCurrent(device))
      .map((device) => ({
        enrollmentStatus: 'twoFactorSecure',
        deviceInfo: {
          deviceId: device.deviceId,
          isCurrentDevice: isCurrent(device),
          deviceIP: '127.0.0.1',
          deviceName: `${device.manufacturer} ${device.model}`,
          deviceOs: device.deviceOs,
          osVersionCode: device.osVersionCode,
          lastActivity: device.enrolledAt,
        },
        deviceApps: [
          {
            deviceAppId: `${device.deviceId}-app`,
            application: device.appBundleId,
            appDisplayName: device.appName,
            appVersion: device.appVersion,
            appLanguage: context.language,
            lastActivity: device.enrolledAt,
            deviceEnrollments: [
              {
                deviceEnrollmentId: `${device.deviceId}-1`,
                enrolmentType: 'CERTIFICATE',
                enrolledDateTime: device.enrolledAt,
              },
            ],
          },
        ],
      }));
  },
  sentPincodeForCertificateEnrolment: (_: object, context: Context) => {
    const { sub, email } = registered(context);
    sendCode(sub, PURPOSE, email ?? '', 'Your code to secure this device');
    return true;
  },
  enrolDeviceWithCertificate: (
    { certificateDetails, appSignature }: Signed & { certificateDetails?: Details },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { devicePublicKey, encryptedDeviceUniqueId, twoFACode } =
      certificateDetails ?? badRequest('certificate', 'The certificate details are missing.');
    // The key must be well formed before it can be used to verify that the device id was signed
    // with it. This comes before the code, so a bad signature never gets as far as checking one.
    if (
      !isPublicKey(devicePublicKey) ||
      !isSignedBy(devicePublicKey, appSignature.deviceId, encryptedDeviceUniqueId)
    ) {
      badRequest('signature-invalid', 'The signature does not fit the key.');
    }
    // Any result but right is answered with false instead of an error, and nothing is enrolled.
    if (checkCode(sub, PURPOSE, (code) => code === twoFACode) !== 'right') return false;
    enrol(sub, appSignature, devicePublicKey);
    return true;
  },
  deleteCertificateEnrolment: ({ appSignature }: Signed, context: Context) => {
    const { sub } = registered(context);
    // An id that isn't in the list removes nothing and is answered with true all the same, so
    // repeating the request does no harm.
    devices.replace(sub, (all) => all.filter(({ deviceId }) => deviceId !== appSignature.deviceId));
    return true;
  },
};

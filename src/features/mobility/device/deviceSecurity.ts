import type { GetDeviceCertificateEnrolmentQuery } from '@/api/schema';
import { DeviceCertificateEnrolmentStatus } from '@/api/schema/enums';
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import {
  deleteCertificateEnrolmentDocument,
  enrolDeviceWithCertificateDocument,
  getDeviceCertificateEnrolmentDocument,
  sentPincodeForCertificateEnrolmentDocument,
} from '../operations';
import { DEVICE_SECURITY_KEYS, MOBILITY_FUELING_KEYS } from './queryKeys';

type Certificate = { twoFACode: string; publicKey: string; encryptedDeviceUniqueId: string };

export const ONLY_THIS_DEVICE = { currentDevice: true };

const outdates = () => [
  DEVICE_SECURITY_KEYS.deviceCertificateEnrolment(),
  MOBILITY_FUELING_KEYS.fuelStatus(),
];

/** Lets the server mail a code with which the customer secures this device. */
export const mailCode = defineSave<{ resend: boolean }, boolean | null>({
  name: 'mobility.mailCode',
  async send({ resend }, { request }) {
    const variables = { resend, appSignature: getTechnicalContext() };
    const answer = await request(sentPincodeForCertificateEnrolmentDocument, variables);
    return answer.sentPincodeForCertificateEnrolment;
  },
  // Nobody can tell whether a mail has left. The code of the last one counts.
  find: 'sendAgain',
  outdates: () => [],
});

/** Secures this device, unless the code is wrong. */
export const secureDevice = defineSave<
  Certificate & { securedBefore?: string | null },
  boolean | null
>({
  name: 'mobility.secureDevice',
  async send({ twoFACode, publicKey, encryptedDeviceUniqueId }, { request }) {
    const answer = await request(enrolDeviceWithCertificateDocument, {
      certificateDetails: { twoFACode, encryptedDeviceUniqueId, devicePublicKey: publicKey },
      appSignature: getTechnicalContext(),
    });
    return answer.enrolDeviceWithCertificate;
  },
  // A code counts once: it would be refused the second time.
  async find({ securedBefore }, { request }) {
    const now = await request(getDeviceCertificateEnrolmentDocument, ONLY_THIS_DEVICE);
    // A device that has lost its key is secured anew, while the server still knows the old one.
    return (isSecured(now) && getEnrolmentDate(now) !== securedBefore) || undefined;
  },
  outdates,
})
  .showIn(DEVICE_SECURITY_KEYS.deviceCertificateEnrolment(), (data, _input, isEnrolled) =>
    isEnrolled && !isSecured(data) ? { deviceCertificateEnrolment: [SECURED] } : data,
  )
  .showIn(MOBILITY_FUELING_KEYS.fuelStatus(), ({ fuelStatus }, _input, isEnrolled) => ({
    fuelStatus: fuelStatus && isEnrolled ? { ...fuelStatus, securelyEnrolled: true } : fuelStatus,
  }));

/** Takes that back. */
export const unsecureDevice = defineSave<object, true>({
  name: 'mobility.unsecureDevice',
  async send(_input, { request }) {
    const variables = { appSignature: getTechnicalContext() };
    const answer = await request(deleteCertificateEnrolmentDocument, variables);
    if (answer.deleteCertificateEnrolment === false)
      throw new RefusedError('The server did not forget the device');
    return true;
  },
  find: 'sendAgain',
  outdates,
})
  .showIn(DEVICE_SECURITY_KEYS.deviceCertificateEnrolment(), () => ({
    deviceCertificateEnrolment: [],
  }))
  .showIn(MOBILITY_FUELING_KEYS.fuelStatus(), ({ fuelStatus }) => ({
    fuelStatus: fuelStatus && { ...fuelStatus, securelyEnrolled: false },
  }));

/** What the server says more of it comes with its next answer. */
const SECURED = {
  enrollmentStatus: DeviceCertificateEnrolmentStatus.TwoFactorSecure,
  deviceApps: null,
  deviceInfo: null,
};

/** The first entry is this device's. */
export const isSecured = (answer?: GetDeviceCertificateEnrolmentQuery): boolean =>
  answer?.deviceCertificateEnrolment?.[0]?.enrollmentStatus ===
  DeviceCertificateEnrolmentStatus.TwoFactorSecure;

export const getEnrolmentDate = (answer?: GetDeviceCertificateEnrolmentQuery) =>
  answer?.deviceCertificateEnrolment?.[0]?.deviceApps?.[0]?.deviceEnrollments?.[0]
    ?.enrolledDateTime;

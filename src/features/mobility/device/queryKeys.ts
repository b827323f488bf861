import type {
  GetDeviceCertificateEnrolmentQuery,
  GetDeviceCertificateEnrolmentQueryVariables,
  GetFuelStatusQuery,
  GetFuelStatusQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const DEVICE_SECURITY_KEYS = {
  deviceCertificateEnrolment: (variables?: GetDeviceCertificateEnrolmentQueryVariables) =>
    createQueryKey<GetDeviceCertificateEnrolmentQuery>({
      name: 'deviceCertificateEnrolment',
      languageAware: true,
      variables,
    }),
  enrolDeviceWithCertificate: createQueryKey({ name: 'enrolDeviceWithCertificate' }),
  deleteCertificateEnrolment: createQueryKey({ name: 'deleteCertificateEnrolment' }),
  sentPincodeForCertificateEnrolment: createQueryKey({
    name: 'sentPincodeForCertificateEnrolment',
  }),
};

export const MOBILITY_FUELING_KEYS = {
  fuelStatus: (variables?: GetFuelStatusQueryVariables) =>
    createQueryKey<GetFuelStatusQuery>({ name: 'fuelStatus', variables }),
};

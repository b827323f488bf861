/*
 * Gives the queries, mutations and saves around device security and fuelling one place to take
 * their cache keys from, so that they agree on them. Keys that depend on variables are functions,
 * the others are ready-made, and a type parameter ties a key to the answer stored under it.
 */
import type {
  GetDeviceCertificateEnrolmentQuery,
  GetDeviceCertificateEnrolmentQueryVariables,
  GetFuelDiscountCodeQuery,
  GetFuelHistoryQuery,
  GetFuelStatusQuery,
  GetFuelStatusQueryVariables,
  GetStationInformationQuery,
  GetStationInformationQueryVariables,
  GetTransactionStatusQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const DEVICE_SECURITY_KEYS = {
  // The saves call this without variables, while useGetDeviceCertificateInfo hands the function
  // itself to its query, with the variables beside it.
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
  // `securelyEnrolled` is part of this answer, so securing or unsecuring the device has to touch
  // this key as well as the certificate's.
  fuelStatus: (variables?: GetFuelStatusQueryVariables) =>
    createQueryKey<GetFuelStatusQuery>({ name: 'fuelStatus', variables }),
  activateFuelFunction: createQueryKey({ name: 'activateFuelFunction' }),
  fuelHistory: createQueryKey<GetFuelHistoryQuery>({ name: 'fuelHistory', languageAware: true }),
  fuelDiscountCode: createQueryKey<GetFuelDiscountCodeQuery>({ name: 'fuelDiscountCode' }),
  stationInformation: (variables?: GetStationInformationQueryVariables) =>
    createQueryKey<GetStationInformationQuery>({ name: 'stationInformation', variables }),
  fuellingSession: createQueryKey<GetTransactionStatusQuery>({ name: 'fuellingSession' }),
  startFuelTransaction: createQueryKey({ name: 'startFuelTransaction' }),
};

/*
 * Holds the GraphQL queries and mutations for the profile, its email, the look-up of cities and
 * streets, and the contact details of the shops. The narrower profile queries select parts of what
 * getProfile selects. Personal data, address and phones are all changed through updateProfile,
 * which here requires an updatedAt each time. The profile's own updatedAt is selected by
 * getProfile, getPersonalData and the three updates, but not by getPhones or getAddress.
 */
import { graphql } from '@/api/schema';

/**
 * A city comes as postcode and name together; streetsDocument requires both a town and a postcode.
 */
export const citiesDocument = graphql(`
  query cities($search: String!) {
    cities(search: $search) {
      list {
        postcode
        name
      }
    }
  }
`);

/**
 * All three variables are non-null, so no street search can be sent without a place. The list
 * holds plain values without fields of their own.
 */
export const streetsDocument = graphql(`
  query streets($search: String!, $town: String!, $postcode: String!) {
    streets(search: $search, town: $town, postcode: $postcode) {
      list
    }
  }
`);

/**
 * The four shops spread one fragment, so a field added to it reaches each of them.
 */
export const getAllContactDetailsShopsDocument = graphql(`
  query getAllContactDetailsShops {
    contactDetailsShops {
      yelto {
        ...AEMContactDetailsEntry
      }
      dkm {
        ...AEMContactDetailsEntry
      }
      pekto {
        ...AEMContactDetailsEntry
      }
      qzt {
        ...AEMContactDetailsEntry
      }
    }
  }
`);

/**
 * The login and a requested change have the same four fields, which the two email mutations below
 * return as well.
 */
export const getEmailDataDocument = graphql(`
  query getEmailData {
    email {
      login {
        email
        type
        status
        verifiedAt
      }
      changeRequest {
        email
        type
        status
        verifiedAt
      }
    }
  }
`);

/**
 * The types in personalData.ts are picked from this query's result, so a field taken out here
 * breaks them too.
 */
export const getProfileDocument = graphql(`
  query getProfile {
    profile {
      missingMandatoryData
      firstName
      lastName
      dateOfBirth
      genderCode
      communicationLanguage
      phone {
        type
        countryCode
        number
        createdAt
        updatedAt
      }
      isPrivacyUser
      isRobinsonPost
      isRobinsonMail
      address {
        countryCode
        postalCode
        locationName
        streetName
        houseNumber
        letterBoxName
        deliveryPoint
        additionalDeliveryPtInfo
        additionalLocationInfo
        region
        isValidated
        createdAt
        updatedAt
      }
      createdAt
      updatedAt
      pendingNameChange {
        pendingFullName
        createdAt
        updatedAt
      }
    }
  }
`);

/**
 * Leaves out pendingNameChange: whoever must know whether a name is waiting needs getProfile.
 */
export const getPersonalDataDocument = graphql(`
  query getPersonalData {
    profile {
      missingMandatoryData
      firstName
      lastName
      dateOfBirth
      genderCode
      communicationLanguage
      isPrivacyUser
      isRobinsonMail
      createdAt
      updatedAt
    }
  }
`);

/**
 * The updatedAt in here belongs to a single phone, not to the profile.
 */
export const getPhonesDocument = graphql(`
  query getPhones {
    profile {
      phone {
        type
        countryCode
        number
        createdAt
        updatedAt
      }
    }
  }
`);

export const getAddressDocument = graphql(`
  query getAddress {
    profile {
      address {
        countryCode
        postalCode
        locationName
        streetName
        houseNumber
        letterBoxName
        deliveryPoint
        additionalDeliveryPtInfo
        additionalLocationInfo
        region
        isValidated
        createdAt
        updatedAt
      }
    }
  }
`);

export const requestEmailChangeDocument = graphql(`
  mutation requestEmailChange($newEmail: String!) {
    requestEmailChange(newEmail: $newEmail) {
      email
      type
      status
      verifiedAt
    }
  }
`);

/**
 * Takes no address: the server has to know which one is being verified.
 */
export const resendEmailVerificationDocument = graphql(`
  mutation resendEmailVerification {
    resendEmailVerification {
      email
      type
      status
      verifiedAt
    }
  }
`);

/**
 * Only updatedAt is required. In GraphQL an input field whose variable is not provided counts as
 * absent, which is not the same as null, so a partial change can be sent without naming the rest.
 * The phone list is the exception to such partial sending: it replaces all numbers, so the
 * unchanged ones must be in it.
 */
export const updatePersonalDataDocument = graphql(`
  mutation updatePersonalData(
    $firstName: String
    $lastName: String
    $dateOfBirth: DateTime
    $genderCode: GenderCode
    $communicationLanguage: CommunicationLanguage
    $phone: [PhoneInput!]
    $updatedAt: DateTime!
    $nameChangeMotivation: String
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: {
        firstName: $firstName
        lastName: $lastName
        dateOfBirth: $dateOfBirth
        genderCode: $genderCode
        communicationLanguage: $communicationLanguage
        phone: $phone
        updatedAt: $updatedAt
        nameChangeMotivation: $nameChangeMotivation
      }
      technicalContext: $technicalContext
    ) {
      missingMandatoryData
      firstName
      lastName
      dateOfBirth
      genderCode
      communicationLanguage
      phone {
        type
        countryCode
        number
        createdAt
        updatedAt
      }
      updatedAt
      createdAt
      pendingNameChange {
        pendingFullName
        createdAt
        updatedAt
      }
    }
  }
`);

/**
 * The address goes as one required input, not field by field as the personal data do.
 */
export const updateAddressDocument = graphql(`
  mutation updateAddress(
    $address: AddressInput!
    $updatedAt: DateTime!
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: { address: $address, updatedAt: $updatedAt }
      technicalContext: $technicalContext
    ) {
      address {
        countryCode
        postalCode
        locationName
        streetName
        houseNumber
        letterBoxName
        deliveryPoint
        additionalDeliveryPtInfo
        additionalLocationInfo
        region
        isValidated
        createdAt
        updatedAt
      }
      createdAt
      updatedAt
    }
  }
`);

/**
 * The list stands for all numbers of the profile, so one that is left out is lost.
 */
export const updatePhonesDocument = graphql(`
  mutation updatePhones(
    $phones: [PhoneInput!]
    $updatedAt: DateTime!
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: { phone: $phones, updatedAt: $updatedAt }
      technicalContext: $technicalContext
    ) {
      missingMandatoryData
      firstName
      lastName
      dateOfBirth
      genderCode
      communicationLanguage
      phone {
        type
        countryCode
        number
        createdAt
        updatedAt
      }
      updatedAt
      createdAt
    }
  }
`);

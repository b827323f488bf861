/*
 * Holds the GraphQL documents of the onboarding: queries for the introduction, the codes and the
 * terms, and mutations that accept terms and work with a card number. Nothing is sent from here.
 * The selected fields decide what callers can read, so a field may be removed only when no caller
 * uses it.
 */
import { graphql } from '@/api/schema';

export const getAemOnboardingScreensDocument = graphql(`
  query getAemOnboardingScreens {
    onboardingScreens {
      dkmOnboardingScreens {
        title
        description
        image
        icon
      }
    }
  }
`);

/**
 * The field is spelled qrCodeURL here but qrCodeUrl in the customer's own code; useQRCodes reads
 * both, each by its own spelling.
 */
export const getTemporaryQRCodeDocument = graphql(`
  query getTemporaryQRCode {
    temporaryQRCode {
      enableButton
      backgroundImage
      qrCodeURL
    }
  }
`);

/**
 * Selects the same fields as checkTermsAndConditions below, so both results can be handled alike.
 */
export const getAcceptedTermsAndConditionsDocument = graphql(`
  query getAcceptedTermsAndConditions {
    acceptedTermsAndConditions {
      nodes {
        tcCode
        versionNumber
        title
        versionDetails
        acceptDate
        URL
      }
    }
  }
`);

export const checkTermsAndConditionsDocument = graphql(`
  query checkTermsAndConditions {
    checkTermsAndConditions {
      nodes {
        tcCode
        versionNumber
        title
        versionDetails
        acceptDate
        URL
      }
    }
  }
`);

/**
 * The URL is what gets drawn, and validUntil is what useIsQRCodeValid sets its timer by.
 */
export const getQRCodeDataDocument = graphql(`
  query getQRCodeData {
    qrCode {
      qrCodeNumber
      qrCodeUrl
      isBlocked
      validUntil
      createdAt
      updatedAt
    }
  }
`);

/**
 * The variables are flat, while the input is nested: the details of app and device go under
 * technicalContext.appSignature, the terms and the time of acceptance stay at the top. Only
 * versionNumber may be left out; without any of the others the request fails validation before it
 * is carried out.
 */
export const acceptTermsAndConditionsDocument = graphql(`
  mutation acceptTermsAndConditions(
    $tcCode: String!
    $versionNumber: String
    $acceptTimeStamp: DateTime!
    $appName: String!
    $appVersion: String!
    $appBundleId: String!
    $deviceId: String!
    $deviceOs: String!
    $manufacturer: String!
    $model: String!
    $osVersionCode: String!
    $signatureDate: DateTime!
  ) {
    acceptTermsAndConditions(
      acceptTermsAndConditions: {
        tcCode: $tcCode
        versionNumber: $versionNumber
        acceptTimeStamp: $acceptTimeStamp
        technicalContext: {
          appSignature: {
            appName: $appName
            appVersion: $appVersion
            appBundleId: $appBundleId
            deviceId: $deviceId
            deviceOs: $deviceOs
            manufacturer: $manufacturer
            model: $model
            osVersionCode: $osVersionCode
            signatureDate: $signatureDate
          }
        }
      }
    ) {
      result
    }
  }
`);

/**
 * Card number and postal code are required, the house number may be left out. The answer carries
 * the customer's details along with missingMandatoryData.
 */
export const onBoardingCardNumbersAndAddressDocument = graphql(`
  mutation onBoardingCardNumbersAndAddress(
    $cardNumber: String!
    $postalCode: String!
    $houseNumber: String
  ) {
    onBoardingCardNumbersAndAddress(
      cardNumber: $cardNumber
      postalCode: $postalCode
      houseNumber: $houseNumber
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

/**
 * Takes the same three values as the mutation above, but returns only existingAccount and
 * loginEmailHint, no customer details.
 */
export const validateCardNumberDocument = graphql(`
  mutation validateCardNumber($cardNumber: String!, $postalCode: String!, $houseNumber: String) {
    validateCardNumber(
      cardNumber: $cardNumber
      postalCode: $postalCode
      houseNumber: $houseNumber
    ) {
      existingAccount
      loginEmailHint
    }
  }
`);

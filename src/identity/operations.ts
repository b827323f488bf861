/*
 * Declares the GraphQL queries for consent, second-factor and analytics data; declaring them sends
 * nothing.
 */
import { graphql } from '@/api/schema';

/**
 * Because of String! the server rejects the query when applicationId is null or left out, so the
 * caller must know it beforehand.
 */
export const getCookieConsentsDocument = graphql(`
  query getCookieConsents($applicationId: String!) {
    cookieConsents(applicationId: $applicationId) {
      description
      policies {
        id
        category
        optional
        policyDescription
        policyName
        usedSdks {
          sdkId
          name
          description
        }
      }
    }
  }
`);

export const getMFAStatusDocument = graphql(`
  query getMFAStatus {
    mfaStatus
  }
`);

export const getStepUptokenHintDocument = graphql(`
  query getStepUptokenHint {
    tokenHint
  }
`);

export const getExternalAnalyticsDocument = graphql(`
  query getExternalAnalytics {
    externalAnalyticsData {
      customerIdentifier
    }
  }
`);

/*
 * Holds GraphQL queries for the home screen's content and notification, the partners and their
 * consents, and the products of a media banner. Each is passed through graphql from the schema
 * module and exported as a document constant; nothing is fetched here.
 */
import { graphql } from '@/api/schema';

/**
 * The aliases are needed because the same field is asked for twice with different ids; without
 * them the two selections would conflict.
 */
export const getAEMHomescreenContentDocument = graphql(`
  query getAEMHomescreenContent {
    AEMHomescreenContent {
      highlightedFeature1: highlightedFeature(id: "1") {
        id
        title
        subtitle
        featureType
        link
        external
        imageUrl
      }
      highlightedFeature2: highlightedFeature(id: "2") {
        id
        title
        subtitle
        featureType
        link
        external
        imageUrl
      }
      mostUsedTools {
        id
        title
        subtitle
        featureType
        link
        external
      }
    }
  }
`);

export const getAEMHomescreenNotificationContentDocument = graphql(`
  query getAEMHomescreenNotificationContent {
    AEMHomescreenContent {
      notification {
        title
        description
        type
        lastUpdatedAt
      }
    }
  }
`);

/**
 * isConsentGivenToPartnerCheck reads partnerName and isConsentGiven; it lower-cases the name
 * before comparing it with a slug.
 */
export const getPartnerConsentsDocument = graphql(`
  query getPartnerConsents {
    getPartnerConsents {
      partnerId
      partnerName
      isConsentGiven
      consentedData
    }
  }
`);

/**
 * originWhitelist feeds the list of sites that the shop may show, and slug is the key for seen
 * welcome pages and consents.
 */
export const partnersDocument = graphql(`
  query partners {
    partners {
      slug
      name
      mainURL
      originWhitelist
      assets {
        iconImageSVG
        wideIconImageSVG
        promotionImage
        welcomePageImage
        launchButtonImage
      }
      metadata {
        titleLabel
        infoLabel
        actionLabel
        cancelActionLabel
        addressScreenTitle
        addressScreenSubtitle
        subtitleLabel
      }
      privacyStatementURL
      primaryColor
    }
  }
`);

/**
 * Only $includeUnavailableProducts may be left out, being the one variable without an exclamation
 * mark.
 */
export const getMediaBannerProductsDocument = graphql(`
  query getMediaBannerProducts(
    $commercialArticleNumbers: [String!]!
    $ensignCountryCode: EnsignCountryCode!
    $placeId: String!
    $includeUnavailableProducts: Boolean
  ) {
    mediaBannerProducts(
      commercialArticleNumbers: $commercialArticleNumbers
      ensignCountryCode: $ensignCountryCode
      placeId: $placeId
      includeUnavailableProducts: $includeUnavailableProducts
    ) {
      nodes {
        ...ProductItem
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

import { graphql } from '@/api/schema';

export const getRightOfAccessStatusDocument = graphql(`
  query getRightOfAccessStatus {
    rightOfAccessStatus {
      requestStatus
      availableSince
      availableUntil
      pdfUrl
    }
  }
`);

export const getUnreadInboxMessagesCountDocument = graphql(`
  query getUnreadInboxMessagesCount {
    getAllInboxMessages {
      unreadCount
    }
  }
`);

export const getInboxMessagesDocument = graphql(`
  query getInboxMessages($includeMessageBody: Boolean!, $sortOrder: SortOrder) {
    getAllInboxMessages(includeMessageBody: $includeMessageBody, sortOrder: $sortOrder) {
      readCount
      infoText
      messages {
        ...InboxMessage
      }
    }
  }
`);

export const newsletterSubscriptionsDocument = graphql(`
  query newsletterSubscriptions {
    newsletterSubscriptions {
      isRobinsonPost
      isRobinsonMail
      commerceList {
        commerceId
        communicationSubscriptionList {
          communicationChannelId
          communicationChannelType
          isSubscribed
          sequenceNumber
          shortDescription
          longDescription
          subscriptionType
          subscriptionTypeLabel
          updatedAt
        }
      }
    }
  }
`);

export const getUserInboxDocument = graphql(`
  query getUserInbox($limit: Int, $page: Int) {
    notificareUserInbox(limit: $limit, page: $page) {
      unreadCount
      nodes {
        _id
        notification
        message
        title
        subtitle
        subject
        opened
        time
        visible
        expires
        type
        attachment {
          name
          mimeType
          uri
        }
        extra {
          type
          ctaTitle
          ctaDeepLink
        }
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

export const getPreferencesDocument = graphql(`
  query getPreferences($preferenceSetCode: PreferenceSets!) {
    preferences(preferenceSetCode: $preferenceSetCode) {
      categoryCode
      categoryLabel
      categoryDescription
      preferences: preferencesV2 {
        id
        title
        description
        checked
        consents {
          consentCode
        }
      }
    }
  }
`);

export const getConsentsOfPreferenceSetDocument = graphql(`
  query getConsentsOfPreferenceSet($preferenceSetCode: PreferenceSets!) {
    consentsOfPreferences(preferenceSetCode: $preferenceSetCode) {
      consents: consentsV2 {
        consentCode
        acceptStatus
        consentShortText
        consentManageText
        agreementDate
        serviceCode
        serviceName
        serviceUsage
        registrationDate
      }
    }
  }
`);

export const communicationPreferencesDocument = graphql(`
  query communicationPreferences {
    communicationPreferences {
      category
      isChecked
      label
      type
    }
  }
`);

export const customerPreferencesDocument = graphql(`
  query customerPreferences {
    customerPreferences: customerPreferencesV2 {
      code
      value
    }
  }
`);

export const updateCustomerPreferenceDocument = graphql(`
  mutation updateCustomerPreference(
    $code: String!
    $value: String!
    $technicalContext: TechnicalContext!
  ) {
    updateCustomerPreference: updateCustomerPreferenceV2(
      code: $code
      value: $value
      technicalContext: $technicalContext
    ) {
      code
      value
    }
  }
`);

export const setNotificareDeviceIdDocument = graphql(`
  mutation setNotificareDeviceId(
    $appSignature: AppSignature!
    $notificareId: String!
    $createdAt: DateTime!
  ) {
    setNotificareDeviceId(
      notificareId: $notificareId
      appSignature: $appSignature
      createdAt: $createdAt
    )
  }
`);

export const requestRightOfAccessDocument = graphql(`
  mutation requestRightOfAccess {
    requestRightOfAccess {
      result
    }
  }
`);

export const deleteAccountDocument = graphql(`
  mutation deleteAccount {
    accountDeleted {
      isAccepted
    }
  }
`);

export const updatePartnerConsentDocument = graphql(`
  mutation updatePartnerConsent($partnerId: String!, $isConsentGiven: Boolean!) {
    updatePartnerConsent(partnerId: $partnerId, isConsentGiven: $isConsentGiven) {
      partnerId
      partnerName
      isConsentGiven
      consentedData
    }
  }
`);

export const setInboxMessagesAsReadDocument = graphql(`
  mutation setInboxMessagesAsRead($technicalContext: TechnicalContext!) {
    setAllInboxMessagesAsRead(technicalContext: $technicalContext)
  }
`);

export const setInboxMessageAsReadDocument = graphql(`
  mutation setInboxMessageAsRead($messageId: String!, $technicalContext: TechnicalContext!) {
    setInboxMessageAsRead(messageId: $messageId, technicalContext: $technicalContext)
  }
`);

export const updateNewsletterSubscriptionDocument = graphql(`
  mutation updateNewsletterSubscription($communicationChannelId: String!, $subscribe: Boolean!) {
    updateNewsletterSubscription(
      communicationChannelId: $communicationChannelId
      subscribe: $subscribe
    ) {
      result
    }
  }
`);

export const notificareLinkDeviceDocument = graphql(`
  mutation notificareLinkDevice($deviceId: String!) {
    notificareLinkDevice(deviceId: $deviceId) {
      deviceId
    }
  }
`);

export const notificareRemoveDeviceDocument = graphql(`
  mutation notificareRemoveDevice($deviceId: String!) {
    notificareRemoveDevice(deviceId: $deviceId) {
      deviceId
    }
  }
`);

export const deleteUserInboxItemDocument = graphql(`
  mutation deleteUserInboxItem($itemId: String!) {
    notificareDeleteUserInboxItem(itemId: $itemId) {
      message
    }
  }
`);

export const updatePreferenceDocument = graphql(`
  mutation updatePreference($id: String!, $value: Boolean!, $technicalContext: TechnicalContext!) {
    setPreference(id: $id, value: $value, technicalContext: $technicalContext) {
      id
      checked
      consents {
        consentCode
      }
    }
  }
`);

export const updateConsentDocument = graphql(`
  mutation updateConsent(
    $consentCodes: [CustomerConsentCodeModel!]!
    $agreementDate: DateTime!
    $serviceCode: String
    $serviceUsage: String
    $registrationDate: DateTime!
    $technicalContext: TechnicalContext!
  ) {
    updateConsent(
      consentCodes: $consentCodes
      agreementDate: $agreementDate
      serviceCode: $serviceCode
      serviceUsage: $serviceUsage
      registrationDate: $registrationDate
      technicalContext: $technicalContext
    ) {
      results: resultsV2 {
        consentCode
        acceptStatus
      }
    }
  }
`);

export const resetPreferencesAndConsentsDocument = graphql(`
  mutation resetPreferencesAndConsents($technicalContext: TechnicalContext!) {
    resetPreferencesAndConsents(technicalContext: $technicalContext) {
      result
    }
  }
`);

export const updateCommunicationPreferenceDocument = graphql(`
  mutation updateCommunicationPreference(
    $type: CommunicationPreferenceType!
    $value: Boolean!
    $technicalContext: TechnicalContext!
  ) {
    updateCommunicationPreference(type: $type, value: $value, technicalContext: $technicalContext) {
      type
    }
  }
`);

export const updateIsRobinsonMailDocument = graphql(`
  mutation updateIsRobinsonMail(
    $isRobinsonMail: Boolean!
    $updatedAt: DateTime!
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: { isRobinsonMail: $isRobinsonMail, updatedAt: $updatedAt }
      technicalContext: $technicalContext
    ) {
      isRobinsonMail
      updatedAt
    }
  }
`);

export const updateIsRobinsonPostDocument = graphql(`
  mutation updateIsRobinsonPost(
    $isRobinsonPost: Boolean!
    $updatedAt: DateTime!
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: { isRobinsonPost: $isRobinsonPost, updatedAt: $updatedAt }
      technicalContext: $technicalContext
    ) {
      isRobinsonPost
      updatedAt
    }
  }
`);

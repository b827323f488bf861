/*
 * Declares the GraphQL operations for stations, fuelling, charging, device enrolment and discount
 * codes, first the queries and then the mutations. Each document fixes the variables a caller has
 * to supply and the fields that come back, so a field that isn't selected here can't be read from
 * the answer. Where a field can return several types, the document selects `__typename` and the
 * shared fields, and puts the rest in inline fragments. Starting a transaction and following it
 * are separate operations, tied together by the transaction id.
 */
import { graphql } from '@/api/schema';

/**
 * `$currentDevice` has no default, so the caller has to choose. DeviceEnrollment and DeviceInfo
 * are spread by name: renaming either fragment means changing this query too.
 */
export const getDeviceCertificateEnrolmentDocument = graphql(`
  query getDeviceCertificateEnrolment($currentDevice: Boolean!) {
    deviceCertificateEnrolment(currentDevice: $currentDevice) {
      enrollmentStatus
      deviceApps {
        deviceAppId
        lastActivity
        application
        appDisplayName
        appVersion
        appLanguage
        deviceEnrollments {
          ...DeviceEnrollment
        }
      }
      deviceInfo {
        ...DeviceInfo
      }
    }
  }
`);

/**
 * What `transactionInformation` holds depends on the type. A completed transaction brings its end
 * time, cost, VAT and currency, while one in progress has just its start and the kWh so far. For
 * another type the field is absent, so check `__typename` before reading it.
 */
export const chargingTransactionStatusDocument = graphql(`
  query chargingTransactionStatus($transactionId: ID!) {
    chargingTransactionStatus(transactionId: $transactionId) {
      __typename
      transactionId
      transactionStatus
      ... on CompletedTransactionStatus {
        transactionInformation {
          startTimestamp
          endTimestamp
          cost
          chargedKwhs
          vatPercentage
          currency
        }
      }
      ... on InProgressTransactionStatus {
        transactionInformation {
          startTimestamp
          chargedKwhs
        }
      }
    }
  }
`);

/**
 * The id goes together with an energy type, and the answer is either a fuel or a charging
 * location: `products` exists on the first, `connectors` on the second. A connector's price comes
 * in two forms, a summary of one amount per unit and a detail with a starting cost and separate
 * kWh and hour rates.
 */
export const getEnergyStationDocument = graphql(`
  query getEnergyStation($id: Int!, $energyType: EnergyType!) {
    energyStationDetails(id: $id, energyType: $energyType) {
      __typename
      address {
        postalCode
        city
        formatted {
          line1
          line2
        }
      }
      ... on FuelLocationDetails {
        name
        isAvailable
        products {
          code
        }
      }
      ... on ChargingLocationDetails {
        operatorName
        isPetravaChargingLocation
        allowsRemoteStart
        connectors {
          connectorType
          availabilityCount
          hasAvailableConnectors
          powerType
          power {
            amount
            unit
          }
          priceSummary {
            amount
            unit
            currency
          }
          priceDetail {
            currency
            fixedStartingCost
            kwhRates {
              amount
              unit
              limit
            }
            hourRates {
              amount
              unit
              limit
            }
          }
        }
      }
    }
  }
`);

/**
 * Uses the same root field and variables as getEnergyStationDocument but selects just what a list
 * of pumps needs. The pumps sit in the fuel fragment, so a charging location would answer with
 * nothing but its type and address.
 */
export const getFuellingPumpsOverviewDocument = graphql(`
  query getFuellingPumpsOverview($id: Int!, $energyType: EnergyType!) {
    energyStationDetails(id: $id, energyType: $energyType) {
      __typename
      address {
        formatted {
          line1
          line2
        }
      }
      ... on FuelLocationDetails {
        name
        pumps {
          id
          label
        }
      }
    }
  }
`);

/**
 * The charging counterpart of getFuellingPumpsOverviewDocument: here a fuel location answers with
 * just its type and address. Each plug has its own `isAvailable`, which pumps don't select.
 */
export const getChargingPlugsOverviewDocument = graphql(`
  query getChargingPlugsOverview($id: Int!, $energyType: EnergyType!) {
    energyStationDetails(id: $id, energyType: $energyType) {
      __typename
      address {
        formatted {
          line1
          line2
        }
      }
      ... on ChargingLocationDetails {
        operatorName
        isPetravaChargingLocation
        plugs {
          id
          plugLabel
          isAvailable
          connectorType
        }
      }
    }
  }
`);

/**
 * Position and radius are required, the filter may be left out. `address` is a plain value here,
 * whereas the details queries take it apart into fields, so the two can't be swapped. Beside the
 * shared `id` each type has an id of its own, and `isAvailable` is selected for charging locations
 * alone.
 */
export const getEnergyStationsDocument = graphql(`
  query getEnergyStations(
    $longitude: Float!
    $latitude: Float!
    $searchRadius: Int!
    $filter: EnergyStationFilter
  ) {
    energyStations(
      longitude: $longitude
      latitude: $latitude
      searchRadius: $searchRadius
      filter: $filter
    ) {
      __typename
      id
      geoCoordinates {
        latitude
        longitude
      }
      address
      ... on FuelStation {
        fuelStationId
        name
      }
      ... on ChargingLocation {
        isAvailable
        chargingLocationId
        operatorName
      }
    }
  }
`);

/**
 * The active and the pending code are separate, so both can be present at once.
 * updateFuelDiscountCodeDocument selects the same three fields, so its answer has the shape of
 * this one, though under another root field.
 */
export const getFuelDiscountCodeDocument = graphql(`
  query getFuelDiscountCode {
    fuelDiscountCode {
      activeDiscountCode
      pendingDiscountCode
      pendingDiscountCodeDate
    }
  }
`);

/**
 * The device id is required, so the query can't be sent before that id is known.
 * PaymentFunctionStatus is spread by name and has to keep that name.
 */
export const getFuelStatusDocument = graphql(`
  query getFuelStatus($encryptedDeviceUniqueId: String!) {
    fuelStatus(encryptedDeviceUniqueId: $encryptedDeviceUniqueId) {
      activeAppIdentifier
      activeFuelFunction
      activePaymentFunction
      busyTransactionId
      busyTransactionIdInitiatedFromDeviceId
      canCustomerRefuel
      tankoraNotOperationalMsg
      tankoraOperational
      devicePublicKey
      enrolled
      existingPaymentFunction
      paymentFunctionStatus {
        ...PaymentFunctionStatus
      }
      pendingPaymentFunction
      securelyEnrolled
    }
  }
`);

/**
 * Both dates are nullable, so either can be left out. The months and `recentHistory` select the
 * same fields for a fuelling, which lets one row component show both; add a new field in both
 * places. The download links belong to a month, their label to the whole answer.
 */
export const getFuelHistoryDocument = graphql(`
  query getFuelHistory($fromDate: Date, $toDate: Date) {
    fuelHistory(fromDate: $fromDate, toDate: $toDate) {
      downloadLabel
      dataPerMonth {
        month
        monthLabel
        fuelling {
          stationName
          fuellingDate
          productName
          fuelled
          paidPrice
          paymentReference
        }
        pdfDownloadLink
        csvDownloadLink
      }
      recentHistory {
        stationName
        fuellingDate
        productName
        fuelled
        paidPrice
        paymentReference
      }
    }
  }
`);

/**
 * Finds a station by its coordinates instead of by an id, and takes no radius. Its pumps have the
 * same fields as the pump in getTransactionStatusDocument.
 */
export const getStationInformationDocument = graphql(`
  query getStationInformation($longitude: Float!, $latitude: Float!) {
    stationInformation(longitude: $longitude, latitude: $latitude) {
      location {
        locationAddress
        locationId
        locationName
      }
      pumpList {
        number
        status
        pumpId
      }
    }
  }
`);

export const getTransactionNonceDocument = graphql(`
  query getTransactionNonce {
    transactionNonce {
      nonce
    }
  }
`);

/**
 * Takes no transaction id, so the request itself doesn't say which transaction is meant. Use
 * getFuellingTransactionStatusDocument to ask about a particular one.
 */
export const getTransactionStatusDocument = graphql(`
  query getTransactionStatus {
    transactionStatus {
      creationDate
      transactionId
      transactionData {
        productName
        salesPricePerUnit
        totalAmount
        totalQuantity
      }
      transactionStatus
      pump {
        number
        status
        pumpId
      }
    }
  }
`);

/**
 * Quantity and cost are selected for the completed type alone. Unlike charging, there is no
 * fragment for a transaction in progress, so until completion there is just an id and a status to
 * show.
 */
export const getFuellingTransactionStatusDocument = graphql(`
  query getFuellingTransactionStatus($transactionId: ID!) {
    fuellingTransactionStatus(transactionId: $transactionId) {
      __typename
      transactionId
      transactionStatus
      ... on FuelCompletedTransactionStatus {
        transactionInformation {
          quantity
          totalCost
          pricePerUnit
          unit
          productName
        }
      }
    }
  }
`);

export const mobilityStatusDocument = graphql(`
  query mobilityStatus {
    mobilityStatus {
      isActive
    }
  }
`);

/**
 * savePromoCode reads both codes to find out whether a request has already arrived, and it writes
 * a pending entry of this shape into the cache. A field added to `pendingPromoCodeInfo` has to be
 * filled in there as well.
 */
export const mobilityPromoCodeDocument = graphql(`
  query mobilityPromoCode {
    mobilityPromoCode {
      promoCode
      pendingPromoCodeInfo {
        requestedDate
        promoCode
      }
    }
  }
`);

/**
 * Groups the transactions by period, with the same fields for each as
 * getMobilityRecentTransactionsDocument. Keep the two selections equal, or a row shows less in one
 * list than in the other.
 */
export const getMobilityTransactionsHistoryDocument = graphql(`
  query getMobilityTransactionsHistory {
    mobilityTransactionsHistory {
      period {
        monthLabel
        year
      }
      transactions {
        transactionType
        startDate
        productName
        unitType
        totalUnitQuantity
        transactionDuration
        pricePerUnit
        salesAmountIncludingVat
        currency
        locationInformation {
          displayName
          operatorName
          address {
            street
            postalCode
            city
          }
        }
      }
    }
  }
`);

/**
 * A flat list without periods. There is no variable for its length, so the client can't set how
 * many come back. No id is selected either, which is why the rows need a key made from something
 * else.
 */
export const getMobilityRecentTransactionsDocument = graphql(`
  query getMobilityRecentTransactions {
    mobilityRecentTransactions {
      transactionType
      startDate
      productName
      unitType
      totalUnitQuantity
      transactionDuration
      pricePerUnit
      salesAmountIncludingVat
      currency
      locationInformation {
        displayName
        operatorName
        address {
          street
          postalCode
          city
        }
      }
    }
  }
`);

/**
 * There is no selection of fields, because the mutation answers with a plain value.
 */
export const deleteCertificateEnrolmentDocument = graphql(`
  mutation deleteCertificateEnrolment($appSignature: AppSignature!) {
    deleteCertificateEnrolment(appSignature: $appSignature)
  }
`);

/**
 * `$certificateDetails` is nullable while the signature isn't, so a call without details still
 * fits the document and it is up to the server what to do with it.
 */
export const enrolDeviceWithCertificateDocument = graphql(`
  mutation enrolDeviceWithCertificate(
    $certificateDetails: DeviceCertificateDetailsRequestModel
    $appSignature: AppSignature!
  ) {
    enrolDeviceWithCertificate(certificateDetails: $certificateDetails, appSignature: $appSignature)
  }
`);

/**
 * `$resend` is required, so a first request has to pass false explicitly.
 */
export const sentPincodeForCertificateEnrolmentDocument = graphql(`
  mutation sentPincodeForCertificateEnrolment($resend: Boolean!, $appSignature: AppSignature!) {
    sentPincodeForCertificateEnrolment(resend: $resend, appSignature: $appSignature)
  }
`);

/**
 * Station and plug are passed as `ID`, whereas the details queries take the station id as `Int`.
 * The answer holds the `transactionId` that following and stopping the transaction ask for.
 */
export const startChargingTransactionDocument = graphql(`
  mutation startChargingTransaction(
    $appSignature: AppSignature!
    $encryptedDeviceUniqueId: ID!
    $energyStationId: ID!
    $plugId: ID!
  ) {
    startChargingTransaction(
      appSignature: $appSignature
      encryptedDeviceUniqueId: $encryptedDeviceUniqueId
      energyStationId: $energyStationId
      plugId: $plugId
    ) {
      transactionId
      transactionStatus
    }
  }
`);

/**
 * Gives back just the id. The final cost comes from chargingTransactionStatusDocument, once the
 * transaction has the completed type.
 */
export const stopChargingTransactionDocument = graphql(`
  mutation stopChargingTransaction($transactionId: ID!) {
    stopChargingTransaction(transactionId: $transactionId) {
      transactionId
    }
  }
`);

/**
 * The operation and its root field have different names: the answer is found under
 * `updateFuelDiscountCodeV2`, not under the name of the operation.
 */
export const updateFuelDiscountCodeDocument = graphql(`
  mutation updateFuelDiscountCode($discountCode: String!, $technicalContext: TechnicalContext!) {
    updateFuelDiscountCodeV2(discountCode: $discountCode, technicalContext: $technicalContext) {
      activeDiscountCode
      pendingDiscountCode
      pendingDiscountCodeDate
    }
  }
`);

/**
 * Answers with a plain value, unlike activateMobilityDocument, which wraps its outcome in
 * `result`.
 */
export const activateFuelFunctionDocument = graphql(`
  mutation activateFuelFunction($appSignature: AppSignature!) {
    activateFuelFunction(appSignature: $appSignature)
  }
`);

/**
 * Takes one input object instead of separate variables. The answer has an id and a polling
 * interval in milliseconds but no status, so the status has to be asked for separately.
 */
export const startFuelTransactionDocument = graphql(`
  mutation startFuelTransaction(
    $fuelTransactionStartRequestArgs: FuelTransactionStartRequestModel!
  ) {
    startFuelTransaction(fuelTransactionStartRequestArgs: $fuelTransactionStartRequestArgs) {
      transactionId
      pollingIntervalMs
    }
  }
`);

/**
 * Built like startChargingTransactionDocument, with a pump in place of a plug. In contrast to
 * startFuelTransactionDocument it answers with a first status and without a polling interval.
 */
export const startFuellingTransactionDocument = graphql(`
  mutation startFuellingTransaction(
    $appSignature: AppSignature!
    $encryptedDeviceUniqueId: ID!
    $energyStationId: ID!
    $pumpId: ID!
  ) {
    startFuellingTransaction(
      energyStationId: $energyStationId
      pumpId: $pumpId
      encryptedDeviceUniqueId: $encryptedDeviceUniqueId
      appSignature: $appSignature
    ) {
      transactionId
      transactionStatus
    }
  }
`);

export const activateMobilityDocument = graphql(`
  mutation activateMobility($appSignature: AppSignature!) {
    activateMobility(appSignature: $appSignature) {
      result
    }
  }
`);

/**
 * `result` can be false without any GraphQL error, and savePromoCode turns exactly that false into
 * a RefusedError. Without this field in the selection a refused code would pass for an accepted
 * one.
 */
export const requestMobilityPromoCodeUpdateDocument = graphql(`
  mutation requestMobilityPromoCodeUpdate($promoCode: String!) {
    requestMobilityPromoCodeUpdate(promoCode: $promoCode) {
      result
    }
  }
`);

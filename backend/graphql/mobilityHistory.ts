import { FUEL_NAME } from '../world/energy.ts';
import { pastSessions, type PastSession } from '../world/energyHistory.ts';
import { monthName, text } from '../world/language.ts';
import { localDay } from '../world/localTime.ts';
import { registered, say, type Context } from './context.ts';

/** What a customer has fuelled and charged so far. */
export const mobilityHistoryResolvers = {
  fuelHistory: (_: object, context: Context) => {
    const fuellings = pastSessions(registered(context).sub)
      .filter(({ kind }) => kind === 'FUEL')
      .map(({ station, day, quantity, total }) => ({
        stationName: station.name,
        fuellingDate: day,
        productName: FUEL_NAME,
        fuelled: `${quantity.toFixed(2).replace('.', ',')} l`,
        paidPrice: total,
        paymentReference: `PF${day.replaceAll('-', '')}`,
      }));
    const months = Map.groupBy(fuellings, ({ fuellingDate }) => fuellingDate.slice(0, 7));
    return {
      downloadLabel: say(text('Downloaden', 'Télécharger', 'Download'), context),
      recentHistory: fuellings.slice(0, 5),
      dataPerMonth: [...months].map(([month, fuelling]) => ({
        month,
        monthLabel: nameMonth(month, context),
        fuelling,
        pdfDownloadLink: `${context.origin}/files/fuel-history/${month}.pdf`,
        csvDownloadLink: `${context.origin}/files/fuel-history/${month}.csv`,
      })),
    };
  },
  mobilityRecentTransactions: (_: object, context: Context) =>
    pastSessions(registered(context).sub)
      .slice(0, 5)
      .map((session) => answerSession(session, context)),
  mobilityTransactionsHistory: (_: object, context: Context) => {
    const months = Map.groupBy(pastSessions(registered(context).sub), ({ day }) => day.slice(0, 7));
    return [...months].map(([month, sessions]) => ({
      period: { monthLabel: monthName(month, context.language), year: Number(month.slice(0, 4)) },
      transactions: sessions.map((session) => answerSession(session, context)),
    }));
  },
};

/** The app shows it as it is, so a month of another year says which. */
function nameMonth(month: string, { language }: Context): string {
  const year = month.slice(0, 4);
  const name = monthName(month, language);
  return localDay().startsWith(year) ? name : `${name} ${year}`;
}

const ELECTRICITY = text('Elektriciteit', 'Électricité', 'Electricity');

function answerSession(session: PastSession, context: Context) {
  const { kind, station, at, quantity, unitPrice, total, duration } = session;
  const isCharging = kind === 'CHARGE';
  return {
    transactionType: isCharging ? 'CHARGING' : 'FUELING',
    startDate: at,
    productName: isCharging ? say(ELECTRICITY, context) : FUEL_NAME,
    unitType: isCharging ? 'KWH' : 'LITER',
    totalUnitQuantity: quantity,
    transactionDuration: duration,
    pricePerUnit: unitPrice,
    salesAmountIncludingVat: total,
    currency: 'EUR',
    locationInformation: {
      displayName: station.name,
      operatorName: station.kind === 'FUEL' ? 'Petrava 24' : station.name,
      address: { street: station.street, postalCode: station.postcode, city: station.city },
    },
  };
}

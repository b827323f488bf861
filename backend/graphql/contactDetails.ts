/*
 * Gives the contact details of four customer services in the caller's language. They differ only
 * in name, phone number and mailbox; opening hours and texts are shared and built by one function.
 * The hours come out as flat fields per day instead of a list.
 */
import { text, weekdayName } from '../world/language.ts';
import { say, type Context } from './context.ts';

export const contactResolvers = {
  contactDetailsShops: (_: object, context: Context) => ({
    yelto: contact('Yelto', '3223630001', 'yelto', context),
    dkm: contact('Harvel', '3223630002', 'harvel', context),
    pekto: contact('Pikwell', '3223630003', 'pikwell', context),
    qzt: contact('Yelto France', '33320630004', 'france', context),
  }),
};

/**
 * These are parts of field names, such as labelMonday, and so are never translated. Their order
 * matters, because the index also picks the date and the hours.
 */
const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

function contact(name: string, phoneNumber: string, mailbox: string, context: Context) {
  // The first of January 2024 was a Monday.
  const days = DAYS.flatMap((day, index) => {
    // Index 0 gives 1 January and index 6 gives 7 January, so the label fits the day. It takes
    // noon because midnight UTC could fall on the day before in another time zone.
    const label = weekdayName(new Date(`2024-01-0${index + 1}T12:00:00Z`), context.language);
    // Indexes 0 to 4 are the working days, 5 is Saturday, and Sunday has null for both hours.
    const [start, end] =
      index < 5 ? ['08:00', '20:00'] : index === 5 ? ['08:30', '18:00'] : [null, null];
    // Pairs rather than objects, so that flatMap yields one list of 21 that Object.fromEntries can
    // spread into the answer.
    return Object.entries({
      [`label${day}`]: label,
      [`startHour${day}`]: start,
      [`endHour${day}`]: end,
    });
  });
  return {
    title: say(
      text(`Klantendienst ${name}`, `Service clientèle ${name}`, `${name} customer service`),
      context,
    ),
    subTitle: say(
      text(
        'We helpen je graag verder. Kijk eerst even bij de <b>veelgestelde vragen</b>.',
        'Nous vous aidons volontiers. Consultez d’abord les <b>questions fréquentes</b>.',
        'We are happy to help. Have a look at the <b>frequently asked questions</b> first.',
      ),
      context,
    ),
    linkFaq: `${context.origin}/pages/help`,
    labelFaq: say(
      text('Veelgestelde vragen', 'Questions fréquentes', 'Frequently asked questions'),
      context,
    ),
    phoneNumber,
    labelPhoneNumber: say(text('Bel ons', 'Appelez-nous', 'Call us'), context),
    linkEmail: `${mailbox}@example.com`,
    labelEmail: say(text('Stuur een e-mail', 'Envoyez un e-mail', 'Send an e-mail'), context),
    ...Object.fromEntries(days),
    enterpriseData: `${name} nv, Lindelaan 200, 1500 Halle, BE 0400.000.000`,
  };
}

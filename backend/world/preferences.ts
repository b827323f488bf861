/*
 * Holds the catalogue of what a customer can switch on or off, the consents that some of it asks
 * for, and each customer's own choices. The catalogue is the same for everybody; a customer's
 * record holds just what differs from an untouched start, keyed by the catalogue's ids. isChecked
 * joins the two for one preference. foodPreferences reads the record alone and turns the ids of
 * diets and allergies into bare names, so the prefixes of those ids are part of the contract.
 */
import { saved } from './saved.ts';
import { text, type Text } from './language.ts';

/**
 * A category belongs to one specific set; 'all' is left out of PreferenceCategory, so no category
 * can carry it.
 */
export type PreferenceSet =
  | 'all'
  | 'digitalReceipts'
  | 'digitalWarranties'
  | 'lifestyle'
  | 'notifications';

type Preference = {
  /**
   * The key under which a choice is saved. Changing it makes earlier choices for this preference
   * count as never made.
   */
  id: string;
  title: Text;
  description: Text | null;
  /**
   * Codes from CONSENTS. They are plain strings here, so the compiler won't notice a code that
   * isn't in that list.
   */
  consents: string[];
  isOnAtFirst?: boolean;
};

export type PreferenceCategory = {
  /**
   * Not unique: notifications and lifestyle each have two categories, so looking for a set can
   * give more than one.
   */
  set: Exclude<PreferenceSet, 'all'>;
  code: string;
  label: Text;
  description: Text;
  preferences: Preference[];
};

/**
 * For categories without a description, because that field, unlike a preference's, doesn't accept
 * null.
 */
const none = text('', '', '');

/**
 * The arguments go by position, so a preference that begins switched on must also pass its
 * description and consents, as in null, [], true.
 */
const preference = (
  id: string,
  title: Text,
  description: Text | null = null,
  consents: string[] = [],
  isOnAtFirst = false,
): Preference => ({ id, title, description, consents, isOnAtFirst });

/** Whatever says something about a diet may be used for either of these, if the customer agrees. */
const FOR_FOOD = ['CONS_PRODUCT_INFO', 'CONS_COMMUNICATION'];

/**
 * The name returns unchanged from foodPreferences: 'Milk' is saved as PREF_ALLERGY_Milk and comes
 * out as 'Milk'. Its spelling and capitals must therefore match what products are compared with.
 */
const allergy = (name: string, title: Text) =>
  preference(`PREF_ALLERGY_${name}`, title, null, FOR_FOOD);

/**
 * Only the two in-app preferences and the digital warranties begin switched on. Diets and
 * allergies must begin switched off, since foodPreferences sees saved choices and not the starting
 * value.
 */
export const PREFERENCES: readonly PreferenceCategory[] = [
  {
    set: 'notifications',
    code: 'CAT_PUSH_NOTIFICATION',
    label: text('Pushmeldingen', 'Notifications push', 'Push notifications'),
    description: text(
      'Meldingen op je toestel, ook als de app dicht is.',
      'Des notifications sur votre appareil, même quand l’app est fermée.',
      'Notifications on your device, even when the app is closed.',
    ),
    preferences: [
      preference(
        'PREF_ACCOUNT_PUSH',
        text('Mijn account', 'Mon compte', 'My account'),
        text(
          'Nieuws over je kasticketten en je profiel',
          'Des infos sur vos tickets et votre profil',
          'News about your receipts and your profile',
        ),
      ),
      preference(
        'PREF_UPDT_PUSH',
        text('Nieuws over de app', 'Nouveautés de l’app', 'App updates'),
        text(
          'Nieuwe functies en verbeteringen',
          'Nouvelles fonctions et améliorations',
          'New features and improvements',
        ),
      ),
      preference(
        'PREF_VOUCHERS_PUSH',
        text('Cadeaukaarten', 'Cartes-cadeaux', 'Gift cards'),
        text(
          'Wanneer een cadeaukaart bijna vervalt',
          'Quand une carte-cadeau arrive à échéance',
          'When a gift card is about to expire',
        ),
      ),
    ],
  },
  {
    set: 'notifications',
    code: 'CAT_INAPP_NOTIFICATION',
    label: text('Meldingen in de app', 'Notifications dans l’app', 'In-app notifications'),
    description: text(
      'Berichten in je inbox.',
      'Des messages dans votre boîte de réception.',
      'Messages in your inbox.',
    ),
    preferences: [
      preference(
        'PREF_LISTS_INAPP',
        text('Boodschappenlijstjes', 'Listes de courses', 'Shopping lists'),
        null,
        [],
        true,
      ),
      preference(
        'PREF_RECEIPTS_INAPP',
        text('Kasticketten en garanties', 'Tickets et garanties', 'Receipts and warranties'),
        null,
        [],
        true,
      ),
    ],
  },
  {
    set: 'digitalReceipts',
    code: 'CAT_DIGITALRECEIPT',
    label: text('Kasticketten', 'Tickets de caisse', 'Receipts'),
    description: none,
    preferences: [
      preference(
        'PREF_PAPERRECEIPT',
        text('Kasticket op papier', 'Ticket sur papier', 'Receipt on paper'),
      ),
    ],
  },
  {
    set: 'digitalWarranties',
    code: 'CAT_DIGITALWARRANTY',
    label: text('Garanties', 'Garanties', 'Warranties'),
    description: none,
    preferences: [
      preference(
        'PREF_DIGITALWARRANTY',
        text('Digitale garanties', 'Garanties numériques', 'Digital warranties'),
        null,
        [],
        true,
      ),
    ],
  },
  {
    set: 'lifestyle',
    code: 'CAT_DIET',
    label: text('Voedingspatroon', 'Régime alimentaire', 'Diet'),
    description: text(
      'We tonen bij elk product of het bij je past.',
      'Nous indiquons pour chaque produit s’il vous convient.',
      'We show with every product whether it suits you.',
    ),
    preferences: [
      preference(
        'PREF_LIFESTYLE_Vegetarian',
        text('Vegetarisch', 'Végétarien', 'Vegetarian'),
        null,
        FOR_FOOD,
      ),
      preference('PREF_LIFESTYLE_Vegan', text('Veganistisch', 'Végan', 'Vegan'), null, FOR_FOOD),
      preference(
        'PREF_LIFESTYLE_AlcoholFree',
        text('Zonder alcohol', 'Sans alcool', 'Alcohol-free'),
        null,
        FOR_FOOD,
      ),
      preference(
        'PREF_LIFESTYLE_HalalVinegarAllowed',
        text('Halal', 'Halal', 'Halal'),
        text('Azijn is toegestaan', 'Le vinaigre est autorisé', 'Vinegar is allowed'),
        FOR_FOOD,
      ),
    ],
  },
  {
    set: 'lifestyle',
    code: 'CAT_ALLERGIES',
    label: text(
      'Allergieën en intoleranties',
      'Allergies et intolérances',
      'Allergies and intolerances',
    ),
    description: text(
      'Controleer altijd de verpakking: een recept kan veranderen.',
      'Vérifiez toujours l’emballage : une recette peut changer.',
      'Always check the packaging: a recipe can change.',
    ),
    preferences: [
      allergy('Gluten', text('Gluten', 'Gluten', 'Gluten')),
      allergy('Lactose', text('Lactose', 'Lactose', 'Lactose')),
      allergy('Milk', text('Melk', 'Lait', 'Milk')),
      allergy('Eggs', text('Eieren', 'Œufs', 'Eggs')),
      allergy('Peanuts', text('Pinda’s', 'Arachides', 'Peanuts')),
      allergy('Treenuts', text('Noten', 'Fruits à coque', 'Tree nuts')),
      allergy('Soy', text('Soja', 'Soja', 'Soy')),
      allergy('Fish', text('Vis', 'Poisson', 'Fish')),
      allergy('Crustacean', text('Schaaldieren', 'Crustacés', 'Crustaceans')),
      allergy('Sesameseeds', text('Sesam', 'Sésame', 'Sesame')),
      allergy('Mustard', text('Mosterd', 'Moutarde', 'Mustard')),
      allergy('Celery', text('Selder', 'Céleri', 'Celery')),
    ],
  },
];

/**
 * The codes here must be the same as those in FOR_FOOD, which is how a preference points to its
 * consents. Being constant, they keep their literal types.
 */
export const CONSENTS = [
  {
    code: 'CONS_PRODUCT_INFO',
    service: 'SRV_LIFESTYLE',
    title: text('Productinfo', 'Informations sur les produits', 'Product information'),
    explanation: text(
      'Ik sta toe dat Yelto en haar partners productinfo afstemmen op mijn voorkeuren',
      'J’autorise Yelto et ses partenaires à adapter les informations sur les produits à mes préférences',
      'I allow Yelto and its partners to tailor product information to my preferences',
    ),
  },
  {
    code: 'CONS_COMMUNICATION',
    service: null,
    title: text(
      'Promoties en advertenties',
      'Promotions et publicités',
      'Promotions and advertisements',
    ),
    explanation: text(
      'Ik sta toe dat Yelto en haar partners promoties en advertenties tonen op basis van mijn voorkeuren',
      'J’autorise Yelto et ses partenaires à afficher des promotions et des publicités en fonction de mes préférences',
      'I allow Yelto and its partners to show promotions and advertisements based on my preferences',
    ),
  },
] as const;

/**
 * Both parts start empty, so a missing key means that the customer hasn't decided, which differs
 * from a saved false.
 */
type Choices = {
  /** By preference id; what is missing stands as it began. */
  checked: Record<string, boolean>;
  /** By consent code: whether and when. */
  consents: Record<string, { isGiven: boolean; agreedAt: string; registeredAt: string }>;
};

/**
 * The function makes new objects on each call, so that two customers never start with the same
 * record. Leaving out the starting values means that a change to isOnAtFirst also reaches
 * customers who never touched that preference.
 */
export const choices = saved<Choices>('choices', () => ({ checked: {}, consents: {} }));

/**
 * Uses ?? and not ||, so that a saved false holds against a preference that begins switched on.
 * For PREF_DIGITALWARRANTY an empty record gives true, and a saved false gives false.
 */
export const isChecked = ({ checked }: Choices, { id, isOnAtFirst }: Preference) =>
  checked[id] ?? isOnAtFirst ?? false;

/** What a customer eats and can't eat, as the products' own lists name it. */
export function foodPreferences(sub: string | undefined) {
  // Without a customer there is nothing to look up, and both sets come back empty, so callers need
  // no separate case for visitors who haven't signed in.
  const { checked } = sub === undefined ? { checked: {} } : choices.get(sub);
  // Keeps the ids that are switched on and begin with the prefix, then cuts the prefix off.
  // Choices that were switched off again stay in the record as false, which is why the value is
  // tested and not just the key.
  const chosen = (prefix: string) =>
    new Set(
      Object.entries(checked).flatMap(([id, isOn]) =>
        isOn && id.startsWith(prefix) ? [id.slice(prefix.length)] : [],
      ),
    );
  // With PREF_ALLERGY_Milk on, PREF_LIFESTYLE_Vegan off and PREF_ACCOUNT_PUSH on, allergens holds
  // just 'Milk' and lifestyles is empty. The underscore at the end of each prefix belongs to it;
  // without it the names would begin with one.
  return { allergens: chosen('PREF_ALLERGY_'), lifestyles: chosen('PREF_LIFESTYLE_') };
}

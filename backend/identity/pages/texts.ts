/*
 * Holds the words of the identity pages in three languages and puts values into them. The English
 * texts define the shape, the Dutch and French ones have to follow it, and TEXTS lets a page pick
 * a set by its language. Some texts contain gaps in braces, which fill replaces by name: with the
 * code 123456, "Your Yelto code is {code}." becomes "Your Yelto code is 123456." A gap without a
 * value stays visible in the text, while an empty value does replace it. Texts with a gap
 * therefore have to go through fill before they are shown.
 */
import type { CustomerState } from '../../world/customers.ts';
import type { Language } from '../../world/language.ts';

/**
 * The names of the gaps are a contract with the flows: cardNotice gets card, codeIntro and
 * messageTitle get phone, message gets code and examplesIntro gets password. Renaming a gap here
 * without its caller leaves the braces on the page. The examples are keyed by the state of a
 * customer, and satisfies makes the compiler demand a text for each state. passwordHint and
 * passwordWeak tell the same rule, before and after a mistake, so they have to change together,
 * and along with the check in isPasswordStrong that decides when the mistake appears.
 */
const en = {
  languageName: 'English',
  chooseLanguage: 'Language',
  backToApp: 'Back to the app',
  localNote: 'Local sign-in service for development. Don’t use a real password here.',

  email: 'E-mail address',
  password: 'Password',
  showPassword: 'Show',
  hidePassword: 'Hide',
  firstName: 'First name',
  lastName: 'Last name',
  phone: 'Mobile number',
  phoneHint: 'With the country code, such as +32 470 12 34 56',
  code: 'Code of 6 digits',
  passwordHint: 'At least 8 characters, with a letter and a digit',

  signInTitle: 'Good to see you again',
  signInIntro: 'Sign in to have your card, your lists and your discounts at hand.',
  signIn: 'Sign in',
  noAccount: 'New to Yelto?',
  createAccount: 'Create an account',
  examplesTitle: 'Example customers',
  examplesIntro: 'Pick one to fill in the form. Password of all of them: {password}',

  registerTitle: 'Create your account',
  registerIntro: 'One account for your card, your lists and your discounts.',
  cardNotice: 'Your Yelto card {card} will belong to this account.',
  hasAccount: 'Do you have an account already?',

  changePasswordTitle: 'Change your password',
  changePasswordIntro: 'First type the password that you use now, then the new one twice.',
  currentPassword: 'Current password',
  newPassword: 'New password',
  repeatPassword: 'New password, once more',
  savePassword: 'Save the new password',

  confirmIdentityTitle: 'First, is it you?',
  confirmIdentityIntro: 'Type your password before you change how we protect your account.',
  phoneTitle: 'Protect your account with your phone',
  phoneIntro: 'From now on we text you a code before anybody can see or change your personal data.',
  continue: 'Continue',

  codeTitle: 'Enter the code we texted you',
  codeIntro: 'We have sent it to {phone}.',
  confirm: 'Confirm',
  sendAgain: 'Send a new code',
  messageTitle: 'Text message to {phone}',
  message: 'Your Yelto code is {code}. Don’t share it with anybody.',
  useCode: 'Fill in this code',

  wrongCredentials: 'This e-mail address and password don’t belong together. Please try again.',
  wrongPassword: 'This is not your current password.',
  emailInvalid: 'Enter an e-mail address, such as name@example.com.',
  emailTaken: 'There is an account with this e-mail address already. Sign in instead.',
  firstNameMissing: 'Enter your first name.',
  lastNameMissing: 'Enter your last name.',
  passwordMissing: 'Enter your password.',
  passwordWeak: 'Choose at least 8 characters, with a letter and a digit.',
  passwordsDiffer: 'The two new passwords are not the same.',
  phoneInvalid: 'Enter a mobile number with its country code, such as +32 470 12 34 56.',
  codeWrong: 'This code is not right or no longer valid. Try again or ask for a new one.',

  brokenTitle: 'This sign-in can’t go on',
  brokenIntro: 'Close this window, go back to the app and try again.',

  examples: {
    complete: 'complete profile',
    frenchNumber: 'French mobile number',
    missingData: 'mandatory data missing',
    twoNumbers: 'two mobile numbers',
    blockedCode: 'loyalty code blocked',
    expiredCode: 'loyalty code expired',
    unconfirmedEmail: 'e-mail not confirmed',
    secondFactor: 'second factor set up',
    france: 'shops in France',
    manyLists: '30 shopping lists, one full',
    manyFavorites: '3,499 favourites',
    new: 'nothing saved yet',
    newcomer: 'just registered',
    unregistered: 'without account',
  } satisfies Record<CustomerState, string>,
};

/**
 * Derived from the English object, so a new text starts there, and the compiler then asks for it
 * in the other languages. The values count as plain strings, which leaves a translation free in
 * its wording. The flows also use this type to look up a label by the name of a field, as the
 * registration does with texts[name] for firstName, lastName, email and password; those four keys
 * must keep the names of the form's fields.
 */
export type Texts = typeof en;

/**
 * The annotation makes a missing or misspelt key a compile error, but it doesn't look inside the
 * strings. The gaps must keep their English names: with {kaart} instead of {card}, fill would find
 * no value and the customer would read the braces. As it stands, the card 2500 9999 0001 gives "Je
 * Yelto-kaart 2500 9999 0001 hoort straks bij dit account." Numbers inside the texts are written
 * by hand in the style of the language, such as 3.499 here and 3,499 in English, because fill
 * inserts values without formatting them.
 */
const nl: Texts = {
  languageName: 'Nederlands',
  chooseLanguage: 'Taal',
  backToApp: 'Terug naar de app',
  localNote: 'Lokale aanmelddienst voor ontwikkeling. Gebruik hier geen echt wachtwoord.',

  email: 'E-mailadres',
  password: 'Wachtwoord',
  showPassword: 'Toon',
  hidePassword: 'Verberg',
  firstName: 'Voornaam',
  lastName: 'Achternaam',
  phone: 'Gsm-nummer',
  phoneHint: 'Met de landcode, zoals +32 470 12 34 56',
  code: 'Code van 6 cijfers',
  passwordHint: 'Minstens 8 tekens, met een letter en een cijfer',

  signInTitle: 'Fijn je terug te zien',
  signInIntro: 'Meld je aan en heb je kaart, je lijstjes en je kortingen bij de hand.',
  signIn: 'Aanmelden',
  noAccount: 'Nieuw bij Yelto?',
  createAccount: 'Maak een account',
  examplesTitle: 'Voorbeeldklanten',
  examplesIntro: 'Kies er een om het formulier in te vullen. Wachtwoord van allemaal: {password}',

  registerTitle: 'Maak je account',
  registerIntro: 'Eén account voor je kaart, je lijstjes en je kortingen.',
  cardNotice: 'Je Yelto-kaart {card} hoort straks bij dit account.',
  hasAccount: 'Heb je al een account?',

  changePasswordTitle: 'Wijzig je wachtwoord',
  changePasswordIntro: 'Typ eerst het wachtwoord dat je nu gebruikt, en dan twee keer het nieuwe.',
  currentPassword: 'Huidig wachtwoord',
  newPassword: 'Nieuw wachtwoord',
  repeatPassword: 'Nieuw wachtwoord, nog eens',
  savePassword: 'Bewaar het nieuwe wachtwoord',

  confirmIdentityTitle: 'Eerst even: ben jij het?',
  confirmIdentityIntro: 'Typ je wachtwoord voor je wijzigt hoe we je account beschermen.',
  phoneTitle: 'Bescherm je account met je gsm',
  phoneIntro:
    'Voortaan sturen we je een code voor iemand je persoonlijke gegevens kan zien of wijzigen.',
  continue: 'Ga verder',

  codeTitle: 'Vul de code uit je sms in',
  codeIntro: 'We hebben hem gestuurd naar {phone}.',
  confirm: 'Bevestig',
  sendAgain: 'Stuur een nieuwe code',
  messageTitle: 'Sms aan {phone}',
  message: 'Je Yelto-code is {code}. Deel hem met niemand.',
  useCode: 'Vul deze code in',

  wrongCredentials: 'Dit e-mailadres en wachtwoord horen niet bij elkaar. Probeer het opnieuw.',
  wrongPassword: 'Dit is niet je huidige wachtwoord.',
  emailInvalid: 'Vul een e-mailadres in, zoals naam@example.com.',
  emailTaken: 'Er is al een account met dit e-mailadres. Meld je aan.',
  firstNameMissing: 'Vul je voornaam in.',
  lastNameMissing: 'Vul je achternaam in.',
  passwordMissing: 'Vul je wachtwoord in.',
  passwordWeak: 'Kies minstens 8 tekens, met een letter en een cijfer.',
  passwordsDiffer: 'De twee nieuwe wachtwoorden zijn niet hetzelfde.',
  phoneInvalid: 'Vul een gsm-nummer met landcode in, zoals +32 470 12 34 56.',
  codeWrong: 'Deze code is niet juist of niet meer geldig. Probeer opnieuw of vraag een nieuwe.',

  brokenTitle: 'Deze aanmelding kan niet verder',
  brokenIntro: 'Sluit dit venster, ga terug naar de app en probeer het opnieuw.',

  examples: {
    complete: 'volledig profiel',
    frenchNumber: 'Frans gsm-nummer',
    missingData: 'verplichte gegevens ontbreken',
    twoNumbers: 'twee gsm-nummers',
    blockedCode: 'klantencode geblokkeerd',
    expiredCode: 'klantencode vervallen',
    unconfirmedEmail: 'e-mail niet bevestigd',
    secondFactor: 'tweede factor ingesteld',
    france: 'winkelt in Frankrijk',
    manyLists: '30 boodschappenlijstjes, één vol',
    manyFavorites: '3.499 favorieten',
    new: 'nog niets bewaard',
    newcomer: 'pas geregistreerd',
    unregistered: 'zonder account',
  },
};

/**
 * Follows the same keys and gap names as the English texts. A gap may stand anywhere in the
 * sentence, as fill searches the whole text, so the word order is free. The apostrophes are
 * typographic ones, which is why they don't end the single-quoted strings; a straight one would
 * need a backslash. Some sentences are much longer than their English counterparts, phoneIntro for
 * example, so a change to the layout is worth trying in this language too. The phone example keeps
 * the Belgian number, in line with the default country of the second-factor flow.
 */
const fr: Texts = {
  languageName: 'Français',
  chooseLanguage: 'Langue',
  backToApp: 'Retour à l’app',
  localNote:
    'Service de connexion local pour le développement. N’utilisez pas de vrai mot de passe ici.',

  email: 'Adresse e-mail',
  password: 'Mot de passe',
  showPassword: 'Afficher',
  hidePassword: 'Masquer',
  firstName: 'Prénom',
  lastName: 'Nom',
  phone: 'Numéro de GSM',
  phoneHint: 'Avec l’indicatif du pays, par exemple +32 470 12 34 56',
  code: 'Code à 6 chiffres',
  passwordHint: 'Au moins 8 caractères, dont une lettre et un chiffre',

  signInTitle: 'Ravis de vous revoir',
  signInIntro: 'Connectez-vous pour avoir votre carte, vos listes et vos réductions sous la main.',
  signIn: 'Se connecter',
  noAccount: 'Nouveau chez Yelto ?',
  createAccount: 'Créer un compte',
  examplesTitle: 'Clients d’exemple',
  examplesIntro: 'Choisissez-en un pour remplir le formulaire. Mot de passe de tous : {password}',

  registerTitle: 'Créez votre compte',
  registerIntro: 'Un seul compte pour votre carte, vos listes et vos réductions.',
  cardNotice: 'Votre carte Yelto {card} sera liée à ce compte.',
  hasAccount: 'Vous avez déjà un compte ?',

  changePasswordTitle: 'Changez votre mot de passe',
  changePasswordIntro: 'Saisissez d’abord votre mot de passe actuel, puis deux fois le nouveau.',
  currentPassword: 'Mot de passe actuel',
  newPassword: 'Nouveau mot de passe',
  repeatPassword: 'Nouveau mot de passe, encore une fois',
  savePassword: 'Enregistrer le nouveau mot de passe',

  confirmIdentityTitle: 'D’abord, est-ce bien vous ?',
  confirmIdentityIntro:
    'Saisissez votre mot de passe avant de changer la protection de votre compte.',
  phoneTitle: 'Protégez votre compte avec votre GSM',
  phoneIntro:
    'Désormais, nous vous envoyons un code avant que quelqu’un puisse voir ou modifier vos données personnelles.',
  continue: 'Continuer',

  codeTitle: 'Saisissez le code reçu par SMS',
  codeIntro: 'Nous l’avons envoyé au {phone}.',
  confirm: 'Confirmer',
  sendAgain: 'Envoyer un nouveau code',
  messageTitle: 'SMS au {phone}',
  message: 'Votre code Yelto est {code}. Ne le partagez avec personne.',
  useCode: 'Remplir ce code',

  wrongCredentials:
    'Cette adresse e-mail et ce mot de passe ne correspondent pas. Veuillez réessayer.',
  wrongPassword: 'Ce n’est pas votre mot de passe actuel.',
  emailInvalid: 'Saisissez une adresse e-mail, par exemple nom@example.com.',
  emailTaken: 'Il existe déjà un compte avec cette adresse e-mail. Connectez-vous.',
  firstNameMissing: 'Saisissez votre prénom.',
  lastNameMissing: 'Saisissez votre nom.',
  passwordMissing: 'Saisissez votre mot de passe.',
  passwordWeak: 'Choisissez au moins 8 caractères, dont une lettre et un chiffre.',
  passwordsDiffer: 'Les deux nouveaux mots de passe ne sont pas identiques.',
  phoneInvalid:
    'Saisissez un numéro de GSM avec l’indicatif du pays, par exemple +32 470 12 34 56.',
  codeWrong: 'Ce code est incorrect ou n’est plus valable. Réessayez ou demandez-en un nouveau.',

  brokenTitle: 'Cette connexion ne peut pas continuer',
  brokenIntro: 'Fermez cette fenêtre, retournez dans l’app et réessayez.',

  examples: {
    complete: 'profil complet',
    frenchNumber: 'numéro de GSM français',
    missingData: 'données obligatoires manquantes',
    twoNumbers: 'deux numéros de GSM',
    blockedCode: 'code de fidélité bloqué',
    expiredCode: 'code de fidélité expiré',
    unconfirmedEmail: 'e-mail non confirmé',
    secondFactor: 'second facteur activé',
    france: 'fait ses courses en France',
    manyLists: '30 listes de courses, dont une pleine',
    manyFavorites: '3 499 favoris',
    new: 'rien d’enregistré',
    newcomer: 'vient de s’inscrire',
    unregistered: 'sans compte',
  },
};

/**
 * The record type demands a set of texts for each Language, so adding a language there fails to
 * compile until its texts exist here. The frame uses the entries in two ways: the page's own
 * language supplies the words around the content, and the languageName of each offered language
 * labels its link, so every set names itself in its own language. Readonly keeps an entry from
 * being replaced, but it doesn't reach the strings inside; these objects are shared by all
 * requests, so code that uses them must not alter them.
 */
export const TEXTS: Readonly<Record<Language, Texts>> = { nl, fr, en };

/** Puts values into the {gaps} of a text. */
export const fill = (text: string, values: Record<string, string>): string =>
  text.replace(/\{(\w+)\}/g, (gap, name: string) => values[name] ?? gap);

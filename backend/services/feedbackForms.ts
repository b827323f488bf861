/*
 * Serves a feedback form in two steps. The app first posts its variables to a known form and
 * receives a link with a fresh ticket; that link then shows the form on GET and takes the answer
 * on POST. The map of opened forms ties the steps together: the first request fills it, both
 * ticket routes read it, and an accepted answer removes its entry. What was answered goes to the
 * feedback sink together with the variables from the first step.
 */
import { randomUUID } from 'node:crypto';
import { HttpError, type HttpAnswer, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { pickLanguage, text, type Language } from '../world/language.ts';
import { keep } from './sinks.ts';

/** The forms that exist, by the language in which they were made. */
const FORMS: Readonly<Record<string, Language>> = {
  '5f3c9a1e7b2d4086c1e5a9d3': 'nl',
  '60a8d2f47e1b3c95d0f6b842': 'fr',
};

const TEXTS = {
  title: text(
    'Wat vind je van de app?',
    'Que pensez-vous de l’app ?',
    'What do you think of the app?',
  ),
  rating: text('Jouw score', 'Votre note', 'Your rating'),
  comment: text(
    'Wat kan beter? (niet verplicht)',
    'Que pouvons-nous améliorer ? (facultatif)',
    'What can we do better? (optional)',
  ),
  send: text('Versturen', 'Envoyer', 'Send'),
  close: text('Sluiten', 'Fermer', 'Close'),
  thanks: text('Bedankt!', 'Merci !', 'Thank you!'),
  thanksMore: text(
    'We lezen alles wat je ons schrijft.',
    'Nous lisons tout ce que vous nous écrivez.',
    'We read everything you write to us.',
  ),
};

/**
 * The position decides the number: index 0 is shown and sent as 1, index 4 as 5. The answer is
 * checked against this same list, so a change in its length changes which ratings are accepted.
 */
const SCORES = [
  text('Heel slecht', 'Très mauvais', 'Very bad'),
  text('Slecht', 'Mauvais', 'Bad'),
  text('Gaat wel', 'Moyen', 'So-so'),
  text('Goed', 'Bon', 'Good'),
  text('Heel goed', 'Très bon', 'Very good'),
];

type Opened = { form: string; language: Language; variables: Record<string, unknown> };

const MOST_OPEN = 100;

/** Forms that were opened, by a number nobody can guess: who knows it may answer as that customer. */
const opened = new Map<string, Opened>();

/**
 * Both ticket routes come through here, so a ticket that was answered, pushed out or not issued at
 * all gives the same 404.
 */
function findOpened(ticket: string | undefined): Opened {
  const form = opened.get(ticket ?? '');
  if (form) return form;
  throw new HttpError(404, 'This form is no longer open.');
}

export const feedbackRoutes: Route[] = [
  {
    method: 'POST',
    path: '/sinks/feedback/forms/:form',
    handle: async (request) => {
      const form = request.parameters.form ?? '';
      // Looks at own keys only: a plain lookup would also find inherited names such as "toString".
      if (!Object.hasOwn(FORMS, form)) throw new HttpError(404, 'There is no such form.');
      const variables = await request.readRecord();
      // The language the app reports goes before the one the form was made in.
      const language = pickLanguage(String(variables?.appLanguage ?? FORMS[form]));
      const ticket = randomUUID();
      opened.set(ticket, { form, language, variables });
      // A Map keeps the order of insertion, so its first key is the oldest ticket. One is added
      // per request, so dropping one is enough: the 101st form closes the first.
      if (opened.size > MOST_OPEN) opened.delete(opened.keys().next().value!);
      const host = request.headers.host ?? 'localhost:4000';
      return { status: 201, body: { url: `http://${host}/feedback/${ticket}` } };
    },
  },
  {
    method: 'GET',
    path: '/feedback/:ticket',
    handle: ({ parameters }) => sendForm(findOpened(parameters.ticket).language),
  },
  {
    method: 'POST',
    path: '/feedback/:ticket',
    handle: async (request) => {
      // What is left in "form" is the form's key and the variables; both are spread into the kept
      // entry below.
      const { language, ...form } = findOpened(request.parameters.ticket);
      const answers = await request.readForm();
      const rating = Number(answers.get('rating'));
      // Also catches a missing rating, which becomes 0 and looks up index -1, and "2.5", which
      // looks up index 1.5.
      if (!SCORES[rating - 1]) throw new HttpError(400, 'A rating goes from 1 to 5.');
      // Comes after the check, so that a refused rating leaves the form open for another try.
      opened.delete(request.parameters.ticket!);
      keep('feedback', [
        { name: 'feedback form', rating, comment: answers.get('comment') ?? '', ...form },
      ]);
      return sendThanks(language);
    },
  },
];

const page = (language: Language, title: string, body: ReturnType<typeof html>): HttpAnswer =>
  sendPage({
    title,
    language,
    isFrameable: true,
    styles: ['feedback.css'],
    scripts: ['feedback.js'],
    body: html`<main>
      <button id="close" type="button" hidden aria-label="${TEXTS.close[language]}">✕</button>
      <h1>${title}</h1>
      ${body}
    </main>`,
  });

/**
 * The form has no action, so the browser posts to the address it is on, which carries the ticket.
 */
const sendForm = (language: Language) =>
  page(
    language,
    TEXTS.title[language],
    html`<form method="post">
      <fieldset>
        <legend>${TEXTS.rating[language]}</legend>
        ${SCORES.map(
          (score, index) =>
            html`<label>
              <input type="radio" name="rating" value="${index + 1}" required />
              <b>${index + 1}</b>
              <span>${score[language]}</span>
            </label>`,
        )}
      </fieldset>
      <label for="comment">${TEXTS.comment[language]}</label>
      <textarea id="comment" name="comment" rows="5" maxlength="2000"></textarea>
      <button type="submit">${TEXTS.send[language]}</button>
    </form>`,
  );

const sendThanks = (language: Language) =>
  page(language, TEXTS.thanks[language], html`<p role="status">${TEXTS.thanksMore[language]}</p>`);

/*
 * Supplies the texts and categories for the cookie choice, and the hosts that the app may open.
 * The policies come from the shared list and are only translated and reshaped here; no choice of a
 * customer is read or stored.
 */
import { POLICIES } from '../world/cookies.ts';
import { text } from '../world/language.ts';
import { say, type Context } from './context.ts';

export const cookieResolvers = {
  cookieConsents: (_: object, context: Context) => ({
    description: say(
      text(
        'Kies zelf welke cookies we mogen gebruiken. Je kunt je keuze later altijd aanpassen in je profiel.',
        'Choisissez les cookies que nous pouvons utiliser. Vous pouvez toujours modifier votre choix dans votre profil.',
        'Choose which cookies we may use. You can change your choice in your profile at any time.',
      ),
      context,
    ),
    policies: POLICIES.map(({ category, optional, name, description, services }) => ({
      id: category.toLowerCase(),
      category,
      optional,
      policyName: say(name, context),
      policyDescription: say(description, context),
      usedSdks: services.map((used) => ({
        sdkId: used.id,
        name: say(used.name, context),
        description: say(used.description, context),
      })),
    })),
  }),
  // The first host is the one under which the app reached this back end. Only the hostname is
  // kept, so a port such as 8080 is dropped.
  whitelistedExternalHosts: (_: object, { origin }: Context) => [
    new URL(origin).hostname,
    'www.yelto.example',
    'help.yelto.example',
    'www.harvel.example',
    'www.rilo.example',
  ],
};

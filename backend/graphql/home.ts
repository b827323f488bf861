/*
 * Resolvers for the home screen, the onboarding screens and a QR code. They keep no state: the
 * content comes from the world's home content, and each answer is shaped anew per request. Texts
 * pass through say and the onboarding pictures through picture, both of which get the request's
 * context.
 */
import { FEATURES, NOTICE, ONBOARDING, TOOLS, type Feature } from '../world/homeContent.ts';
import { picture, say, type Context } from './context.ts';
import { codeAddress } from './profile.ts';

/**
 * A feature without a subtitle keeps its empty value instead of going through say, and one without
 * a scene gets null as its picture.
 */
const answerFeature = ({ id, title, subtitle, type, link, scene }: Feature, context: Context) => ({
  id,
  title: say(title, context),
  subtitle: subtitle && say(subtitle, context),
  featureType: type,
  link,
  external: false,
  imageUrl: scene ? `/pictures/scenes/${scene}.png` : null,
});

export const homeResolvers = {
  AEMHomescreenContent: (_: object, context: Context) => ({
    // This is a function because the field takes an argument of its own. The comparison also
    // narrows id to the two keys that FEATURES is read with here; other ids answer null.
    highlightedFeature: ({ id }: { id: string }) =>
      id === '1' || id === '2' ? answerFeature(FEATURES[id], context) : null,
    mostUsedTools: TOOLS.map((tool) => answerFeature(tool, context)),
    notification: {
      title: say(NOTICE.title, context),
      description: say(NOTICE.description, context),
      type: NOTICE.type,
      lastUpdatedAt: NOTICE.lastUpdatedAt,
    },
  }),
  onboardingScreens: (_: object, context: Context) => ({
    dkmOnboardingScreens: ONBOARDING.map(({ about, title, description }) => ({
      title: say(title, context),
      description: say(description, context),
      image: picture(`greetings/${about}`, context),
      icon: picture(`icons/${about}`, context),
    })),
  }),
  temporaryQRCode: () => ({
    enableButton: true,
    // The app's own picture.
    backgroundImage: null,
    qrCodeURL: codeAddress('250099990001'),
  }),
};

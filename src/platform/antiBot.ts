type AntiBotSettings = {
  challengeUrl: string;
  /** The local back end plays the service. */
  isPlayed: boolean;
};

/** In milliseconds. */
const LIFETIME = 60_000;

let playedAt: string | undefined;
let kept: { token: Promise<string>; since: number } | undefined;

/**
 * Called once at start; requests that come earlier go without a token. This adapter speaks to the local back end; a
 * build for customers needs the vendor's own behind the same functions, and until then has no tokens.
 */
export async function initImperva({ challengeUrl, isPlayed }: AntiBotSettings): Promise<void> {
  playedAt = isPlayed ? challengeUrl : undefined;
  kept = undefined;
}

/** A text that proves to the gateway that it talks to the app. One serves every request of the next minute. */
export async function getToken(): Promise<string> {
  if (!playedAt) return '';
  if (kept && Date.now() - kept.since < LIFETIME) return kept.token;
  const asked = { token: fetchToken(playedAt), since: Date.now() };
  kept = asked;
  try {
    return await asked.token;
  } catch (error) {
    if (kept === asked) kept = undefined;
    throw error;
  }
}

/** The gateway has refused it. */
export function dropToken() {
  kept = undefined;
}

async function fetchToken(address: string): Promise<string> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The anti-bot service answered with status ${answer.status}`);
  const { token }: { token: string } = await answer.json();
  return token;
}

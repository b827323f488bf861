/** In milliseconds. */
const LIFETIME = 60_000;

let challengeUrl: string | undefined;
let kept: { token: Promise<string>; since: number } | undefined;

/** Called once at start; requests that come earlier go without a token. */
export async function initImperva(url: string): Promise<void> {
  challengeUrl = url;
  kept = undefined;
}

/** A text that proves to the gateway that it talks to the app. One serves every request of the next minute. */
export async function getToken(): Promise<string> {
  if (kept && Date.now() - kept.since < LIFETIME) return kept.token;
  const asked = { token: fetchToken(), since: Date.now() };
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

async function fetchToken(): Promise<string> {
  if (!challengeUrl) throw new Error('The anti-bot service has not been started');
  const answer = await fetch(challengeUrl);
  if (!answer.ok) throw new Error(`The anti-bot service answered with status ${answer.status}`);
  const { token }: { token: string } = await answer.json();
  return token;
}

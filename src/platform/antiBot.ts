let challengeUrl: string | undefined;

/** Called once at start; requests that come earlier go without a token. */
export async function initImperva(url: string): Promise<void> {
  challengeUrl = url;
}

/** A text that proves to the gateway that it talks to the app. */
export async function getToken(): Promise<string> {
  if (!challengeUrl) throw new Error('The anti-bot service has not been started');
  const answer = await fetch(challengeUrl);
  if (!answer.ok) throw new Error(`The anti-bot service answered with status ${answer.status}`);
  const { token }: { token: string } = await answer.json();
  return token;
}

import type { Page } from '@playwright/test';

type Sent = { variables: Record<string, unknown> };

/** What the app has last sent with an operation, as the back end wrote it down. */
export async function readSent(page: Page, operation: string): Promise<Sent['variables']> {
  const answer = await page.request.get(`/control/requests?operation=${operation}`);
  const [latest] = (await answer.json()) as Sent[];
  return latest!.variables;
}

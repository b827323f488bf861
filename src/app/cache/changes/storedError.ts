/** Errors lose their message when they are stored, and with it being errors. */
export const toStored = (error: unknown): unknown =>
  error instanceof Error ? { ...error, message: error.message } : error;

export const fromStored = (stored: unknown): Error =>
  Object.assign(new Error((stored as Error | undefined)?.message), stored);

/** Hours, which may be missing, minutes and seconds. */
const DURATION = /^(?:(\d+):)?([0-5]?\d):([0-5]?\d)$/;

/**
 * "1:04:10" → "01:05": a minute that has begun counts. Two numbers are hours and minutes. Empty for what is no duration.
 */
export function ceilChargingTransactionDuration(duration: string | null | undefined): string {
  const parts = DURATION.exec(duration ?? '')
    ?.slice(1)
    .filter((part) => part !== undefined)
    .map(Number);
  if (!parts) return '';
  const [hours = 0, minutes = 0, seconds = 0] = parts;
  const total = hours * 60 + minutes + (seconds > 0 ? 1 : 0);
  return [Math.floor(total / 60), total % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

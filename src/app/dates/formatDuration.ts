/** "01:05:09"; the hours go on counting past a day. A start in the future counts as now. */
export function formatDuration(start: Date, end: Date): string {
  const seconds = Math.max(0, Math.trunc((end.getTime() - start.getTime()) / 1000)) || 0;
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.trunc(part)).padStart(2, '0'))
    .join(':');
}

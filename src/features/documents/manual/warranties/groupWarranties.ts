import { compareAsc } from 'date-fns/compareAsc';
import { parseDate } from '@/app/dates/parseDate';

type Ending = { validBefore: string | null };

/** First what still holds, the soonest end on top, then what is over, the latest end on top. */
export function groupWarranties<Warranty extends Ending>(
  warranties: readonly Warranty[],
  now = new Date(),
) {
  const endOf = ({ validBefore }: Ending) => parseDate(validBefore) ?? new Date(0);
  const byEnd = warranties.toSorted((one, other) => compareAsc(endOf(one), endOf(other)));
  const holds = (warranty: Warranty) => endOf(warranty) > now;
  const sections = [
    { title: 'Valid' as const, data: byEnd.filter(holds) },
    { title: 'Expired' as const, data: byEnd.filter((each) => !holds(each)).toReversed() },
  ];
  return sections.filter(({ data }) => data.length > 0);
}

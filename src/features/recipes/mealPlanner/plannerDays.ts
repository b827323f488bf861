import { addDays, isSameDay } from '@/app/dates/calendarDays';
import type { PlannedMeal } from './plannedMeal';

/** Today and the two weeks that can be planned. */
export const MEALPLAN_OVERVIEW_DAYS = 14;
/** What the card of the planner shows of them. */
export const TOTAL_MEALPLANNER_DAYS = 5;

export const listDays = (from: Date, count: number) =>
  Array.from({ length: count }, (_, index) => addDays(from, index));

/** By the customer's own calendar: half past midnight is that day, whatever the server's clock says. */
export const isOnDay = ({ calendarDateTime }: PlannedMeal, day: Date) =>
  isSameDay(calendarDateTime, day);

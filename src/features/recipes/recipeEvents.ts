/*
 * Turns what customers do with recipes into Analytics.trackEvent calls. Events about one recipe
 * get their content from contentOf, and interactions with a recipe go through trackInteraction
 * first. Events about filters, searches, the weekly menu or ordered ingredients carry no recipe
 * content. Nothing is kept here between calls, so sending an event just once is up to the caller.
 */
import type { RecipeSummaryFragment } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';

/**
 * Picks just the fields the events need, so that a full summary fits and so does a smaller object.
 * The servings are optional, as only the portion event reads them.
 */
export type TrackedRecipe = Pick<
  RecipeSummaryFragment,
  'id' | 'name' | 'course' | 'duration' | 'storeType'
> & { numberOfServings?: number | null };

type Place = { list?: string; position?: number };

/**
 * Wraps the one recipe in an array, the shape in which content is sent. Without a place, list and
 * position are undefined.
 */
const contentOf = (recipe: TrackedRecipe, { list, position }: Place = {}) => [
  {
    id: recipe.id,
    list,
    name: recipe.name,
    position,
    recipe_course: recipe.course,
    recipe_duration: recipe.duration,
    type: 'recipe',
    brand: recipe.storeType,
  },
];

/**
 * The content comes after the spread details, so details can't replace it. They could replace the
 * event's name, so they should hold only event_details fields.
 */
const trackInteraction = (recipe: TrackedRecipe, name: string, details: object = {}) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: name,
    ...details,
    content: contentOf(recipe),
  });

/**
 * The rest pattern gathers list and position into the place, leaving the recipe apart.
 */
export const trackRecipeClickEvent = ({ recipe, ...place }: Place & { recipe: TrackedRecipe }) =>
  Analytics.trackEvent({ event_name: 'content click', content: contentOf(recipe, place) });

export const trackRecipeContentViewEvent = (recipe: TrackedRecipe) =>
  Analytics.trackEvent({ event_name: 'content view', content: contentOf(recipe) });

export const trackRecipeShareEvent = (recipe: TrackedRecipe) =>
  Analytics.trackEvent({
    event_name: 'share click',
    share_name: 'recipe',
    content: contentOf(recipe),
  });

/**
 * isFavorite is the state being reported: true gives an addition, false a removal. isAutomatic
 * marks a change that didn't come from pressing the heart.
 */
type Hearted = { recipe: TrackedRecipe; isFavorite: boolean; list?: string; isAutomatic?: boolean };

/** Whatever list the heart was in, the recipe comes into the one of favourites. */
export const trackFavoriteRecipeEvent = ({ recipe, isFavorite, list, isAutomatic }: Hearted) =>
  Analytics.trackEvent({
    event_name: isFavorite ? 'list addition' : 'list removal',
    list_name: 'all favourite recipes',
    list_method: isAutomatic ? 'automatic event' : 'click: heart',
    content: contentOf(recipe, { list }),
  });

export const trackRecipeCombine = (recipe: TrackedRecipe) =>
  trackInteraction(recipe, 'click: recipe combine');

/**
 * Sends the new number of portions and its distance from the recipe's own number. For a recipe of
 * 4 servings set to 6 that is 6 and 2; set to 3 it is 3 and 1. The distance has no sign, so isMore
 * has to tell the direction. Unknown servings count as 0, which makes the distance equal to the
 * portion.
 */
export const trackRecipePortion = (recipe: TrackedRecipe, portion: number, isMore: boolean) =>
  trackInteraction(recipe, 'click: recipe change portions', {
    event_details1: isMore ? 'click: add portions' : 'click: remove portions',
    event_details2: portion,
    event_details3: Math.abs(portion - (recipe.numberOfServings ?? 0)),
  });

export const trackRecipeCookingMode = (recipe: TrackedRecipe, isOn: boolean) =>
  trackInteraction(recipe, 'click: cooking mode', { event_details1: isOn ? 'on' : 'off' });

export const trackRecipeWeeklyMenu = (interactionName: string) =>
  Analytics.trackEvent({ event_name: 'interaction', interaction_name: interactionName });

/**
 * Readonly, so that callers can pass their lists as they are; they are only handed on.
 */
type TrackedFilters = readonly { name: string; category?: string | null }[];

export const trackRecipeListFilterEvent = ({
  eventName,
  totalResults,
  listFilters,
  activeListFilters,
}: {
  eventName: 'list filter' | 'list filter removal';
  totalResults: number;
  listFilters: TrackedFilters;
  activeListFilters: TrackedFilters;
}) =>
  Analytics.trackEvent({
    event_name: eventName,
    list_name: 'search results',
    search_result: totalResults,
    list_filters: listFilters,
    active_list_filters: activeListFilters,
  });

type TrackedSearch = {
  searchTerm: string;
  searchTermUnaltered?: string;
  searchMethod: string;
  searchSuggestion?: string;
  total: number;
};

/**
 * When no unaltered term is given, the term searched for is sent in both fields.
 */
export const trackRecipesSearchEvent = (search: TrackedSearch) =>
  Analytics.trackEvent({
    event_name: 'search',
    search_category: 'recipe',
    search_term: search.searchTerm,
    search_term_unaltered: search.searchTermUnaltered ?? search.searchTerm,
    search_results: search.total,
    search_method: search.searchMethod,
    search_suggestion: search.searchSuggestion,
  });

/** What the customer presses once the ingredients are ordered. */
export const trackIngredientsAddedToBasket = ({
  interactionName,
  buttonLabel,
}: {
  interactionName: string;
  buttonLabel: string;
}) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: interactionName,
    event_details1: buttonLabel,
  });

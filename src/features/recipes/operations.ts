/*
 * Holds the GraphQL documents for recipes, favourites, the meal planner and the products that
 * match ingredients. Hooks hand a document to the query and request helpers, and what they can
 * read from the answer is what is selected here. Fragments are spread by name, so a change to one
 * reaches each document that uses it.
 */
import { graphql } from '@/api/schema';

/**
 * `useMealplanHistory` looks the periods up by these field names, so its `PERIODS` has to change
 * along with them.
 */
export const mealplanHistoryDocument = graphql(`
  query mealplanHistory {
    mealplanHistory {
      pastWeek {
        ...MealplanItem
      }
      pastMonth {
        ...MealplanItem
      }
      moreThanMonth {
        ...MealplanItem
      }
    }
  }
`);

/**
 * Selects the same fragment as the overview but is cached under a key of its own, so refreshing
 * one doesn't refresh the other.
 */
export const mealplanWidgetDocument = graphql(`
  query mealplanWidget {
    mealplanWidget {
      ...MealplanItem
    }
  }
`);

/**
 * Has two readers: `useMealplanOverview` shows the plan, and `usePlanMeal` collects the ids from
 * it. The meals therefore need their `id`.
 */
export const mealplanOverviewDocument = graphql(`
  query mealplanOverview {
    mealplanOverview {
      ...MealplanItem
    }
  }
`);

/**
 * The three menus come in one answer with the same fields, so the same code can show each of them.
 */
export const weeklyMenuRecipesDocument = graphql(`
  query weeklyMenuRecipes {
    AEMData {
      weeklyMenu {
        previous {
          ...RecipeSummary
        }
        current {
          ...RecipeSummary
        }
        next {
          ...RecipeSummary
        }
      }
    }
  }
`);

/**
 * The alias lets readers use `storeType` whatever the version of the field behind it. Ingredients
 * are selected twice with one fragment: per instruction, and for the recipe as a whole.
 */
export const recipeDetailDocument = graphql(`
  query recipeDetail($id: String!) {
    recipeDetail(id: $id) {
      id
      name
      images
      course
      duration
      storeType: storeTypeV3
      numberOfServings
      nutriScore
      nutriScoreUrl
      tips {
        type
        name
        description
      }
      nutritions {
        name
        amount
        unit
        type
      }
      instructions {
        title
        description
        ingredients {
          ...RecipeIngredient
        }
      }
      ingredients {
        ...RecipeIngredient
      }
    }
  }
`);

/**
 * Asks for ids alone, without a limit, which is enough to tell whether a recipe is a favourite.
 */
export const favoriteRecipesIdsDocument = graphql(`
  query favoriteRecipesIds {
    favoriteRecipes {
      nodes {
        id
      }
    }
  }
`);

/**
 * The favourites with what a summary shows. `pageInfo` carries the total, which can be higher than
 * the number of nodes when a limit is given.
 */
export const favoriteRecipesDocument = graphql(`
  query favoriteRecipes($limit: Int, $warehouse: Warehouse) {
    favoriteRecipes(limit: $limit, warehouse: $warehouse) {
      nodes {
        ...RecipeSummary
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

/**
 * The ingredients go out as plain strings and come back as `ingredient`, which is how a row is
 * matched with its text. Place and branch may be left out; the list of ingredients may not.
 */
export const recipesProductizeShoppingListIngredientsDocument = graphql(`
  query recipesProductizeShoppingListIngredients(
    $placeId: String
    $branchId: String
    $ingredients: [String!]!
    $ensignCountryCodes: [EnsignCountryCode!]!
    $articleLimit: Int
  ) {
    recipesProductizeShoppingListIngredients(
      placeId: $placeId
      branchId: $branchId
      ingredients: $ingredients
      ensignCountryCodes: $ensignCountryCodes
      articleLimit: $articleLimit
    ) {
      ingredient
      isPantryStaple
      products {
        quantity
        unit
        product {
          __typename
          ...ProductItem
        }
      }
    }
  }
`);

/**
 * Rows have the same shape as those for the stores, so `readIngredients` can read them. Catalogue,
 * handover point and shops are mandatory, so the query can't be sent before all three are known.
 */
export const recipesProductizePektoIngredientsDocument = graphql(`
  query recipesProductizePektoIngredients(
    $catalogId: String!
    $handoverPointId: String!
    $shopsInBasket: PektoShopInBasket!
    $ingredients: [String!]!
    $articleLimit: Int
  ) {
    recipesProductizePektoIngredients(
      catalogId: $catalogId
      handoverPointId: $handoverPointId
      shopsInBasket: $shopsInBasket
      ingredients: $ingredients
      articleLimit: $articleLimit
    ) {
      ingredient
      isPantryStaple
      products {
        quantity
        unit
        product {
          ...PektoBasicProduct
        }
      }
    }
  }
`);

/**
 * Each variable may be left out. The filters come with the results, with a count per entry, while
 * `recipesSearchFiltersDocument` gives only ids and labels, without a search.
 */
export const recipesSearchByKeywordDocument = graphql(`
  query recipesSearchByKeyword(
    $keyword: String
    $page: Int
    $limit: Int
    $filterBy: [String!]
    $warehouse: Warehouse
    $recipeIds: [String!]
  ) {
    recipesSearchByKeyword(
      keyword: $keyword
      page: $page
      limit: $limit
      filterBy: $filterBy
      warehouse: $warehouse
      recipeIds: $recipeIds
    ) {
      nodes {
        ...RecipeSummary
      }
      pageInfo {
        page
        size
        total
      }
      availableFilters {
        id
        label
        entry {
          id
          count
        }
      }
    }
  }
`);

/**
 * The field has no selection of its own, so the suggestions are plain values and not objects.
 */
export const recipesSearchSuggestionsDocument = graphql(`
  query recipesSearchSuggestions($keyword: String!, $warehouse: Warehouse, $recipeIds: [String!]) {
    recipesSearchSuggestions(keyword: $keyword, warehouse: $warehouse, recipeIds: $recipeIds)
  }
`);

export const recipesSearchFiltersDocument = graphql(`
  query recipesSearchFilters {
    recipesSearchFilters {
      id
      label
    }
  }
`);

/**
 * One mutation removes a meal by its id, whereas adding and moving differ for recipes and text
 * items.
 */
export const removeMealDocument = graphql(`
  mutation removeMeal($id: String!) {
    removeMeal(id: $id) {
      id
    }
  }
`);

/**
 * Only the `id` comes back, so the new day has to be read from the plan again. The timestamp is
 * optional for the schema.
 */
export const updateRecipeMealDocument = graphql(`
  mutation updateRecipeMeal($id: String!, $calendarTimestamp: String) {
    updateRecipeMeal(id: $id, calendarTimestamp: $calendarTimestamp) {
      id
    }
  }
`);

export const updateTextItemMealDocument = graphql(`
  mutation updateTextItemMeal($id: String!, $calendarTimestamp: String) {
    updateTextItemMeal(id: $id, calendarTimestamp: $calendarTimestamp) {
      id
    }
  }
`);

/**
 * The day goes in as `calendarTimestamp` and comes back as `calendarDateTime`. The recipe is a
 * field of `RecipeMeal` alone, hence the inline fragment.
 */
export const addRecipeMealDocument = graphql(`
  mutation addRecipeMeal(
    $recipeId: String!
    $servings: Int!
    $warehouses: [String!]
    $calendarTimestamp: String
  ) {
    addRecipeMeal(
      recipeId: $recipeId
      servings: $servings
      warehouses: $warehouses
      calendarTimestamp: $calendarTimestamp
    ) {
      id
      calendarDateTime
      ... on RecipeMeal {
        recipe {
          id
          imageUrl
          url
        }
      }
    }
  }
`);

/**
 * A meal of free text has a title in place of a recipe and servings. Its answer has the same
 * common fields as that of a recipe.
 */
export const addTextItemMealDocument = graphql(`
  mutation addTextItemMeal($title: String!, $calendarTimestamp: String) {
    addTextItemMeal(title: $title, calendarTimestamp: $calendarTimestamp) {
      id
      calendarDateTime
      ... on TextItemMeal {
        textItem {
          title
        }
      }
    }
  }
`);

export const markRecipeAsFavoriteDocument = graphql(`
  mutation markRecipeAsFavorite($recipeId: String!) {
    markRecipeAsFavorite(recipeId: $recipeId) {
      recipeId
    }
  }
`);

/**
 * Takes and returns the same as its counterpart, so a switch can use either with the same
 * variables.
 */
export const unmarkRecipeAsFavoriteDocument = graphql(`
  mutation unmarkRecipeAsFavorite($recipeId: String!) {
    unmarkRecipeAsFavorite(recipeId: $recipeId) {
      recipeId
    }
  }
`);

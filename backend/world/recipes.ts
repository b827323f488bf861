import type { IngredientName, UnitName } from './ingredients.ts';
import { text, type Text } from './language.ts';

type Course = 'starter' | 'main' | 'soup' | 'dessert' | 'breakfast';
export type Amount = readonly [ingredient: IngredientName, amount: number | null, unit?: UnitName];

export type Recipe = {
  id: string;
  name: Text;
  drawing: string;
  course: Course;
  minutes: number;
  servings: number;
  nutriScore: string;
  storeType: 'Harvel' | 'Rilo' | 'Terravi';
  /** Filters besides the course and the time. */
  traits: readonly ('vegetarian' | 'budget' | 'family')[];
  ingredients: readonly Amount[];
  steps: readonly Text[];
  drink: Text | null;
};

const water = text(
  'Een fris glas bruisend water met citroen',
  'Un verre d’eau pétillante au citron',
  'A glass of sparkling water with lemon',
);
const white = text('Een droge witte wijn', 'Un vin blanc sec', 'A dry white wine');
const red = text('Een soepele rode wijn', 'Un vin rouge souple', 'A smooth red wine');

/** Newest first. */
export const RECIPES: readonly Recipe[] = [
  {
    id: 'R1024',
    name: text('Spaghetti bolognaise', 'Spaghettis bolognaise', 'Spaghetti bolognese'),
    drawing: 'spaghetti',
    course: 'main',
    minutes: 40,
    servings: 4,
    nutriScore: 'B',
    storeType: 'Harvel',
    traits: ['family', 'budget'],
    drink: red,
    ingredients: [
      ['spaghetti', 400, 'g'],
      ['mince', 500, 'g'],
      ['tinnedTomatoes', 800, 'g'],
      ['onion', 2],
      ['carrot', 2],
      ['garlic', 2, 'clove'],
      ['oliveOil', 2, 'spoon'],
      ['herbs', 1, 'teaspoon'],
    ],
    steps: [
      text(
        'Snipper de uien, pers de look en snijd de wortelen in blokjes.',
        'Émincez les oignons, pressez l’ail et coupez les carottes en dés.',
        'Chop the onions, press the garlic and dice the carrots.',
      ),
      text(
        'Stoof de groenten 5 minuten in olijfolie. Bak het gehakt mee tot het bruin is.',
        'Faites revenir les légumes 5 minutes dans l’huile. Ajoutez le haché et faites-le dorer.',
        'Cook the vegetables in the oil for 5 minutes. Add the mince and brown it.',
      ),
      text(
        'Voeg de tomaten en de kruiden toe en laat 25 minuten zachtjes pruttelen.',
        'Ajoutez les tomates et les herbes et laissez mijoter 25 minutes.',
        'Add the tomatoes and herbs and simmer gently for 25 minutes.',
      ),
      text(
        'Kook de spaghetti beetgaar en serveer met de saus.',
        'Faites cuire les spaghettis al dente et servez avec la sauce.',
        'Cook the spaghetti until just done and serve with the sauce.',
      ),
    ],
  },
  {
    id: 'R1023',
    name: text(
      'Zalm met broccoli en rijst',
      'Saumon, brocoli et riz',
      'Salmon with broccoli and rice',
    ),
    drawing: 'bento-box',
    course: 'main',
    minutes: 25,
    servings: 2,
    nutriScore: 'A',
    storeType: 'Harvel',
    traits: [],
    drink: white,
    ingredients: [
      ['salmon', 2],
      ['broccoli', 300, 'g'],
      ['rice', 150, 'g'],
      ['lemon', 1],
      ['yoghurt', 100, 'g'],
      ['oliveOil', 1, 'spoon'],
      ['salt', null],
    ],
    steps: [
      text(
        'Kook de rijst. Stoom de broccoliroosjes 6 minuten.',
        'Faites cuire le riz. Cuisez les bouquets de brocoli 6 minutes à la vapeur.',
        'Cook the rice. Steam the broccoli florets for 6 minutes.',
      ),
      text(
        'Bak de zalm 4 minuten op het vel en 2 minuten op de andere kant.',
        'Faites cuire le saumon 4 minutes côté peau et 2 minutes de l’autre.',
        'Fry the salmon for 4 minutes on its skin and 2 minutes on the other side.',
      ),
      text(
        'Roer citroensap en -rasp door de yoghurt en serveer ernaast.',
        'Mélangez le jus et le zeste de citron au yaourt et servez à côté.',
        'Stir lemon juice and zest into the yoghurt and serve it alongside.',
      ),
    ],
  },
  {
    id: 'R1022',
    name: text(
      'Kikkererwtencurry met spinazie',
      'Curry de pois chiches aux épinards',
      'Chickpea and spinach curry',
    ),
    drawing: 'curry-rice',
    course: 'main',
    minutes: 30,
    servings: 4,
    nutriScore: 'A',
    storeType: 'Terravi',
    traits: ['vegetarian', 'budget'],
    drink: water,
    ingredients: [
      ['chickpeas', 800, 'g'],
      ['spinach', 400, 'g'],
      ['tinnedTomatoes', 400, 'g'],
      ['rice', 300, 'g'],
      ['onion', 1],
      ['garlic', 3, 'clove'],
      ['paprika', 2, 'teaspoon'],
    ],
    steps: [
      text(
        'Fruit de ui en de look met het paprikapoeder.',
        'Faites revenir l’oignon et l’ail avec le paprika.',
        'Fry the onion and garlic with the paprika powder.',
      ),
      text(
        'Voeg tomaten en uitgelekte kikkererwten toe. Laat 15 minuten sudderen.',
        'Ajoutez les tomates et les pois chiches égouttés. Laissez mijoter 15 minutes.',
        'Add the tomatoes and drained chickpeas. Simmer for 15 minutes.',
      ),
      text(
        'Roer de spinazie erdoor en serveer met de rijst.',
        'Incorporez les épinards et servez avec le riz.',
        'Stir in the spinach and serve with the rice.',
      ),
    ],
  },
  {
    id: 'R1021',
    name: text('Risotto met champignons', 'Risotto aux champignons', 'Mushroom risotto'),
    drawing: 'shallow-pan-of-food',
    course: 'main',
    minutes: 35,
    servings: 4,
    nutriScore: 'C',
    storeType: 'Harvel',
    traits: ['vegetarian'],
    drink: white,
    ingredients: [
      ['risotto', 320, 'g'],
      ['mushrooms', 400, 'g'],
      ['onion', 1],
      ['butter', 40, 'g'],
      ['emmental', 80, 'g'],
      ['salt', null],
    ],
    steps: [
      text(
        'Bak de champignons goudbruin en zet ze apart.',
        'Faites dorer les champignons et réservez-les.',
        'Fry the mushrooms until golden and set them aside.',
      ),
      text(
        'Stoof de ui glazig in boter en bak de rijst 2 minuten mee.',
        'Faites revenir l’oignon dans le beurre, ajoutez le riz et remuez 2 minutes.',
        'Soften the onion in butter, then fry the rice with it for 2 minutes.',
      ),
      text(
        'Voeg schep voor schep warme bouillon toe, 18 minuten lang, en blijf roeren.',
        'Ajoutez du bouillon chaud, louche par louche, en remuant pendant 18 minutes.',
        'Add hot stock ladle by ladle for 18 minutes, stirring all the time.',
      ),
      text(
        'Roer de kaas en de champignons erdoor.',
        'Incorporez le fromage et les champignons.',
        'Stir in the cheese and the mushrooms.',
      ),
    ],
  },
  {
    id: 'R1020',
    name: text(
      'Salade met geitenkaas en appel',
      'Salade de chèvre aux pommes',
      'Goat’s cheese and apple salad',
    ),
    drawing: 'green-salad',
    course: 'starter',
    minutes: 15,
    servings: 4,
    nutriScore: 'B',
    storeType: 'Terravi',
    traits: ['vegetarian'],
    drink: white,
    ingredients: [
      ['salad', 200, 'g'],
      ['goatCheese', 150, 'g'],
      ['apple', 2],
      ['oliveOil', 3, 'spoon'],
      ['lemon', 1],
    ],
    steps: [
      text(
        'Snijd de appels in dunne partjes en besprenkel ze met citroensap.',
        'Coupez les pommes en fines tranches et arrosez-les de citron.',
        'Slice the apples thinly and sprinkle them with lemon juice.',
      ),
      text(
        'Gril de geitenkaas 3 minuten onder de grill.',
        'Passez le fromage 3 minutes sous le gril.',
        'Grill the cheese for 3 minutes.',
      ),
      text(
        'Schik alles op de salade en druppel er olijfolie over.',
        'Disposez le tout sur la salade et arrosez d’huile d’olive.',
        'Arrange everything on the salad and drizzle with olive oil.',
      ),
    ],
  },
  {
    id: 'R1019',
    name: text(
      'Kip met paprika uit de oven',
      'Poulet aux poivrons au four',
      'Oven-baked chicken with peppers',
    ),
    drawing: 'poultry-leg',
    course: 'main',
    minutes: 50,
    servings: 4,
    nutriScore: 'A',
    storeType: 'Rilo',
    traits: ['family'],
    drink: water,
    ingredients: [
      ['chicken', 4],
      ['pepper', 3],
      ['potato', 8],
      ['onion', 2],
      ['oliveOil', 3, 'spoon'],
      ['paprika', 1, 'spoon'],
    ],
    steps: [
      text(
        'Verwarm de oven voor op 200 °C. Snijd alle groenten in grote stukken.',
        'Préchauffez le four à 200 °C. Coupez les légumes en gros morceaux.',
        'Heat the oven to 200 °C. Cut the vegetables into large pieces.',
      ),
      text(
        'Meng alles met olie en paprikapoeder in een ovenschaal en leg de kip erop.',
        'Mélangez avec l’huile et le paprika dans un plat et posez le poulet dessus.',
        'Mix with the oil and paprika in an oven dish and put the chicken on top.',
      ),
      text(
        'Bak 40 minuten en schep halverwege om.',
        'Enfournez 40 minutes en remuant à mi-cuisson.',
        'Bake for 40 minutes, stirring halfway.',
      ),
    ],
  },
  {
    id: 'R1018',
    name: text('Pannenkoeken met aardbeien', 'Crêpes aux fraises', 'Pancakes with strawberries'),
    drawing: 'pancakes',
    course: 'dessert',
    minutes: 30,
    servings: 4,
    nutriScore: 'C',
    storeType: 'Harvel',
    traits: ['vegetarian', 'family', 'budget'],
    drink: null,
    ingredients: [
      ['flour', 250, 'g'],
      ['milk', 500, 'ml'],
      ['egg', 3],
      ['butter', 30, 'g'],
      ['strawberries', 250, 'g'],
      ['sugar', 2, 'spoon'],
    ],
    steps: [
      text(
        'Klop bloem, melk en eieren tot een glad beslag en laat het 10 minuten rusten.',
        'Fouettez la farine, le lait et les œufs et laissez reposer 10 minutes.',
        'Whisk flour, milk and eggs into a smooth batter and let it rest for 10 minutes.',
      ),
      text(
        'Bak dunne pannenkoeken in boter.',
        'Faites cuire de fines crêpes dans le beurre.',
        'Fry thin pancakes in butter.',
      ),
      text(
        'Serveer met aardbeien en een beetje suiker.',
        'Servez avec les fraises et un peu de sucre.',
        'Serve with strawberries and a little sugar.',
      ),
    ],
  },
  {
    id: 'R1017',
    name: text('Chili met kidneybonen', 'Chili aux haricots rouges', 'Kidney bean chili'),
    drawing: 'pot-of-food',
    course: 'main',
    minutes: 45,
    servings: 6,
    nutriScore: 'A',
    storeType: 'Rilo',
    traits: ['family', 'budget'],
    drink: red,
    ingredients: [
      ['mince', 500, 'g'],
      ['kidneyBeans', 800, 'g'],
      ['tinnedTomatoes', 800, 'g'],
      ['pepper', 2],
      ['onion', 2],
      ['paprika', 1, 'spoon'],
      ['rice', 400, 'g'],
    ],
    steps: [
      text(
        'Bak het gehakt rul met de ui en de paprika.',
        'Faites revenir le haché avec l’oignon et le poivron.',
        'Fry the mince with the onion and peppers.',
      ),
      text(
        'Voeg tomaten, bonen en paprikapoeder toe en laat 30 minuten pruttelen.',
        'Ajoutez tomates, haricots et paprika et laissez mijoter 30 minutes.',
        'Add tomatoes, beans and paprika powder and simmer for 30 minutes.',
      ),
      text('Serveer met rijst.', 'Servez avec du riz.', 'Serve with rice.'),
    ],
  },
  {
    id: 'R1016',
    name: text(
      'Pompoensoep met brood',
      'Soupe au potiron et pain grillé',
      'Pumpkin soup with toast',
    ),
    drawing: 'steaming-bowl',
    course: 'soup',
    minutes: 15,
    servings: 4,
    nutriScore: 'B',
    storeType: 'Terravi',
    traits: ['vegetarian', 'budget'],
    drink: water,
    ingredients: [
      ['pumpkinSoup', 1000, 'ml'],
      ['bread', 1],
      ['cream', 100, 'ml'],
      ['garlic', 1, 'clove'],
    ],
    steps: [
      text(
        'Warm de soep op en roer de room erdoor.',
        'Réchauffez la soupe et ajoutez la crème.',
        'Heat the soup and stir in the cream.',
      ),
      text(
        'Rooster sneetjes brood en wrijf ze in met look.',
        'Grillez des tranches de pain et frottez-les d’ail.',
        'Toast slices of bread and rub them with garlic.',
      ),
    ],
  },
  {
    id: 'R1015',
    name: text(
      'Tagliatelle met garnalen',
      'Tagliatelles aux crevettes',
      'Tagliatelle with shrimps',
    ),
    drawing: 'shrimp',
    course: 'main',
    minutes: 20,
    servings: 2,
    nutriScore: 'B',
    storeType: 'Harvel',
    traits: [],
    drink: white,
    ingredients: [
      ['tagliatelle', 250, 'g'],
      ['shrimps', 150, 'g'],
      ['tomato', 3],
      ['garlic', 2, 'clove'],
      ['basil', 3, 'sprig'],
      ['oliveOil', 2, 'spoon'],
    ],
    steps: [
      text(
        'Stoof de look en de tomaten in blokjes 5 minuten in olie.',
        'Faites revenir l’ail et les tomates en dés 5 minutes dans l’huile.',
        'Cook the garlic and diced tomatoes in oil for 5 minutes.',
      ),
      text(
        'Kook de pasta en schep ze met de garnalen door de saus.',
        'Faites cuire les pâtes et mélangez-les à la sauce avec les crevettes.',
        'Cook the pasta and toss it with the shrimps and the sauce.',
      ),
      text('Werk af met basilicum.', 'Terminez avec le basilic.', 'Finish with basil.'),
    ],
  },
  {
    id: 'R1014',
    name: text(
      'Steak met frieten en salade',
      'Steak, frites et salade',
      'Steak with chips and salad',
    ),
    drawing: 'cut-of-meat',
    course: 'main',
    minutes: 45,
    servings: 2,
    nutriScore: 'C',
    storeType: 'Harvel',
    traits: [],
    drink: red,
    ingredients: [
      ['steak', 2],
      ['potato', 6],
      ['salad', 150, 'g'],
      ['butter', 20, 'g'],
      ['oliveOil', 3, 'spoon'],
      ['salt', null],
    ],
    steps: [
      text(
        'Snijd de aardappelen in staafjes, meng ze met olie en bak ze 35 minuten op 210 °C.',
        'Coupez les pommes de terre en bâtonnets, enrobez-les d’huile et enfournez 35 minutes à 210 °C.',
        'Cut the potatoes into sticks, toss them in oil and bake for 35 minutes at 210 °C.',
      ),
      text(
        'Bak de steaks in boter, 2 minuten per kant, en laat ze 5 minuten rusten.',
        'Saisissez les steaks au beurre 2 minutes par face et laissez-les reposer 5 minutes.',
        'Fry the steaks in butter for 2 minutes on each side and let them rest for 5.',
      ),
    ],
  },
  {
    id: 'R1013',
    name: text('Omelet met champignons', 'Omelette aux champignons', 'Mushroom omelette'),
    drawing: 'cooking',
    course: 'breakfast',
    minutes: 10,
    servings: 2,
    nutriScore: 'B',
    storeType: 'Rilo',
    traits: ['vegetarian', 'budget'],
    drink: null,
    ingredients: [
      ['egg', 5],
      ['mushrooms', 150, 'g'],
      ['emmental', 40, 'g'],
      ['butter', 15, 'g'],
    ],
    steps: [
      text(
        'Bak de champignons in boter.',
        'Faites revenir les champignons dans le beurre.',
        'Fry the mushrooms in butter.',
      ),
      text(
        'Giet de geklopte eieren erover, strooi er kaas op en laat stollen.',
        'Versez les œufs battus, parsemez de fromage et laissez prendre.',
        'Pour over the beaten eggs, sprinkle with cheese and let them set.',
      ),
    ],
  },
  {
    id: 'R1012',
    name: text('Tomaat met mozzarella', 'Tomates mozzarella', 'Tomato and mozzarella'),
    drawing: 'tomato',
    course: 'starter',
    minutes: 10,
    servings: 4,
    nutriScore: 'B',
    storeType: 'Harvel',
    traits: ['vegetarian'],
    drink: white,
    ingredients: [
      ['tomato', 4],
      ['mozzarella', 250, 'g'],
      ['basil', 4, 'sprig'],
      ['oliveOil', 2, 'spoon'],
      ['salt', null],
    ],
    steps: [
      text(
        'Snijd tomaten en mozzarella in plakjes en leg ze om en om op een bord.',
        'Coupez tomates et mozzarella en tranches et alternez-les sur une assiette.',
        'Slice tomatoes and mozzarella and arrange them in turns on a plate.',
      ),
      text(
        'Besprenkel met olie en werk af met basilicum.',
        'Arrosez d’huile et terminez avec le basilic.',
        'Drizzle with oil and finish with basil.',
      ),
    ],
  },
  {
    id: 'R1011',
    name: text(
      'Overnight oats met banaan',
      'Porridge froid à la banane',
      'Overnight oats with banana',
    ),
    drawing: 'bowl-with-spoon',
    course: 'breakfast',
    minutes: 5,
    servings: 1,
    nutriScore: 'A',
    storeType: 'Terravi',
    traits: ['vegetarian', 'budget'],
    drink: null,
    ingredients: [
      ['oats', 60, 'g'],
      ['milk', 150, 'ml'],
      ['yoghurt', 50, 'g'],
      ['banana', 1],
    ],
    steps: [
      text(
        'Meng havermout, melk en yoghurt en laat een nacht in de koelkast staan.',
        'Mélangez les flocons, le lait et le yaourt et laissez une nuit au frais.',
        'Mix oats, milk and yoghurt and leave in the fridge overnight.',
      ),
      text(
        'Leg er ’s morgens schijfjes banaan op.',
        'Le matin, ajoutez des rondelles de banane.',
        'Top with banana slices in the morning.',
      ),
    ],
  },
  {
    id: 'R1010',
    name: text('Chocolademousse', 'Mousse au chocolat', 'Chocolate mousse'),
    drawing: 'custard',
    course: 'dessert',
    minutes: 20,
    servings: 6,
    nutriScore: 'E',
    storeType: 'Harvel',
    traits: ['vegetarian', 'family'],
    drink: null,
    ingredients: [
      ['darkChocolate', 200, 'g'],
      ['egg', 5],
      ['sugar', 2, 'spoon'],
      ['cream', 150, 'ml'],
    ],
    steps: [
      text(
        'Smelt de chocolade in een warmwaterbad en laat ze lauw worden.',
        'Faites fondre le chocolat au bain-marie et laissez-le tiédir.',
        'Melt the chocolate over hot water and let it cool a little.',
      ),
      text(
        'Roer de dooiers erdoor, daarna de opgeklopte room.',
        'Incorporez les jaunes, puis la crème fouettée.',
        'Stir in the yolks, then the whipped cream.',
      ),
      text(
        'Spatel er het stijfgeklopte eiwit onder en laat 3 uur opstijven.',
        'Ajoutez délicatement les blancs en neige et laissez 3 heures au frais.',
        'Fold in the beaten egg whites and chill for 3 hours.',
      ),
    ],
  },
  {
    id: 'R1009',
    name: text(
      'Couscous met gegrilde groenten',
      'Couscous aux légumes grillés',
      'Couscous with grilled vegetables',
    ),
    drawing: 'falafel',
    course: 'main',
    minutes: 30,
    servings: 4,
    nutriScore: 'A',
    storeType: 'Terravi',
    traits: ['vegetarian'],
    drink: water,
    ingredients: [
      ['couscous', 300, 'g'],
      ['pepper', 2],
      ['carrot', 3],
      ['chickpeas', 400, 'g'],
      ['lemon', 1],
      ['oliveOil', 3, 'spoon'],
    ],
    steps: [
      text(
        'Gril de groenten in grote stukken 20 minuten op 220 °C.',
        'Faites griller les légumes en gros morceaux 20 minutes à 220 °C.',
        'Roast the vegetables in large pieces for 20 minutes at 220 °C.',
      ),
      text(
        'Laat de couscous wellen in heet water en meng alles met citroen en olie.',
        'Faites gonfler le couscous dans l’eau chaude et mélangez avec le citron et l’huile.',
        'Soak the couscous in hot water and mix everything with lemon and oil.',
      ),
    ],
  },
  {
    id: 'R1008',
    name: text('Kabeljauw met puree', 'Cabillaud et purée', 'Cod with mashed potatoes'),
    drawing: 'fish',
    course: 'main',
    minutes: 35,
    servings: 4,
    nutriScore: 'A',
    storeType: 'Harvel',
    traits: ['family'],
    drink: white,
    ingredients: [
      ['cod', 4],
      ['potato', 10],
      ['milk', 150, 'ml'],
      ['butter', 40, 'g'],
      ['carrot', 4],
      ['salt', null],
    ],
    steps: [
      text(
        'Kook de aardappelen gaar en stamp ze met melk en boter tot puree.',
        'Faites cuire les pommes de terre et écrasez-les avec le lait et le beurre.',
        'Boil the potatoes and mash them with milk and butter.',
      ),
      text(
        'Stoom de wortelen en gaar de vis 12 minuten in een oven van 180 °C.',
        'Cuisez les carottes à la vapeur et le poisson 12 minutes au four à 180 °C.',
        'Steam the carrots and bake the fish for 12 minutes at 180 °C.',
      ),
    ],
  },
  {
    id: 'R1007',
    name: text('Avocadotoast met ei', 'Toast à l’avocat et à l’œuf', 'Avocado toast with egg'),
    drawing: 'avocado',
    course: 'breakfast',
    minutes: 10,
    servings: 2,
    nutriScore: 'B',
    storeType: 'Rilo',
    traits: ['vegetarian'],
    drink: null,
    ingredients: [
      ['avocado', 1],
      ['egg', 2],
      ['bread', 1],
      ['lemon', 1],
    ],
    steps: [
      text(
        'Prak de avocado met citroensap en smeer hem op geroosterd brood.',
        'Écrasez l’avocat avec du citron et tartinez-en le pain grillé.',
        'Mash the avocado with lemon juice and spread it on toast.',
      ),
      text('Leg er een gebakken ei op.', 'Ajoutez un œuf au plat.', 'Put a fried egg on top.'),
    ],
  },
];

export const findRecipe = (id: string) => RECIPES.find((recipe) => recipe.id === id);

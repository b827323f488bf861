/*
 * Holds the breakfasts as one text, which is read into recipes once, while the module loads. The
 * list of all recipes takes them in and sorts by id, so their place in the text doesn't decide
 * where customers see them. Each takes 15 minutes at most and therefore suits the warehouse nordo,
 * whatever its store type. All but R1056 are vegetarian, which brings them to pektoTerravi as
 * well. Changing minutes or traits here thus also changes which shops show a dish.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * Recipes are separated by a blank line. The first line has the id and the Dutch name, with French
 * and English below; steps and tips keep that order of languages. A colon starts the properties,
 * with course, kitchen, minutes, servings and store type among them and the traits at the end. An
 * equals sign starts the ingredients, a dash a step, an exclamation mark a tip. An amount may lack
 * a unit, as in 2 egg. The search test counts on the name Avocadotoast met ei, so renaming R1007
 * breaks it.
 */
export const BREAKFASTS = readRecipes(`
R1088 Gewonnen brood
  Pain perdu
  French toast
: stack, breakfast, belgian, 15 min, 2 servings, D, Harvel, -, vegetarian, budget, family
= 4 slice wholemealBread, 2 egg, 200 ml milk, 8 g vanillaSugar, 1 pinch cinnamon, 20 g butter, 150 g strawberries
- Klop de eieren los met de melk, de vanillesuiker en de kaneel.
  Battez les œufs avec le lait, le sucre vanillé et la cannelle.
  Beat the eggs with the milk, vanilla sugar and cinnamon.
- Laat het brood er even in weken en bak het 3 minuten per kant in de boter.
  Faites-y tremper le pain, puis dorez-le 3 minutes par face dans le beurre.
  Soak the bread in it briefly and fry it in the butter for 3 minutes on each side.
- Serveer met aardbeien.
  Servez avec les fraises.
  Serve with strawberries.
! Brood van gisteren zuigt het meeste op en valt niet uit elkaar.
  Le pain de la veille absorbe le plus et ne se défait pas.
  Yesterday’s bread soaks up the most and doesn’t fall apart.

R1080 Yoghurt met rood fruit en krokante havermout
  Yaourt aux fruits rouges et flocons croquants
  Yoghurt with berries and crunchy oats
: bowl, breakfast, nordic, 10 min, 2 servings, A, Terravi, tea, vegetarian
= 400 g yoghurt, 200 g redFruit, 60 g oats, 2 spoon honey, 30 g nuts
- Rooster de havermout en de noten met de honing in een droge pan tot ze geuren.
  Faites dorer les flocons et les noix avec le miel dans une poêle sèche.
  Toast the oats and nuts with the honey in a dry pan until they smell good.
- Verdeel de yoghurt en het ontdooide fruit over kommen en strooi er de havermout over.
  Répartissez le yaourt et les fruits décongelés dans des bols et parsemez de flocons.
  Divide yoghurt and thawed berries over bowls and sprinkle with the oats.

R1072 Warme havermout met appel en kaneel
  Porridge aux pommes et à la cannelle
  Porridge with apple and cinnamon
: bowl, breakfast, nordic, 10 min, 2 servings, A, Nordo, tea, vegetarian, budget, family
= 100 g oats, 500 ml oatDrink, 2 apple, 1 teaspoon cinnamon, 1 spoon honey
- Kook de havermout met de haverdrank 5 minuten zachtjes al roerend.
  Cuisez doucement les flocons dans la boisson à l’avoine pendant 5 minutes en remuant.
  Simmer the oats in the oat drink for 5 minutes, stirring.
- Stoof intussen de appels in blokjes met de kaneel en de honing.
  Pendant ce temps, faites compoter les pommes en dés avec la cannelle et le miel.
  Meanwhile cook the diced apples with the cinnamon and honey.
- Schep de appel op de havermout.
  Servez les pommes sur le porridge.
  Spoon the apple on the porridge.

R1064 Smoothie van mango en banaan
  Smoothie mangue-banane
  Mango and banana smoothie
: glass, breakfast, american, 5 min, 2 servings, B, Nordo, -, vegetarian, family
= 1 mango, 1 banana, 200 g yoghurt, 2 orange
- Pers de sinaasappelen en snijd de mango en de banaan in stukken.
  Pressez les oranges et coupez la mangue et la banane en morceaux.
  Squeeze the oranges and cut the mango and banana into pieces.
- Mix alles met de yoghurt en giet in hoge glazen.
  Mixez le tout avec le yaourt et versez dans de grands verres.
  Blend everything with the yoghurt and pour into tall glasses.

R1056 Roerei met gerookte zalm
  Œufs brouillés au saumon fumé
  Scrambled eggs with smoked salmon
: plate, breakfast, nordic, 10 min, 2 servings, C, Harvel, tea
= 5 egg, 100 g smokedSalmon, 20 g butter, 4 sprig chives, 2 slice wholemealBread
- Klop de eieren los en roer ze op een zacht vuur in de boter tot ze net gestold zijn.
  Battez les œufs et remuez-les à feu doux dans le beurre jusqu’à ce qu’ils soient juste pris.
  Beat the eggs and stir them in the butter over a low heat until just set.
- Serveer op toast met de zalm en de bieslook.
  Servez sur du pain grillé avec le saumon et la ciboulette.
  Serve on toast with the salmon and chives.

R1048 Bananenpannenkoekjes
  Petits pancakes à la banane
  Little banana pancakes
: stack, breakfast, american, 15 min, 2 servings, B, Rilo, -, vegetarian, budget, family
= 2 banana, 2 egg, 60 g oats, 100 g blueberries, 10 g butter
- Mix de bananen met de eieren en de havermout tot een dik beslag.
  Mixez les bananes, les œufs et les flocons en une pâte épaisse.
  Blend the bananas, eggs and oats into a thick batter.
- Bak er kleine pannenkoekjes van, 2 minuten per kant.
  Faites-en de petits pancakes, 2 minutes par face.
  Fry little pancakes, 2 minutes on each side.
- Serveer met blauwe bessen.
  Servez avec les myrtilles.
  Serve with blueberries.

R1013 Omelet met champignons
  Omelette aux champignons
  Mushroom omelette
: pan, breakfast, french, 10 min, 2 servings, B, Rilo, -, vegetarian, budget
= 5 egg, 150 g mushrooms, 40 g emmental, 15 g butter
- Bak de champignons in boter.
  Faites revenir les champignons dans le beurre.
  Fry the mushrooms in butter.
- Giet de geklopte eieren erover, strooi er kaas op en laat stollen.
  Versez les œufs battus, parsemez de fromage et laissez prendre.
  Pour over the beaten eggs, sprinkle with cheese and let them set.

R1011 Overnight oats met banaan
  Porridge froid à la banane
  Overnight oats with banana
: bowl, breakfast, nordic, 5 min, 1 servings, A, Terravi, -, vegetarian, budget
= 60 g oats, 150 ml milk, 50 g yoghurt, 1 banana
- Meng havermout, melk en yoghurt en laat een nacht in de koelkast staan.
  Mélangez les flocons, le lait et le yaourt et laissez une nuit au frais.
  Mix oats, milk and yoghurt and leave in the fridge overnight.
- Leg er ’s morgens schijfjes banaan op.
  Le matin, ajoutez des rondelles de banane.
  Top with banana slices in the morning.

R1007 Avocadotoast met ei
  Toast à l’avocat et à l’œuf
  Avocado toast with egg
: board, breakfast, american, 10 min, 2 servings, B, Rilo, -, vegetarian
= 1 avocado, 2 egg, 1 bread, 1 lemon
- Prak de avocado met citroensap en smeer hem op geroosterd brood.
  Écrasez l’avocat avec du citron et tartinez-en le pain grillé.
  Mash the avocado with lemon juice and spread it on toast.
- Leg er een gebakken ei op.
  Ajoutez un œuf au plat.
  Put a fried egg on top.
`);

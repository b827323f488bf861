/*
 * Turns a block of written soup recipes into an array of Recipe objects while the module loads.
 * Each paragraph gives one recipe: its first five lines are taken by position as the name in three
 * languages, the facts and the ingredients, and the rest is walked in groups of three lines whose
 * first character decides between a step and a tip. The soups here have no titled parts, so their
 * steps are plain Text entries in cooking order. The course comes from the facts line of each soup
 * and not from the list it stands in, so a new entry has to state it too.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * Facts are matched by position, so a "-" must hold the place of a missing one or all later facts
 * shift. The lentil soup has "-" first and gets dish null; the courgette soup has it eighth and
 * gets drink null, with vegetarian and budget still read as traits. The cauliflower soup stops
 * after the drink and gets an empty traits array. Facts are cast to the Recipe types without a
 * check, so their spelling must match those types by hand. Step texts are stored as written: water
 * appears only there, and a change of servings means editing those amounts in all three languages.
 */
export const SOUPS = readRecipes(`
R1092 Tomatensoep met balletjes
  Soupe aux tomates et aux boulettes
  Tomato soup with meatballs
: bowl, soup, belgian, 40 min, 6 servings, B, Harvel, water, family, budget
= 800 g tinnedTomatoes, 4 tomato, 300 g mince, 2 onion, 1 carrot, 2 stalk celery, 2 stock, 1 bayLeaf, 3 sprig parsley
- Stoof de ui, de wortel en de selder in stukjes 5 minuten.
  Faites revenir les oignons, la carotte et le céleri en morceaux pendant 5 minutes.
  Soften the chopped onion, carrot and celery for 5 minutes.
- Voeg de tomaten, de laurier, de bouillonblokjes en 1 liter water toe en kook 20 minuten. Haal de laurier eruit en mix glad.
  Ajoutez les tomates, le laurier, les cubes de bouillon et 1 litre d’eau et cuisez 20 minutes. Retirez le laurier et mixez.
  Add the tomatoes, bay leaf, stock cubes and 1 litre of water and cook for 20 minutes. Take out the bay leaf and blend.
- Rol kleine balletjes van het gehakt en laat ze 8 minuten in de soep garen.
  Formez de petites boulettes de haché et pochez-les 8 minutes dans la soupe.
  Roll the mince into small balls and poach them in the soup for 8 minutes.
! Een klontje boter en een snuifje suiker maken zure tomaten zacht.
  Une noix de beurre et une pincée de sucre adoucissent des tomates acides.
  A knob of butter and a pinch of sugar soften sour tomatoes.

R1084 Preisoep met aardappel
  Soupe aux poireaux et pommes de terre
  Leek and potato soup
: bowl, soup, belgian, 30 min, 4 servings, A, Rilo, water, vegetarian, budget
= 500 g leek, 4 potato, 1 onion, 2 stock, 20 g butter, 50 ml cream, 4 sprig chives
- Stoof de prei en de ui 5 minuten in de boter.
  Faites fondre les poireaux et l’oignon 5 minutes dans le beurre.
  Soften the leek and onion in the butter for 5 minutes.
- Voeg de aardappelen in blokjes, de bouillonblokjes en 1 liter water toe en kook 20 minuten.
  Ajoutez les pommes de terre en dés, les cubes de bouillon et 1 litre d’eau et cuisez 20 minutes.
  Add the diced potatoes, stock cubes and 1 litre of water and cook for 20 minutes.
- Mix de soep, roer er de room door en strooi er bieslook op.
  Mixez la soupe, ajoutez la crème et parsemez de ciboulette.
  Blend the soup, stir in the cream and sprinkle with chives.

R1076 Wortelsoep met gember en sinaasappel
  Soupe de carottes au gingembre et à l’orange
  Carrot soup with ginger and orange
: bowl, soup, french, 25 min, 4 servings, A, Terravi, water, vegetarian, budget
= 8 carrot, 20 g ginger, 1 orange, 1 onion, 2 stock, 2 sprig coriander
- Stoof de ui en de gember kort aan en voeg de wortelen in schijfjes toe.
  Faites revenir l’oignon et le gingembre, puis ajoutez les carottes en rondelles.
  Soften the onion and ginger briefly and add the sliced carrots.
- Voeg de bouillonblokjes en 1 liter water toe en kook 15 minuten.
  Ajoutez les cubes de bouillon et 1 litre d’eau et cuisez 15 minutes.
  Add the stock cubes and 1 litre of water and cook for 15 minutes.
- Mix glad met het sap van de sinaasappel en werk af met koriander.
  Mixez avec le jus d’orange et terminez par la coriandre.
  Blend with the orange juice and finish with coriander.

R1068 Bloemkoolsoep met krokant spek
  Velouté de chou-fleur aux lardons
  Cauliflower soup with crisp bacon
: bowl, soup, french, 30 min, 4 servings, C, Nordo, white
= 1 cauliflower, 2 potato, 125 g bacon, 2 stock, 100 ml cream, 4 sprig chives
- Kook de bloemkool en de aardappelen 20 minuten in 1 liter water met de bouillonblokjes.
  Cuisez le chou-fleur et les pommes de terre 20 minutes dans 1 litre d’eau avec les cubes de bouillon.
  Cook the cauliflower and potatoes for 20 minutes in 1 litre of water with the stock cubes.
- Bak het spek krokant en laat het uitlekken op keukenpapier.
  Faites dorer les lardons et égouttez-les sur du papier absorbant.
  Fry the bacon until crisp and drain it on kitchen paper.
- Mix de soep met de room en strooi er spek en bieslook op.
  Mixez la soupe avec la crème et parsemez de lardons et de ciboulette.
  Blend the soup with the cream and sprinkle with bacon and chives.

R1060 Courgettesoep met geitenkaas
  Soupe de courgettes au fromage de chèvre
  Courgette soup with goat’s cheese
: bowl, soup, french, 20 min, 4 servings, B, Nordo, -, vegetarian, budget
= 4 courgette, 1 onion, 2 stock, 100 g goatCheese, 3 sprig basil
- Stoof de ui, voeg de courgettes in stukken, de bouillonblokjes en 800 ml water toe en kook 12 minuten.
  Faites fondre l’oignon, ajoutez les courgettes en morceaux, les cubes de bouillon et 800 ml d’eau et cuisez 12 minutes.
  Soften the onion, add the courgettes in pieces, the stock cubes and 800 ml of water and cook for 12 minutes.
- Mix met de helft van de geitenkaas.
  Mixez avec la moitié du fromage.
  Blend with half of the cheese.
- Serveer met de rest van de kaas en basilicum.
  Servez avec le reste du fromage et le basilic.
  Serve with the rest of the cheese and basil.

R1052 Thaise kokossoep met kip
  Soupe thaïe au poulet et au lait de coco
  Thai coconut soup with chicken
: bowl, soup, asian, 30 min, 4 servings, C, Harvel, tea
= 800 ml coconutMilk, 2 chicken, 2 lemongrass, 30 g ginger, 250 g mushrooms, 2 lime, 2 spoon soySauce, 4 sprig coriander, 100 g noodles
- Breng de kokosmelk met 400 ml water, het gekneusde citroengras en de gember aan de kook en laat 10 minuten trekken.
  Portez à ébullition le lait de coco, 400 ml d’eau, la citronnelle écrasée et le gingembre. Laissez infuser 10 minutes.
  Bring the coconut milk, 400 ml of water, the bruised lemongrass and the ginger to the boil and steep for 10 minutes.
- Voeg de kip in reepjes en de champignons toe en gaar 8 minuten. Doe er de laatste 3 minuten de noedels bij.
  Ajoutez le poulet en lanières et les champignons et cuisez 8 minutes. Ajoutez les nouilles les 3 dernières minutes.
  Add strips of chicken and the mushrooms and cook for 8 minutes. Add the noodles for the last 3 minutes.
- Vis het citroengras eruit en breng op smaak met limoensap, sojasaus en koriander.
  Retirez la citronnelle et assaisonnez de jus de citron vert, de sauce soja et de coriandre.
  Take out the lemongrass and season with lime juice, soy sauce and coriander.

R1044 Uiensoep met kaaskorst
  Soupe à l’oignon gratinée
  French onion soup
: bowl, soup, french, 60 min, 4 servings, C, Harvel, white, budget
= 8 onion, 50 g butter, 150 ml whiteWine, 2 stock, 1 bread, 100 g emmental, 1 spoon flour
- Laat de uien in ringen 30 minuten rustig bruinen in de boter.
  Faites caraméliser doucement les oignons émincés 30 minutes dans le beurre.
  Brown the sliced onions slowly in the butter for 30 minutes.
- Strooi er de bloem over, blus met de wijn en voeg de bouillonblokjes en 1 liter water toe. Kook 15 minuten.
  Saupoudrez de farine, déglacez au vin et ajoutez les cubes de bouillon et 1 litre d’eau. Cuisez 15 minutes.
  Sprinkle with the flour, pour in the wine and add the stock cubes and 1 litre of water. Cook for 15 minutes.
- Schep de soep in kommen, leg er geroosterd brood met kaas op en gratineer 3 minuten onder de grill.
  Versez la soupe dans des bols, posez-y le pain grillé et le fromage et passez 3 minutes sous le gril.
  Ladle the soup into bowls, top with toast and cheese and grill for 3 minutes.
! Neem de tijd voor de uien: hun bruine kleur geeft de soep haar smaak.
  Prenez votre temps pour les oignons : c’est leur belle couleur qui donne du goût à la soupe.
  Take your time over the onions: their brown colour gives the soup its taste.

R1037 Linzensoep met tomaat
  Soupe de lentilles à la tomate
  Lentil and tomato soup
: -, soup, mediterranean, 25 min, 4 servings, A, Rilo, water, vegetarian, budget, family
= 250 g lentils, 400 g tinnedTomatoes, 2 carrot, 1 onion, 2 stock, 1 lemon, 80 g yoghurt, 1 teaspoon paprika
- Stoof de ui en de wortel in blokjes met het paprikapoeder.
  Faites revenir l’oignon et les carottes en dés avec le paprika.
  Soften the diced onion and carrot with the paprika powder.
- Voeg de linzen, de tomaten, de bouillonblokjes en 1 liter water toe en kook 18 minuten.
  Ajoutez les lentilles, les tomates, les cubes de bouillon et 1 litre d’eau et cuisez 18 minutes.
  Add the lentils, tomatoes, stock cubes and 1 litre of water and cook for 18 minutes.
- Werk af met citroensap en een lepel yoghurt.
  Terminez par le jus de citron et une cuillère de yaourt.
  Finish with lemon juice and a spoonful of yoghurt.

R1016 Pompoensoep met brood
  Soupe au potiron et pain grillé
  Pumpkin soup with toast
: bowl, soup, belgian, 15 min, 4 servings, B, Terravi, water, vegetarian, budget
= 1000 ml pumpkinSoup, 1 bread, 100 ml cream, 1 clove garlic
- Warm de soep op en roer de room erdoor.
  Réchauffez la soupe et ajoutez la crème.
  Heat the soup and stir in the cream.
- Rooster sneetjes brood en wrijf ze in met look.
  Grillez des tranches de pain et frottez-les d’ail.
  Toast slices of bread and rub them with garlic.
`);

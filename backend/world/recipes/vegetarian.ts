/*
 * Turns thirteen main dishes, written as one block of plain text, into the recipes exported as
 * `VEGETARIAN`. The text goes through `readRecipes` once, when the module loads, so an edit shows
 * only after the module is loaded again. A blank line parts two recipes, and the first character
 * of a line tells its part: the R number opens a recipe, a colon its facts, an equals sign its
 * ingredients, a dash a step, a hash a group of steps and an exclamation mark a closing tip.
 * Wording comes in threes, Dutch first, then French and English on indented lines.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * Amounts are for the servings on the facts line, but steps repeat some as words: the shakshuka
 * has 4 eggs and "four hollows", so a new amount means editing three sentences too. The minutes
 * cover the whole dish: the baked aubergine takes 20 + 15 + 25 = 60. Where steps are grouped, as
 * in R1031, the full ingredient line holds the amounts and the groups repeat names only, spelled
 * the same; its 3 and 4 names make up the 7 above. `PAGES` refers to R1009 by number, so keep that
 * one stable. A backtick inside would end the text.
 */
export const VEGETARIAN = readRecipes(`
R1089 Dal van rode linzen
  Dahl de lentilles corail
  Red lentil dal
: curry, main, asian, 30 min, 4 servings, A, Terravi, water, vegetarian, budget
= 300 g lentils, 400 ml coconutMilk, 400 g tinnedTomatoes, 1 onion, 2 clove garlic, 20 g ginger, 1 spoon curry, 200 g spinach, 250 g rice
- Fruit de ui, de look, de gember en het kerriepoeder 3 minuten.
  Faites revenir l’oignon, l’ail, le gingembre et le curry pendant 3 minutes.
  Fry the onion, garlic, ginger and curry powder for 3 minutes.
- Voeg de linzen, de kokosmelk, de tomaten en 200 ml water toe en laat 20 minuten pruttelen.
  Ajoutez les lentilles, le lait de coco, les tomates et 200 ml d’eau et laissez mijoter 20 minutes.
  Add the lentils, coconut milk, tomatoes and 200 ml of water and simmer for 20 minutes.
- Roer de spinazie erdoor en serveer met rijst.
  Incorporez les épinards et servez avec le riz.
  Stir in the spinach and serve with rice.
! Dal dikt na. Verdun restjes met wat water en je hebt soep voor morgen.
  Le dahl épaissit en refroidissant. Allongez les restes d’un peu d’eau : voilà la soupe de demain.
  Dal thickens as it stands. Thin what is left with a little water and you have soup for tomorrow.

R1081 Gevulde courgettes met feta
  Courgettes farcies à la feta
  Stuffed courgettes with feta
: oven, main, mediterranean, 40 min, 2 servings, A, Terravi, water, vegetarian
= 2 courgette, 150 g feta, 80 g couscous, 2 tomato, 3 sprig mint, 2 spoon oliveOil, 30 g nuts
- Halveer de courgettes, hol ze uit en hak het vruchtvlees fijn.
  Coupez les courgettes en deux, évidez-les et hachez la chair.
  Halve the courgettes, scoop them out and chop the flesh.
- Laat de couscous wellen en meng hem met het vruchtvlees, de tomaat, de feta, de munt en de noten.
  Faites gonfler la semoule et mélangez-la à la chair, aux tomates, à la feta, à la menthe et aux noix.
  Soak the couscous and mix it with the flesh, tomato, feta, mint and nuts.
- Vul de courgettes, druppel er olie over en bak 25 minuten op 200 °C.
  Farcissez les courgettes, arrosez d’huile et enfournez 25 minutes à 200 °C.
  Fill the courgettes, drizzle with oil and bake for 25 minutes at 200 °C.

R1073 Ovenschotel met zoete aardappel en feta
  Gratin de patates douces à la feta
  Sweet potato and feta bake
: oven, main, mediterranean, 45 min, 4 servings, A, Terravi, red, vegetarian, family
= 4 sweetPotato, 200 g feta, 400 g chickpeas, 2 onion, 300 g spinach, 3 spoon oliveOil, 1 teaspoon paprika
- Snijd de zoete aardappelen in blokjes en de uien in partjes. Meng ze met olie en paprikapoeder.
  Coupez les patates douces en dés et les oignons en quartiers. Enrobez-les d’huile et de paprika.
  Dice the sweet potatoes and cut the onions into wedges. Toss them with oil and paprika powder.
- Bak ze 25 minuten op 200 °C, schep er de kikkererwten en de ontdooide spinazie onder en verkruimel de feta erover.
  Enfournez 25 minutes à 200 °C, ajoutez les pois chiches et les épinards décongelés, puis émiettez la feta dessus.
  Bake for 25 minutes at 200 °C, fold in the chickpeas and thawed spinach and crumble the feta on top.
- Zet de schotel nog 10 minuten in de oven.
  Remettez le plat au four pendant 10 minutes.
  Return the dish to the oven for 10 minutes.

R1065 Preiquiche
  Quiche aux poireaux
  Leek quiche
: tart, main, french, 50 min, 6 servings, D, Harvel, white, vegetarian, family
= 1 puffPastry, 500 g leek, 4 egg, 200 ml cream, 100 g emmental, 20 g butter
- Stoof de prei in ringen 10 minuten in de boter.
  Faites fondre les poireaux émincés 10 minutes dans le beurre.
  Soften the sliced leek in the butter for 10 minutes.
- Bekleed een taartvorm met het deeg en prik er gaatjes in. Klop de eieren los met de room.
  Garnissez un moule de pâte et piquez le fond. Battez les œufs avec la crème.
  Line a tart tin with the pastry and prick it. Beat the eggs with the cream.
- Verdeel prei en kaas over het deeg, giet er het eimengsel op en bak 35 minuten op 190 °C.
  Répartissez poireaux et fromage sur la pâte, versez l’appareil et enfournez 35 minutes à 190 °C.
  Spread leek and cheese over the pastry, pour in the egg mixture and bake for 35 minutes at 190 °C.
! Lekker lauw, met een salade erbij. De rest vries je in per stuk.
  Délicieuse tiède, avec une salade. Congelez le reste par parts.
  Good lukewarm, with a salad. Freeze what is left in slices.

R1057 Plaatpizza met tomaat en mozzarella
  Pizza feuilletée tomate-mozzarella
  Puff pastry pizza with tomato and mozzarella
: pizza, main, italian, 30 min, 4 servings, D, Rilo, red, vegetarian, family, budget
= 1 puffPastry, 70 g tomatoPuree, 250 g mozzarella, 3 tomato, 50 g olives, 3 sprig basil, 1 teaspoon herbs
- Rol het deeg uit op een bakplaat en besmeer het met tomatenpuree en kruiden. Laat een rand vrij.
  Déroulez la pâte sur une plaque, tartinez-la de concentré de tomates et parsemez d’herbes en laissant un bord libre.
  Roll out the pastry on a tray and spread it with tomato purée and herbs. Leave the edge free.
- Beleg met schijfjes tomaat, stukken mozzarella en olijven.
  Garnissez de rondelles de tomate, de morceaux de mozzarella et d’olives.
  Top with sliced tomato, pieces of mozzarella and olives.
- Bak 20 minuten op 210 °C en werk af met basilicum.
  Enfournez 20 minutes à 210 °C et terminez par le basilic.
  Bake for 20 minutes at 210 °C and finish with basil.

R1049 Geroosterde bloemkool met kerrie en yoghurt
  Chou-fleur rôti au curry et au yaourt
  Roast cauliflower with curry and yoghurt
: plate, main, asian, 40 min, 2 servings, A, Terravi, water, vegetarian, budget
= 1 cauliflower, 1 spoon curry, 3 spoon oliveOil, 400 g chickpeas, 150 g yoghurt, 3 sprig coriander, 1 lemon
- Snijd de bloemkool in roosjes en meng ze met de kikkererwten, de olie en het kerriepoeder.
  Détaillez le chou-fleur en bouquets et mélangez-les aux pois chiches, à l’huile et au curry.
  Cut the cauliflower into florets and toss them with the chickpeas, oil and curry powder.
- Rooster 30 minuten op 210 °C.
  Faites rôtir 30 minutes à 210 °C.
  Roast for 30 minutes at 210 °C.
- Serveer op yoghurt met citroensap en koriander.
  Servez sur un lit de yaourt au citron, parsemé de coriandre.
  Serve on yoghurt with lemon juice and coriander.

R1041 Pitabroodjes met falafel
  Pitas aux falafels
  Falafel pittas
: folded, main, mediterranean, 15 min, 2 servings, B, Nordo, water, vegetarian, budget, family
= 4 pitta, 200 g falafel, 100 g hummus, 1 cucumber, 2 tomato, 80 g yoghurt, 2 sprig mint
- Warm de falafel en de broodjes 8 minuten op in een oven van 180 °C.
  Réchauffez les falafels et les pains 8 minutes au four à 180 °C.
  Heat the falafel and the breads for 8 minutes at 180 °C.
- Meng de yoghurt met gehakte munt.
  Mélangez le yaourt et la menthe hachée.
  Mix the yoghurt with chopped mint.
- Besmeer de broodjes met hummus en vul ze met falafel, komkommer, tomaat en muntsaus.
  Tartinez les pains de houmous et garnissez-les de falafels, de concombre, de tomate et de sauce à la menthe.
  Spread the breads with hummus and fill them with falafel, cucumber, tomato and mint sauce.

R1034 Shakshuka
  Chakchouka
  Shakshuka
: pan, main, mediterranean, 25 min, 2 servings, A, Nordo, tea, vegetarian, budget
= 4 egg, 400 g tinnedTomatoes, 1 pepper, 1 onion, 2 clove garlic, 1 teaspoon paprika, 80 g feta, 3 sprig parsley, 1 bread
- Stoof de ui, de look en de paprika 8 minuten. Voeg paprikapoeder en tomaten toe en laat 10 minuten inkoken.
  Faites fondre l’oignon, l’ail et le poivron 8 minutes. Ajoutez le paprika et les tomates et laissez réduire 10 minutes.
  Soften the onion, garlic and pepper for 8 minutes. Add paprika powder and tomatoes and reduce for 10 minutes.
- Maak vier kuiltjes, breek er de eieren in en laat ze afgedekt 5 minuten stollen.
  Formez quatre creux, cassez-y les œufs et laissez-les prendre 5 minutes à couvert.
  Make four hollows, break the eggs into them and let them set under a lid for 5 minutes.
- Verkruimel er de feta over en eet met brood uit de pan.
  Émiettez la feta dessus et dégustez à même la poêle, avec du pain.
  Crumble the feta on top and eat from the pan with bread.

R1031 Roerbak van tofu en broccoli met pindasaus
  Tofu sauté au brocoli, sauce cacahuète
  Stir-fried tofu and broccoli with peanut sauce
: pan, main, asian, 25 min, 4 servings, A, Terravi, tea, vegetarian
= 500 g tofu, 500 g broccoli, 4 spoon peanutButter, 3 spoon soySauce, 1 lime, 1 clove garlic, 300 g rice
# Voor de pindasaus
  Pour la sauce cacahuète
  For the peanut sauce
= peanutButter, soySauce, lime
- Klop de pindakaas los met de sojasaus, het limoensap en 100 ml warm water.
  Fouettez le beurre de cacahuètes avec la sauce soja, le jus de citron vert et 100 ml d’eau chaude.
  Whisk the peanut butter with the soy sauce, lime juice and 100 ml of warm water.
# Voor de roerbak
  Pour le sauté
  For the stir-fry
= tofu, broccoli, garlic, rice
- Kook de rijst. Bak de tofu in blokjes krokant en schep hem uit de pan.
  Faites cuire le riz. Faites dorer le tofu en dés, puis réservez-le.
  Boil the rice. Fry the diced tofu until crisp and take it out of the pan.
- Roerbak de broccoli met de look 5 minuten, voeg de tofu en de saus toe en warm kort door.
  Faites sauter le brocoli et l’ail 5 minutes, ajoutez le tofu et la sauce et réchauffez brièvement.
  Stir-fry the broccoli with the garlic for 5 minutes, add tofu and sauce and heat through.

R1028 Quesadilla’s met bonen en maïs
  Quesadillas aux haricots rouges et au maïs
  Bean and sweetcorn quesadillas
: folded, main, american, 20 min, 2 servings, C, Rilo, water, vegetarian, budget, family
= 4 tortilla, 400 g kidneyBeans, 140 g corn, 120 g emmental, 1 teaspoon paprika, 80 g yoghurt
- Prak de bonen grof met het paprikapoeder en meng er de maïs door.
  Écrasez grossièrement les haricots avec le paprika et ajoutez le maïs.
  Mash the beans roughly with the paprika powder and mix in the sweetcorn.
- Verdeel bonen en kaas over twee wraps en leg er een tweede op.
  Répartissez haricots et fromage sur deux tortillas et couvrez des deux autres.
  Spread beans and cheese over two wraps and cover with the others.
- Bak ze 3 minuten per kant in een droge pan, snijd ze in punten en serveer met yoghurt.
  Faites-les dorer 3 minutes par face dans une poêle sèche, coupez-les en parts et servez avec le yaourt.
  Cook for 3 minutes on each side in a dry pan, cut into wedges and serve with yoghurt.

R1026 Gebakken aubergine met tomaat en parmezaan
  Aubergines à la parmigiana
  Baked aubergine with tomato and parmesan
: oven, main, italian, 60 min, 4 servings, B, Harvel, red, vegetarian
= 3 aubergine, 800 g tinnedTomatoes, 250 g mozzarella, 60 g parmesan, 2 clove garlic, 4 sprig basil, 4 spoon oliveOil
- Snijd de aubergines in plakken, bestrijk ze met olie en rooster ze 20 minuten op 210 °C.
  Coupez les aubergines en tranches, badigeonnez-les d’huile et faites-les rôtir 20 minutes à 210 °C.
  Slice the aubergines, brush them with oil and roast for 20 minutes at 210 °C.
- Laat de tomaten met de look 15 minuten inkoken.
  Laissez réduire les tomates avec l’ail pendant 15 minutes.
  Reduce the tomatoes with the garlic for 15 minutes.
- Leg saus, aubergine, mozzarella en basilicum in lagen in een schaal en eindig met parmezaan.
  Alternez sauce, aubergines, mozzarella et basilic dans un plat et terminez par le parmesan.
  Layer sauce, aubergine, mozzarella and basil in a dish and end with parmesan.
- Bak 25 minuten op 190 °C.
  Enfournez 25 minutes à 190 °C.
  Bake for 25 minutes at 190 °C.

R1022 Kikkererwtencurry met spinazie
  Curry de pois chiches aux épinards
  Chickpea and spinach curry
: curry, main, asian, 30 min, 4 servings, A, Terravi, water, vegetarian, budget
= 800 g chickpeas, 400 g spinach, 400 g tinnedTomatoes, 300 g rice, 1 onion, 3 clove garlic, 2 teaspoon paprika
- Fruit de ui en de look met het paprikapoeder.
  Faites revenir l’oignon et l’ail avec le paprika.
  Fry the onion and garlic with the paprika powder.
- Voeg tomaten en uitgelekte kikkererwten toe. Laat 15 minuten sudderen.
  Ajoutez les tomates et les pois chiches égouttés. Laissez mijoter 15 minutes.
  Add the tomatoes and drained chickpeas. Simmer for 15 minutes.
- Roer de spinazie erdoor en serveer met de rijst.
  Incorporez les épinards et servez avec le riz.
  Stir in the spinach and serve with the rice.

R1009 Couscous met gegrilde groenten
  Couscous aux légumes grillés
  Couscous with grilled vegetables
: plate, main, mediterranean, 30 min, 4 servings, A, Terravi, water, vegetarian
= 300 g couscous, 2 pepper, 3 carrot, 400 g chickpeas, 1 lemon, 3 spoon oliveOil
- Gril de groenten in grote stukken 20 minuten op 220 °C.
  Faites griller les légumes en gros morceaux 20 minutes à 220 °C.
  Roast the vegetables in large pieces for 20 minutes at 220 °C.
- Laat de couscous wellen in heet water en meng alles met citroen en olie.
  Faites gonfler le couscous dans l’eau chaude et mélangez avec le citron et l’huile.
  Soak the couscous in hot water and mix everything with lemon and oil.
`);

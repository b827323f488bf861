/*
 * Supplies pasta, rice and noodle mains in the same line-marked text layout as the meat and fish
 * recipes, parsed by the same readRecipes function as the module loads. The import has to be
 * resolved before the constant can be filled, and anything thrown while reading the text would
 * make loading this module fail. Recipe codes run from high to low with gaps, and none of them
 * occurs in the meat and fish list, so a new recipe needs a code unused in both.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * Amounts on the top "=" line cover the whole dish for the stated servings, and steps may divide
 * them in words. R1070 lists 200 g emmental for 4 servings: half, 100 g, goes into the sauce and
 * the rest on top, so changing the total shifts both portions without touching a step. The minutes
 * on the ":" line are written by hand, not summed: R1094 says 60, matching 15 for the sauce, 35 in
 * the oven and 10 resting, so revise both together. The text is a template literal, so a backtick
 * would end it, "${" would start an expression and a backslash would begin an escape.
 */
export const PASTA_AND_RICE = readRecipes(`
R1094 Lasagne met spinazie en ricotta
  Lasagnes aux épinards et à la ricotta
  Spinach and ricotta lasagne
: oven, main, italian, 60 min, 6 servings, C, Harvel, red, vegetarian, family
= 750 g spinach, 500 g ricotta, 12 lasagne, 800 g tinnedTomatoes, 1 onion, 2 clove garlic, 80 g parmesan, 2 spoon oliveOil
# Voor de tomatensaus
  Pour la sauce tomate
  For the tomato sauce
= tinnedTomatoes, onion, garlic, oliveOil
- Stoof de gesnipperde ui en look glazig in de olie, voeg de tomaten toe en laat 15 minuten inkoken.
  Faites fondre l’oignon et l’ail émincés dans l’huile, ajoutez les tomates et laissez réduire 15 minutes.
  Soften the chopped onion and garlic in the oil, add the tomatoes and simmer for 15 minutes.
# Voor de vulling
  Pour la farce
  For the filling
= spinach, ricotta
- Laat de spinazie ontdooien, knijp ze goed uit en meng ze met de ricotta. Kruid met peper en zout.
  Laissez décongeler les épinards, pressez-les bien et mélangez-les à la ricotta. Salez et poivrez.
  Thaw the spinach, squeeze it dry and mix it with the ricotta. Season with salt and pepper.
# Afwerking
  Montage
  To finish
= lasagne, parmesan
- Leg in een ovenschaal om en om saus, lasagnevellen en vulling. Eindig met saus.
  Dans un plat, alternez sauce, feuilles de lasagne et farce. Terminez par la sauce.
  Layer sauce, lasagne sheets and filling in an oven dish. End with sauce.
- Strooi er parmezaan over en bak 35 minuten op 190 °C.
  Parsemez de parmesan et enfournez 35 minutes à 190 °C.
  Sprinkle with parmesan and bake for 35 minutes at 190 °C.
! Laat de lasagne 10 minuten rusten voor je ze aansnijdt: zo blijft ze mooi overeind.
  Laissez reposer les lasagnes 10 minutes avant de les couper : elles se tiendront mieux.
  Let the lasagne rest for 10 minutes before you cut it, so that it keeps its shape.

R1086 Penne met groene pesto en tomaat
  Penne au pesto vert et aux tomates
  Penne with green pesto and tomato
: pasta, main, italian, 15 min, 2 servings, B, Nordo, white, vegetarian, budget
= 200 g penne, 80 g pesto, 3 tomato, 125 g mozzarella, 3 sprig basil
- Kook de penne beetgaar en hou een kopje kookvocht bij.
  Faites cuire les penne al dente et gardez une tasse d’eau de cuisson.
  Cook the penne until just done and keep a cup of the water.
- Snijd de tomaten in blokjes en scheur de mozzarella in stukken.
  Coupez les tomates en dés et déchirez la mozzarella en morceaux.
  Dice the tomatoes and tear the mozzarella into pieces.
- Roer de pesto met een scheutje kookvocht door de pasta, schep er tomaat en mozzarella onder en werk af met basilicum.
  Mélangez les pâtes au pesto et à un peu d’eau de cuisson, ajoutez tomates et mozzarella et terminez par le basilic.
  Stir the pesto and a splash of the water into the pasta, fold in tomato and mozzarella and finish with basil.

R1078 Spaghetti carbonara
  Spaghettis à la carbonara
  Spaghetti carbonara
: pasta, main, italian, 20 min, 2 servings, D, Rilo, white, family, budget
= 200 g spaghetti, 125 g bacon, 2 egg, 60 g parmesan, salt
- Kook de spaghetti in gezouten water en bak intussen de spekblokjes krokant.
  Faites cuire les spaghettis dans l’eau salée. Pendant ce temps, faites dorer les lardons.
  Cook the spaghetti in salted water and fry the bacon cubes until crisp.
- Klop de eieren los met de parmezaan en veel zwarte peper.
  Battez les œufs avec le parmesan et beaucoup de poivre noir.
  Beat the eggs with the parmesan and plenty of black pepper.
- Meng de hete pasta van het vuur met het spek en het eimengsel tot een romige saus.
  Hors du feu, mélangez les pâtes brûlantes aux lardons et aux œufs jusqu’à obtenir une sauce crémeuse.
  Off the heat, toss the hot pasta with the bacon and the egg mixture until creamy.
! Op het vuur stollen de eieren. Wordt de saus te dik, voeg dan een lepel kookvocht toe.
  Sur le feu, les œufs coagulent. Si la sauce épaissit trop, ajoutez une cuillère d’eau de cuisson.
  Over the heat the eggs would set. If the sauce gets too thick, add a spoonful of the cooking water.

R1070 Pasta met ham en kaas uit de oven
  Gratin de pâtes au jambon et au fromage
  Baked pasta with ham and cheese
: oven, main, belgian, 40 min, 4 servings, D, Harvel, water, family, budget
= 350 g penne, 200 g ham, 200 g emmental, 600 ml milk, 40 g butter, 40 g flour, 1 teaspoon mustard
- Kook de pasta 2 minuten korter dan de verpakking zegt.
  Faites cuire les pâtes 2 minutes de moins qu’indiqué sur le paquet.
  Cook the pasta for 2 minutes less than the pack says.
- Smelt de boter, roer er de bloem door en giet er beetje bij beetje de melk bij. Laat al roerend indikken.
  Faites fondre le beurre, ajoutez la farine puis versez le lait petit à petit. Laissez épaissir en remuant.
  Melt the butter, stir in the flour and add the milk little by little. Keep stirring until it thickens.
- Meng de saus met mosterd, de helft van de kaas, de ham in reepjes en de pasta.
  Mélangez la sauce avec la moutarde, la moitié du fromage, le jambon en lanières et les pâtes.
  Mix the sauce with the mustard, half of the cheese, the ham in strips and the pasta.
- Strooi er de rest van de kaas over en gratineer 15 minuten op 200 °C.
  Parsemez du reste de fromage et faites gratiner 15 minutes à 200 °C.
  Sprinkle with the rest of the cheese and bake for 15 minutes at 200 °C.

R1062 Rijstnoedels met tofu en sugarsnaps
  Nouilles de riz au tofu et aux pois croquants
  Rice noodles with tofu and sugar snap peas
: pan, main, asian, 20 min, 2 servings, A, Terravi, water, vegetarian
= 150 g noodles, 250 g tofu, 200 g sugarSnaps, 1 carrot, 10 g ginger, 1 clove garlic, 3 spoon soySauce, 1 lime
- Week de noedels volgens de verpakking. Snijd de tofu in blokjes en dep ze droog.
  Faites tremper les nouilles selon le mode d’emploi. Coupez le tofu en dés et séchez-les.
  Soak the noodles as the pack says. Dice the tofu and pat it dry.
- Bak de tofu goudbruin in een hete wok en schep hem eruit.
  Faites dorer le tofu dans un wok bien chaud, puis réservez-le.
  Fry the tofu golden in a hot wok and take it out.
- Roerbak de gember, de look, de sugarsnaps en de wortel in reepjes 3 minuten.
  Faites sauter le gingembre, l’ail, les pois croquants et la carotte en lanières pendant 3 minutes.
  Stir-fry the ginger, garlic, sugar snaps and strips of carrot for 3 minutes.
- Voeg noedels, tofu en sojasaus toe, warm alles door en werk af met limoensap.
  Ajoutez les nouilles, le tofu et la sauce soja, réchauffez et terminez par un filet de citron vert.
  Add noodles, tofu and soy sauce, heat through and finish with lime juice.

R1054 Gebakken rijst met ei en erwtjes
  Riz sauté aux œufs et aux petits pois
  Egg fried rice with peas
: pan, main, asian, 15 min, 2 servings, B, Nordo, water, vegetarian, budget, family
= 150 g rice, 3 egg, 150 g peas, 1 carrot, 1 onion, 2 spoon soySauce
- Kook de rijst en laat hem goed afkoelen. Rijst van gisteren is nog beter.
  Faites cuire le riz et laissez-le bien refroidir. Le riz de la veille convient encore mieux.
  Boil the rice and let it cool well. Yesterday’s rice is even better.
- Bak de gesnipperde ui met de wortel in blokjes en de erwtjes 4 minuten.
  Faites revenir l’oignon émincé, la carotte en dés et les petits pois pendant 4 minutes.
  Fry the chopped onion, diced carrot and peas for 4 minutes.
- Schuif de groenten opzij, roer de eieren tot ze stollen en meng alles met de rijst en de sojasaus.
  Poussez les légumes sur le côté, brouillez les œufs, puis mélangez le tout au riz et à la sauce soja.
  Push the vegetables aside, scramble the eggs and toss everything with the rice and soy sauce.

R1046 Paella met mosselen en garnalen
  Paella aux moules et aux crevettes
  Paella with mussels and shrimps
: pan, main, mediterranean, 50 min, 4 servings, B, Harvel, white
= 320 g risotto, 500 g mussels, 300 g shrimps, 2 pepper, 150 g peas, 1 onion, 2 clove garlic, 1 pinch saffron, 1 stock, 1 lemon, 3 spoon oliveOil
- Fruit de ui, de look en de paprika in reepjes in de olie. Bak de rijst 2 minuten mee.
  Faites revenir l’oignon, l’ail et les poivrons en lanières dans l’huile. Ajoutez le riz et remuez 2 minutes.
  Fry the onion, garlic and strips of pepper in the oil. Fry the rice with it for 2 minutes.
- Los het bouillonblokje en de saffraan op in 900 ml heet water, giet het over de rijst en laat 15 minuten koken zonder te roeren.
  Diluez le cube de bouillon et le safran dans 900 ml d’eau chaude, versez sur le riz et laissez cuire 15 minutes sans remuer.
  Dissolve the stock cube and saffron in 900 ml of hot water, pour it over the rice and cook for 15 minutes without stirring.
- Leg de mosselen, de garnalen en de erwtjes op de rijst, dek af en gaar nog 6 minuten, tot de mosselen openstaan.
  Disposez les moules, les crevettes et les petits pois sur le riz, couvrez et laissez cuire encore 6 minutes, jusqu’à ce que les moules s’ouvrent.
  Lay the mussels, shrimps and peas on the rice, cover and cook for another 6 minutes, until the mussels have opened.
- Gooi dichte mosselen weg en serveer met partjes citroen.
  Jetez les moules restées fermées et servez avec des quartiers de citron.
  Throw away mussels that stay closed and serve with wedges of lemon.

R1039 Tagliatelle met gerookte zalm en prei
  Tagliatelles au saumon fumé et aux poireaux
  Tagliatelle with smoked salmon and leek
: pasta, main, italian, 20 min, 4 servings, C, Rilo, white
= 400 g tagliatelle, 150 g smokedSalmon, 300 g leek, 200 ml cream, 1 lemon, 20 g butter
- Snijd de prei in fijne ringen en stoof ze 8 minuten zacht in de boter.
  Émincez les poireaux et faites-les fondre 8 minutes dans le beurre.
  Slice the leek finely and soften it in the butter for 8 minutes.
- Voeg de room toe, laat kort inkoken en breng op smaak met citroensap en peper.
  Ajoutez la crème, laissez réduire un peu et assaisonnez de jus de citron et de poivre.
  Add the cream, let it reduce a little and season with lemon juice and pepper.
- Kook de tagliatelle, meng ze met de saus en leg er de zalm in reepjes op.
  Faites cuire les tagliatelles, mélangez-les à la sauce et ajoutez le saumon en lanières.
  Cook the tagliatelle, toss it in the sauce and top with strips of salmon.

R1024 Spaghetti bolognaise
  Spaghettis bolognaise
  Spaghetti bolognese
: pasta, main, italian, 40 min, 4 servings, B, Harvel, red, family, budget
= 400 g spaghetti, 500 g mince, 800 g tinnedTomatoes, 2 onion, 2 carrot, 2 clove garlic, 2 spoon oliveOil, 1 teaspoon herbs
- Snipper de uien, pers de look en snijd de wortelen in blokjes.
  Émincez les oignons, pressez l’ail et coupez les carottes en dés.
  Chop the onions, press the garlic and dice the carrots.
- Stoof de groenten 5 minuten in olijfolie. Bak het gehakt mee tot het bruin is.
  Faites revenir les légumes 5 minutes dans l’huile. Ajoutez le haché et faites-le dorer.
  Cook the vegetables in the oil for 5 minutes. Add the mince and brown it.
- Voeg de tomaten en de kruiden toe en laat 25 minuten zachtjes pruttelen.
  Ajoutez les tomates et les herbes et laissez mijoter 25 minutes.
  Add the tomatoes and herbs and simmer gently for 25 minutes.
- Kook de spaghetti beetgaar en serveer met de saus.
  Faites cuire les spaghettis al dente et servez avec la sauce.
  Cook the spaghetti until just done and serve with the sauce.

R1021 Risotto met champignons
  Risotto aux champignons
  Mushroom risotto
: pan, main, italian, 35 min, 4 servings, C, Harvel, white, vegetarian
= 320 g risotto, 400 g mushrooms, 1 onion, 40 g butter, 80 g emmental, salt
- Bak de champignons goudbruin en zet ze apart.
  Faites dorer les champignons et réservez-les.
  Fry the mushrooms until golden and set them aside.
- Stoof de ui glazig in boter en bak de rijst 2 minuten mee.
  Faites revenir l’oignon dans le beurre, ajoutez le riz et remuez 2 minutes.
  Soften the onion in butter, then fry the rice with it for 2 minutes.
- Voeg schep voor schep warme bouillon toe, 18 minuten lang, en blijf roeren.
  Ajoutez du bouillon chaud, louche par louche, en remuant pendant 18 minutes.
  Add hot stock ladle by ladle for 18 minutes, stirring all the time.
- Roer de kaas en de champignons erdoor.
  Incorporez le fromage et les champignons.
  Stir in the cheese and the mushrooms.

R1015 Tagliatelle met garnalen
  Tagliatelles aux crevettes
  Tagliatelle with shrimps
: pasta, main, italian, 20 min, 2 servings, B, Harvel, white
= 250 g tagliatelle, 150 g shrimps, 3 tomato, 2 clove garlic, 3 sprig basil, 2 spoon oliveOil
- Stoof de look en de tomaten in blokjes 5 minuten in olie.
  Faites revenir l’ail et les tomates en dés 5 minutes dans l’huile.
  Cook the garlic and diced tomatoes in oil for 5 minutes.
- Kook de pasta en schep ze met de garnalen door de saus.
  Faites cuire les pâtes et mélangez-les à la sauce avec les crevettes.
  Cook the pasta and toss it with the shrimps and the sauce.
- Werk af met basilicum.
  Terminez avec le basilic.
  Finish with basil.
`);

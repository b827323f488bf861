/*
 * Holds main-course recipes as one block of text and passes it to readRecipes a single time, when
 * the module is first loaded; importers then share that one result. Each recipe runs from a code
 * and title line through a line of properties and a line of ingredients to the steps, with a blank
 * line before the next. Titles, headings, steps and tips come as three lines in a fixed order:
 * Dutch, French, English. Ingredients are written once as language-neutral keys, so amounts on
 * that line need no translation, while times and temperatures inside steps are repeated in each
 * language and have to change together.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * The first character of a line gives its role: ":" properties, "=" ingredients, "#" a section
 * heading, "-" a step, "!" a tip; two leading spaces carry the French and English versions. An
 * ingredient is amount, unit and key ("1200 g beef"), amount and key ("4 onion"), or a bare key
 * ("salt"). Below a heading, "=" repeats keys without amounts. In R1091 the nine ingredients split
 * into eight for the stew and one for the chips, but R1043 lists potato only at the top, so
 * sections need not cover everything. The key pepper is the vegetable, which Dutch calls paprika;
 * the key paprika is the powder.
 */
export const MEAT_AND_FISH = readRecipes(`
R1091 Stoofvlees met frieten
  Carbonades flamandes et frites
  Flemish beef stew with chips
: stew, main, belgian, 150 min, 6 servings, C, Harvel, beer, family
= 1200 g beef, 4 onion, 660 ml beer, 2 slice wholemealBread, 2 spoon mustard, 2 bayLeaf, 50 g butter, 12 potato, 1 spoon vinegar
# Voor het stoofvlees
  Pour les carbonades
  For the stew
= beef, onion, beer, wholemealBread, mustard, bayLeaf, butter, vinegar
- Bak het vlees in twee keer bruin in de boter en schep het in een stoofpot. Stoof de ui in ringen in dezelfde pan.
  Faites dorer la viande en deux fois dans le beurre et mettez-la dans une cocotte. Faites fondre les oignons émincés dans la même poêle.
  Brown the meat in the butter in two batches and put it in a casserole. Soften the sliced onions in the same pan.
- Voeg de ui, het bier en de laurier toe. Leg er het brood op, besmeerd met mosterd.
  Ajoutez les oignons, la bière et le laurier. Posez dessus le pain tartiné de moutarde.
  Add the onions, beer and bay leaves. Put the bread on top, spread with mustard.
- Laat 2 uur zachtjes sudderen met het deksel op een kier. Breng op smaak met de azijn.
  Laissez mijoter 2 heures à feu doux, le couvercle entrouvert. Relevez d’un trait de vinaigre.
  Simmer gently for 2 hours with the lid ajar. Season with the vinegar.
# Voor de frieten
  Pour les frites
  For the chips
= potato
- Snijd de aardappelen in frieten, bak ze 5 minuten voor op 150 °C en vlak voor het opdienen krokant op 180 °C.
  Coupez les pommes de terre en frites. Cuisez-les 5 minutes à 150 °C, puis, juste avant de servir, faites-les dorer à 180 °C.
  Cut the potatoes into chips. Fry them for 5 minutes at 150 °C and, just before serving, until crisp at 180 °C.
! Maak het de dag voordien: opgewarmd smaakt stoofvlees nog beter.
  Préparez-les la veille : réchauffées, les carbonades sont encore meilleures.
  Make it the day before: stew tastes even better when it is heated up again.

R1083 Mosselen met selder en frieten
  Moules-frites au céleri
  Mussels with celery and chips
: stew, main, belgian, 40 min, 2 servings, B, Harvel, white
= 2 kg mussels, 3 stalk celery, 2 onion, 150 ml whiteWine, 30 g butter, 4 sprig parsley, 6 potato
- Snijd de aardappelen in staafjes, meng ze met wat olie en bak ze 35 minuten op 210 °C.
  Coupez les pommes de terre en bâtonnets, enrobez-les d’un peu d’huile et enfournez 35 minutes à 210 °C.
  Cut the potatoes into sticks, toss them in a little oil and bake for 35 minutes at 210 °C.
- Spoel de mosselen. Stoof de selder en de ui 5 minuten in de boter.
  Rincez les moules. Faites revenir le céleri et les oignons 5 minutes dans le beurre.
  Rinse the mussels. Soften the celery and onion in the butter for 5 minutes.
- Voeg mosselen en wijn toe, zet het deksel op de pot en kook 6 minuten op hoog vuur. Schud de pot een paar keer.
  Ajoutez les moules et le vin, couvrez et cuisez 6 minutes à feu vif en secouant la casserole de temps en temps.
  Add mussels and wine, put on the lid and cook over a high heat for 6 minutes. Shake the pot now and then.
- Strooi er peterselie over en dien meteen op.
  Parsemez de persil et servez aussitôt.
  Sprinkle with parsley and serve at once.
! Gebruik een lege schelp als tangetje om de andere mosselen los te trekken.
  Utilisez une coquille vide comme pince pour détacher les autres moules.
  Use an empty shell as tweezers to pull the other mussels loose.

R1075 Witloof met ham en kaas in de oven
  Chicons au gratin
  Chicory and ham gratin
: oven, main, belgian, 55 min, 4 servings, C, Harvel, beer, family, budget
= 8 chicory, 8 slice ham, 150 g emmental, 500 ml milk, 60 g butter, 40 g flour, 8 potato
- Stoof het witloof 25 minuten in een klontje boter met een bodempje water. Laat het goed uitlekken.
  Faites cuire les chicons 25 minutes dans une noix de beurre et un fond d’eau. Égouttez-les bien.
  Braise the chicory for 25 minutes in a knob of butter and a little water. Drain it well.
- Maak een bechamelsaus met de rest van de boter, de bloem en de melk en smelt er de helft van de kaas in.
  Préparez une béchamel avec le reste du beurre, la farine et le lait, puis faites-y fondre la moitié du fromage.
  Make a white sauce with the rest of the butter, the flour and the milk and melt half of the cheese in it.
- Rol elke stronk in een sneetje ham, schik ze in een schaal, giet er de saus over en strooi er de rest van de kaas op.
  Enroulez chaque chicon dans une tranche de jambon, disposez-les dans un plat, nappez de sauce et parsemez du reste de fromage.
  Roll each head in a slice of ham, lay them in a dish, pour over the sauce and sprinkle with the rest of the cheese.
- Gratineer 20 minuten op 200 °C en serveer met aardappelpuree.
  Faites gratiner 20 minutes à 200 °C et servez avec une purée.
  Bake for 20 minutes at 200 °C and serve with mashed potatoes.

R1067 Braadworst met spruitjesstoemp
  Saucisses et stoemp aux choux de Bruxelles
  Sausages with Brussels sprout mash
: plate, main, belgian, 35 min, 4 servings, C, Rilo, beer, budget, family
= 4 sausages, 500 g sprouts, 10 potato, 125 g bacon, 100 ml milk, 40 g butter, 1 spoon mustard
- Kook de aardappelen en de spruitjes samen gaar in 20 minuten.
  Faites cuire les pommes de terre et les choux ensemble pendant 20 minutes.
  Boil the potatoes and sprouts together for 20 minutes.
- Bak de worsten rustig bruin, samen met de spekblokjes.
  Faites dorer doucement les saucisses avec les lardons.
  Brown the sausages slowly together with the bacon cubes.
- Giet de groenten af, stamp ze grof met melk, boter en mosterd en roer er het spek door.
  Égouttez les légumes, écrasez-les grossièrement avec le lait, le beurre et la moutarde, puis ajoutez les lardons.
  Drain the vegetables, mash them roughly with milk, butter and mustard and stir in the bacon.

R1059 Varkenshaasje met mosterdsaus
  Filet mignon à la moutarde
  Pork tenderloin with mustard sauce
: plate, main, french, 35 min, 4 servings, B, Harvel, red
= 1 pork, 400 g greenBeans, 8 potato, 200 ml cream, 2 spoon mustard, 1 onion, 30 g butter
- Bak het vlees rondom bruin en gaar het 15 minuten in een oven van 180 °C.
  Faites dorer la viande de tous côtés, puis enfournez-la 15 minutes à 180 °C.
  Brown the meat on all sides, then roast it for 15 minutes at 180 °C.
- Kook de aardappelen en de boontjes.
  Faites cuire les pommes de terre et les haricots.
  Boil the potatoes and the beans.
- Stoof de gesnipperde ui in de braadpan, voeg room en mosterd toe en laat inkoken.
  Faites fondre l’oignon émincé dans la poêle de cuisson, ajoutez la crème et la moutarde et laissez réduire.
  Soften the chopped onion in the same pan, add cream and mustard and let it reduce.
- Laat het vlees 5 minuten rusten, snijd het in plakken en serveer met de saus.
  Laissez reposer la viande 5 minutes, tranchez-la et servez-la avec la sauce.
  Let the meat rest for 5 minutes, slice it and serve with the sauce.
! Een kernthermometer maakt het makkelijk: bij 63 °C is het vlees rosé en sappig.
  Une sonde facilite la cuisson : à 63 °C, la viande est rosée et juteuse.
  A meat thermometer makes it easy: at 63 °C the meat is pink and juicy.

R1051 Kipcurry met kokosmelk
  Curry de poulet au lait de coco
  Coconut chicken curry
: curry, main, asian, 30 min, 4 servings, B, Nordo, water, family
= 3 chicken, 400 ml coconutMilk, 2 spoon curry, 1 onion, 1 pepper, 150 g sugarSnaps, 300 g rice, 4 sprig coriander
- Bak de kip in blokjes goudbruin. Voeg de ui, de paprika en het kerriepoeder toe en bak 3 minuten mee.
  Faites dorer le poulet en dés. Ajoutez l’oignon, le poivron et le curry et faites revenir 3 minutes.
  Brown the diced chicken. Add onion, pepper and curry powder and fry for 3 minutes.
- Giet er de kokosmelk bij en laat 12 minuten sudderen. Voeg de sugarsnaps de laatste 3 minuten toe.
  Versez le lait de coco et laissez mijoter 12 minutes. Ajoutez les pois croquants les 3 dernières minutes.
  Pour in the coconut milk and simmer for 12 minutes. Add the sugar snaps for the last 3 minutes.
- Serveer met rijst en koriander.
  Servez avec le riz et la coriandre.
  Serve with rice and coriander.

R1043 Balletjes in tomatensaus
  Boulettes sauce tomate
  Meatballs in tomato sauce
: stew, main, belgian, 45 min, 4 servings, C, Rilo, water, family, budget
= 600 g mince, 50 g breadcrumbs, 1 egg, 800 g tinnedTomatoes, 2 spoon tomatoPuree, 2 onion, 2 carrot, 10 potato, 1 teaspoon herbs
# Voor de balletjes
  Pour les boulettes
  For the meatballs
= mince, breadcrumbs, egg
- Meng het gehakt met paneermeel en ei, rol er balletjes van en bak ze rondom bruin.
  Mélangez le haché avec la chapelure et l’œuf, formez des boulettes et faites-les dorer.
  Mix the mince with breadcrumbs and egg, roll into balls and brown them all over.
# Voor de saus
  Pour la sauce
  For the sauce
= tinnedTomatoes, tomatoPuree, onion, carrot, herbs
- Stoof de ui en de wortel in blokjes, voeg tomaten, tomatenpuree en kruiden toe en laat de balletjes er 20 minuten in sudderen.
  Faites revenir les oignons et les carottes en dés, ajoutez tomates, concentré et herbes, puis laissez-y mijoter les boulettes 20 minutes.
  Soften the diced onion and carrot, add tomatoes, tomato purée and herbs and simmer the meatballs in it for 20 minutes.
- Serveer met puree of frieten.
  Servez avec de la purée ou des frites.
  Serve with mash or chips.

R1036 Kippenbouten met appelmoes en zoete aardappel
  Cuisses de poulet, compote de pommes et patates douces
  Chicken legs with apple sauce and sweet potatoes
: plate, main, belgian, 55 min, 4 servings, B, Nordo, water, family
= 4 chickenLegs, 5 apple, 3 sweetPotato, 30 g butter, 1 spoon sugar, 2 teaspoon paprika, 2 spoon oliveOil
- Wrijf de kip in met olie en paprikapoeder en bak ze 45 minuten op 200 °C. Leg er na 15 minuten de zoete aardappel in partjes bij.
  Enduisez le poulet d’huile et de paprika et enfournez 45 minutes à 200 °C. Après 15 minutes, ajoutez les patates douces en quartiers.
  Rub the chicken with oil and paprika powder and roast for 45 minutes at 200 °C. After 15 minutes add the sweet potatoes in wedges.
- Stoof de geschilde appels met boter, suiker en een scheutje water tot moes.
  Faites compoter les pommes pelées avec le beurre, le sucre et un peu d’eau.
  Cook the peeled apples with butter, sugar and a splash of water until soft.
- Serveer de kip met het lauwe appelmoes.
  Servez le poulet avec la compote tiède.
  Serve the chicken with the warm apple sauce.

R1032 Huisgemaakte hamburger met belegen kaas
  Hamburger maison au fromage affiné
  Home-made burger with mature cheese
: burger, main, american, 20 min, 4 servings, D, Rilo, beer, family
= 4 burger, 4 bun, 4 slice matureCheese, 2 tomato, 1 onion, 80 g salad, 4 spoon mayonnaise
- Bak de burgers 3 minuten per kant. Leg er op het einde de kaas op.
  Faites cuire les hamburgers 3 minutes par face. Ajoutez le fromage en fin de cuisson.
  Fry the burgers for 3 minutes on each side. Put the cheese on at the end.
- Rooster de broodjes en besmeer ze met mayonaise.
  Faites griller les pains et tartinez-les de mayonnaise.
  Toast the buns and spread them with mayonnaise.
- Beleg met sla, tomaat, burger en fijne uienringen.
  Garnissez de salade, de tomate, du hamburger et de fines rondelles d’oignon.
  Fill with salad, tomato, the burger and thin onion rings.

R1029 Wraps met kip en avocado
  Wraps au poulet et à l’avocat
  Chicken and avocado wraps
: folded, main, american, 20 min, 4 servings, B, Nordo, water, family
= 6 tortilla, 2 chicken, 2 avocado, 285 g corn, 100 g yoghurt, 1 lime, 100 g salad, 1 teaspoon paprika
- Bak de kip in reepjes met het paprikapoeder.
  Faites dorer le poulet en lanières avec le paprika.
  Fry the chicken in strips with the paprika powder.
- Prak de avocado met limoensap en roer er de yoghurt door.
  Écrasez l’avocat avec le jus de citron vert et mélangez-le au yaourt.
  Mash the avocado with lime juice and stir in the yoghurt.
- Besmeer de wraps, verdeel er kip, maïs en sla over en rol ze stevig op.
  Tartinez les tortillas, répartissez poulet, maïs et salade et roulez-les bien serré.
  Spread the wraps, add chicken, corn and salad and roll them up tightly.

R1027 Vispannetje van de Noordzee
  Cassolette de la mer du Nord
  North Sea fish pie
: oven, main, belgian, 45 min, 4 servings, B, Harvel, white
= 2 cod, 2 salmon, 100 g brownShrimps, 300 g leek, 10 potato, 200 ml cream, 100 ml milk, 40 g butter
- Kook de aardappelen en stamp ze met de melk en de helft van de boter tot puree.
  Faites cuire les pommes de terre et écrasez-les avec le lait et la moitié du beurre.
  Boil the potatoes and mash them with the milk and half of the butter.
- Stoof de prei in de rest van de boter, voeg de room toe en laat 5 minuten inkoken.
  Faites fondre les poireaux dans le reste du beurre, ajoutez la crème et laissez réduire 5 minutes.
  Soften the leek in the rest of the butter, add the cream and reduce for 5 minutes.
- Leg de vis in stukken in een ovenschaal, schep er de prei en de garnalen over en dek af met de puree.
  Disposez le poisson en morceaux dans un plat, couvrez des poireaux et des crevettes, puis de la purée.
  Put the fish in pieces in an oven dish, add leek and shrimps and cover with the mash.
- Bak 20 minuten op 190 °C.
  Enfournez 20 minutes à 190 °C.
  Bake for 20 minutes at 190 °C.

R1025 Kalkoenlapjes met citroen en boontjes
  Escalopes de dinde au citron et haricots verts
  Turkey escalopes with lemon and green beans
: plate, main, french, 20 min, 2 servings, A, Nordo, white, budget
= 2 turkey, 300 g greenBeans, 1 lemon, 20 g butter, 3 sprig parsley, 150 g rice
- Kook de rijst en de boontjes.
  Faites cuire le riz et les haricots.
  Boil the rice and the beans.
- Bak de kalkoenlapjes 3 minuten per kant in de boter en blus met citroensap.
  Cuisez les escalopes 3 minutes par face dans le beurre et déglacez au jus de citron.
  Fry the escalopes in the butter for 3 minutes on each side and add the lemon juice.
- Strooi er peterselie over en lepel het braadvocht over het vlees.
  Parsemez de persil et nappez la viande du jus de cuisson.
  Sprinkle with parsley and spoon the juices over the meat.

R1023 Zalm met broccoli en rijst
  Saumon, brocoli et riz
  Salmon with broccoli and rice
: plate, main, belgian, 25 min, 2 servings, A, Harvel, white
= 2 salmon, 300 g broccoli, 150 g rice, 1 lemon, 100 g yoghurt, 1 spoon oliveOil, salt
- Kook de rijst. Stoom de broccoliroosjes 6 minuten.
  Faites cuire le riz. Cuisez les bouquets de brocoli 6 minutes à la vapeur.
  Cook the rice. Steam the broccoli florets for 6 minutes.
- Bak de zalm 4 minuten op het vel en 2 minuten op de andere kant.
  Faites cuire le saumon 4 minutes côté peau et 2 minutes de l’autre.
  Fry the salmon for 4 minutes on its skin and 2 minutes on the other side.
- Roer citroensap en -rasp door de yoghurt en serveer ernaast.
  Mélangez le jus et le zeste de citron au yaourt et servez à côté.
  Stir lemon juice and zest into the yoghurt and serve it alongside.

R1019 Kip met paprika uit de oven
  Poulet aux poivrons au four
  Oven-baked chicken with peppers
: oven, main, mediterranean, 50 min, 4 servings, A, Rilo, water, family
= 4 chicken, 3 pepper, 8 potato, 2 onion, 3 spoon oliveOil, 1 spoon paprika
- Verwarm de oven voor op 200 °C. Snijd alle groenten in grote stukken.
  Préchauffez le four à 200 °C. Coupez les légumes en gros morceaux.
  Heat the oven to 200 °C. Cut the vegetables into large pieces.
- Meng alles met olie en paprikapoeder in een ovenschaal en leg de kip erop.
  Mélangez avec l’huile et le paprika dans un plat et posez le poulet dessus.
  Mix with the oil and paprika in an oven dish and put the chicken on top.
- Bak 40 minuten en schep halverwege om.
  Enfournez 40 minutes en remuant à mi-cuisson.
  Bake for 40 minutes, stirring halfway.

R1017 Chili met kidneybonen
  Chili aux haricots rouges
  Kidney bean chili
: stew, main, american, 45 min, 6 servings, A, Rilo, red, family, budget
= 500 g mince, 800 g kidneyBeans, 800 g tinnedTomatoes, 2 pepper, 2 onion, 1 spoon paprika, 400 g rice
- Bak het gehakt rul met de ui en de paprika.
  Faites revenir le haché avec l’oignon et le poivron.
  Fry the mince with the onion and peppers.
- Voeg tomaten, bonen en paprikapoeder toe en laat 30 minuten pruttelen.
  Ajoutez tomates, haricots et paprika et laissez mijoter 30 minutes.
  Add tomatoes, beans and paprika powder and simmer for 30 minutes.
- Serveer met rijst.
  Servez avec du riz.
  Serve with rice.

R1014 Steak met frieten en salade
  Steak, frites et salade
  Steak with chips and salad
: plate, main, belgian, 45 min, 2 servings, C, Harvel, red
= 2 steak, 6 potato, 150 g salad, 20 g butter, 3 spoon oliveOil, salt
- Snijd de aardappelen in staafjes, meng ze met olie en bak ze 35 minuten op 210 °C.
  Coupez les pommes de terre en bâtonnets, enrobez-les d’huile et enfournez 35 minutes à 210 °C.
  Cut the potatoes into sticks, toss them in oil and bake for 35 minutes at 210 °C.
- Bak de steaks in boter, 2 minuten per kant, en laat ze 5 minuten rusten.
  Saisissez les steaks au beurre 2 minutes par face et laissez-les reposer 5 minutes.
  Fry the steaks in butter for 2 minutes on each side and let them rest for 5.

R1008 Kabeljauw met puree
  Cabillaud et purée
  Cod with mashed potatoes
: plate, main, belgian, 35 min, 4 servings, A, Harvel, white, family
= 4 cod, 10 potato, 150 ml milk, 40 g butter, 4 carrot, salt
- Kook de aardappelen gaar en stamp ze met melk en boter tot puree.
  Faites cuire les pommes de terre et écrasez-les avec le lait et le beurre.
  Boil the potatoes and mash them with milk and butter.
- Stoom de wortelen en gaar de vis 12 minuten in een oven van 180 °C.
  Cuisez les carottes à la vapeur et le poisson 12 minutes au four à 180 °C.
  Steam the carrots and bake the fish for 12 minutes at 180 °C.
`);

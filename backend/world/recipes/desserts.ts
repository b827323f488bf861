/*
 * Holds the desserts in the same notation as the breakfasts and turns them into recipes when the
 * module is loaded. Ids run through all groups: R1010 is a dessert, R1011 a breakfast. A new one
 * must therefore be free everywhere, not just here, because single recipes are looked up by id
 * alone. R1010 also appears in the test for named recipes, which fails without it. All desserts
 * are vegetarian, so pektoTerravi shows every one of them, whatever their store type.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * The minutes leave out waiting: the mousse has 20 although it chills for 3 hours, the tiramisu 25
 * although it needs 4. Filters and warehouses go by that number, so the mousse just passes the
 * limit of 20 for nordo and the tiramisu doesn't. Water and things named only in a tip, such as
 * the brown sugar with R1069, aren't among the ingredients. The order of the traits is free, as
 * they are only checked for presence. The whole is a template literal, so a backtick in a recipe
 * would end it.
 */
export const DESSERTS = readRecipes(`
R1093 Appeltaart
  Tarte aux pommes
  Apple tart
: tart, dessert, belgian, 50 min, 8 servings, D, Harvel, -, vegetarian, family
= 1 puffPastry, 5 apple, 3 spoon sugar, 1 teaspoon cinnamon, 20 g butter, 400 ml iceCream
- Bekleed een taartvorm met het deeg en prik er gaatjes in.
  Garnissez un moule de pâte et piquez le fond.
  Line a tart tin with the pastry and prick it.
- Schil de appels, snijd ze in dunne schijfjes en leg ze dakpansgewijs op het deeg. Strooi er suiker en kaneel over en verdeel er de boter op.
  Pelez les pommes, coupez-les en fines tranches et disposez-les en rosace. Parsemez de sucre, de cannelle et de noisettes de beurre.
  Peel the apples, slice them thinly and lay them on the pastry so that they overlap. Sprinkle with sugar and cinnamon and dot with the butter.
- Bak 35 minuten op 190 °C en serveer lauw met een bol ijs.
  Enfournez 35 minutes à 190 °C et servez tiède avec une boule de glace.
  Bake for 35 minutes at 190 °C and serve warm with a scoop of ice cream.

R1085 Tiramisu met speculaas
  Tiramisu au spéculoos
  Speculoos tiramisu
: glass, dessert, italian, 25 min, 6 servings, E, Harvel, -, vegetarian, family
= 250 g mascarpone, 3 egg, 4 spoon sugar, 200 g speculoos, 200 ml coffee
- Klop de dooiers met de suiker wit en roer er de mascarpone door.
  Fouettez les jaunes et le sucre jusqu’à blanchiment, puis ajoutez le mascarpone.
  Whisk the yolks with the sugar until pale and stir in the mascarpone.
- Klop het eiwit stijf en spatel het erdoor.
  Montez les blancs en neige et incorporez-les délicatement.
  Beat the egg whites until stiff and fold them in.
- Leg in glazen om en om speculaas, even in koffie gedoopt, en crème. Laat 4 uur opstijven in de koelkast.
  Dans des verres, alternez spéculoos trempés dans le café et crème. Réservez 4 heures au frais.
  Layer speculoos dipped in coffee and cream in glasses. Chill for 4 hours.
! Gebruik heel verse eieren en eet de tiramisu binnen de twee dagen op.
  Utilisez des œufs extra-frais et dégustez le tiramisu dans les deux jours.
  Use very fresh eggs and eat the tiramisu within two days.

R1077 Brownies met noten
  Brownies aux noix
  Nut brownies
: cake, dessert, american, 40 min, 12 servings, E, Rilo, -, vegetarian, family
= 200 g darkChocolate, 150 g butter, 3 egg, 150 g sugar, 100 g flour, 80 g nuts
- Smelt de chocolade met de boter.
  Faites fondre le chocolat avec le beurre.
  Melt the chocolate with the butter.
- Klop de eieren luchtig met de suiker en meng er de chocolade, de bloem en de noten door.
  Fouettez les œufs avec le sucre, puis ajoutez le chocolat, la farine et les noix.
  Whisk the eggs with the sugar until airy and fold in the chocolate, flour and nuts.
- Bak 25 minuten op 170 °C. Het midden mag nog zacht zijn.
  Enfournez 25 minutes à 170 °C. Le centre peut rester fondant.
  Bake for 25 minutes at 170 °C. The middle may still be soft.

R1069 Rijstpap met saffraan
  Riz au lait au safran
  Rice pudding with saffron
: bowl, dessert, belgian, 45 min, 6 servings, C, Harvel, -, vegetarian, budget, family
= 1000 ml milk, 120 g risotto, 4 spoon sugar, 1 pinch saffron, 8 g vanillaSugar
- Breng de melk met de vanillesuiker en de saffraan aan de kook.
  Portez le lait à ébullition avec le sucre vanillé et le safran.
  Bring the milk to the boil with the vanilla sugar and saffron.
- Voeg de rijst toe en laat 35 minuten heel zachtjes garen. Roer geregeld.
  Ajoutez le riz et laissez cuire à feu très doux 35 minutes en remuant régulièrement.
  Add the rice and cook very gently for 35 minutes, stirring regularly.
- Roer er de suiker door en laat afkoelen.
  Ajoutez le sucre et laissez refroidir.
  Stir in the sugar and let it cool.
! Eet rijstpap zoals het hoort: met bruine suiker en een gouden lepeltje.
  Dégustez-le comme il se doit : avec de la cassonade et une petite cuillère dorée.
  Eat it the way it should be: with brown sugar and a golden spoon.

R1061 Gepocheerde peren met chocoladesaus
  Poires pochées au chocolat
  Poached pears with chocolate sauce
: plate, dessert, french, 30 min, 4 servings, D, Nordo, -, vegetarian
= 4 pear, 100 g darkChocolate, 100 ml cream, 100 g sugar, 400 ml iceCream
- Schil de peren en pocheer ze 15 minuten in 1 liter water met de suiker.
  Pelez les poires et pochez-les 15 minutes dans 1 litre d’eau avec le sucre.
  Peel the pears and poach them for 15 minutes in 1 litre of water with the sugar.
- Verwarm de room en smelt er de chocolade in.
  Chauffez la crème et faites-y fondre le chocolat.
  Heat the cream and melt the chocolate in it.
- Serveer de peren met een bol ijs en de warme saus.
  Servez les poires avec une boule de glace et la sauce chaude.
  Serve the pears with a scoop of ice cream and the warm sauce.

R1053 Luchtige wafels
  Gaufres légères
  Light waffles
: stack, dessert, belgian, 35 min, 6 servings, D, Harvel, -, vegetarian, family, budget
= 250 g flour, 300 ml milk, 3 egg, 100 g butter, 1 teaspoon bakingPowder, 8 g vanillaSugar, 250 g strawberries, 250 ml whippingCream
- Smelt de boter en klop hem met de melk en de dooiers door de bloem en het bakpoeder.
  Faites fondre le beurre et fouettez-le avec le lait et les jaunes dans la farine et la levure.
  Melt the butter and whisk it with the milk and yolks into the flour and baking powder.
- Spatel er het stijfgeklopte eiwit onder en bak goudbruine wafels.
  Incorporez les blancs en neige et faites cuire des gaufres dorées.
  Fold in the stiffly beaten egg whites and bake golden waffles.
- Klop de slagroom met de vanillesuiker en serveer met aardbeien.
  Fouettez la crème avec le sucre vanillé et servez avec les fraises.
  Whip the cream with the vanilla sugar and serve with strawberries.

R1045 Crumble met rood fruit
  Crumble aux fruits rouges
  Berry crumble
: oven, dessert, french, 35 min, 6 servings, D, Terravi, -, vegetarian, family, budget
= 500 g redFruit, 120 g flour, 60 g oats, 90 g butter, 80 g sugar
- Verdeel het fruit over een ovenschaal.
  Répartissez les fruits dans un plat.
  Spread the berries over an oven dish.
- Wrijf bloem, havermout, suiker en koude boter tussen je vingers tot grove kruimels.
  Sablez du bout des doigts la farine, les flocons, le sucre et le beurre froid.
  Rub flour, oats, sugar and cold butter between your fingers into coarse crumbs.
- Strooi de kruimels over het fruit en bak 25 minuten op 190 °C.
  Parsemez les fruits de cette pâte et enfournez 25 minutes à 190 °C.
  Scatter the crumbs over the berries and bake for 25 minutes at 190 °C.

R1038 Fruitsalade met munt
  Salade de fruits à la menthe
  Fruit salad with mint
: salad, dessert, french, 15 min, 4 servings, A, Nordo, -, vegetarian, budget, family
= 2 orange, 3 kiwi, 1 pineapple, 200 g grapes, 125 g blueberries, 3 sprig mint, 1 spoon honey
- Schil de sinaasappelen, de kiwi’s en de ananas en snijd ze in stukken.
  Pelez les oranges, les kiwis et l’ananas et coupez-les en morceaux.
  Peel the oranges, kiwis and pineapple and cut them into pieces.
- Meng ze met de druiven, de bessen, de honing en fijngesneden munt en laat 10 minuten trekken.
  Mélangez-les avec les raisins, les myrtilles, le miel et la menthe ciselée et laissez reposer 10 minutes.
  Mix them with the grapes, blueberries, honey and finely cut mint and leave for 10 minutes.

R1033 Citroencake
  Cake au citron
  Lemon cake
: cake, dessert, french, 60 min, 10 servings, E, Rilo, tea, vegetarian, budget
= 200 g flour, 200 g butter, 200 g sugar, 4 egg, 2 lemon, 2 teaspoon bakingPowder
- Klop de boter luchtig met de suiker en voeg een voor een de eieren toe.
  Travaillez le beurre et le sucre en crème et ajoutez les œufs un à un.
  Beat the butter and sugar until fluffy and add the eggs one by one.
- Meng er bloem, bakpoeder en de rasp van de citroenen door en giet het beslag in een cakevorm.
  Ajoutez la farine, la levure et le zeste des citrons et versez dans un moule à cake.
  Mix in flour, baking powder and lemon zest and pour the batter into a loaf tin.
- Bak 45 minuten op 170 °C en besprenkel de warme cake met citroensap.
  Enfournez 45 minutes à 170 °C et arrosez le cake chaud de jus de citron.
  Bake for 45 minutes at 170 °C and sprinkle the warm cake with lemon juice.

R1030 Gegrilde perziken met mascarpone
  Pêches grillées au mascarpone
  Grilled peaches with mascarpone
: plate, dessert, italian, 15 min, 4 servings, C, Terravi, -, vegetarian
= 4 peach, 125 g mascarpone, 2 spoon honey, 30 g nuts
- Halveer de perziken en gril ze 4 minuten op het snijvlak.
  Coupez les pêches en deux et faites-les griller 4 minutes côté chair.
  Halve the peaches and grill them for 4 minutes on the cut side.
- Schep er mascarpone op en werk af met honing en gehakte noten.
  Garnissez de mascarpone et terminez par le miel et les noix hachées.
  Top with mascarpone and finish with honey and chopped nuts.

R1018 Pannenkoeken met aardbeien
  Crêpes aux fraises
  Pancakes with strawberries
: stack, dessert, french, 30 min, 4 servings, C, Harvel, -, vegetarian, family, budget
= 250 g flour, 500 ml milk, 3 egg, 30 g butter, 250 g strawberries, 2 spoon sugar
- Klop bloem, melk en eieren tot een glad beslag en laat het 10 minuten rusten.
  Fouettez la farine, le lait et les œufs et laissez reposer 10 minutes.
  Whisk flour, milk and eggs into a smooth batter and let it rest for 10 minutes.
- Bak dunne pannenkoeken in boter.
  Faites cuire de fines crêpes dans le beurre.
  Fry thin pancakes in butter.
- Serveer met aardbeien en een beetje suiker.
  Servez avec les fraises et un peu de sucre.
  Serve with strawberries and a little sugar.

R1010 Chocolademousse
  Mousse au chocolat
  Chocolate mousse
: glass, dessert, french, 20 min, 6 servings, E, Harvel, -, vegetarian, family
= 200 g darkChocolate, 5 egg, 2 spoon sugar, 150 ml cream
- Smelt de chocolade in een warmwaterbad en laat ze lauw worden.
  Faites fondre le chocolat au bain-marie et laissez-le tiédir.
  Melt the chocolate over hot water and let it cool a little.
- Roer de dooiers erdoor, daarna de opgeklopte room.
  Incorporez les jaunes, puis la crème fouettée.
  Stir in the yolks, then the whipped cream.
- Spatel er het stijfgeklopte eiwit onder en laat 3 uur opstijven.
  Ajoutez délicatement les blancs en neige et laissez 3 heures au frais.
  Fold in the beaten egg whites and chill for 3 hours.
`);

/*
 * Provides the salads and starters as one parsed array, built from text when the module is first
 * loaded. The list mixes courses: the niçoise and Caesar salads are marked main and the others
 * starter, so code that needs a single course must look at the course field and not at membership
 * of this list. Most entries are a plain run of steps, while the chicory salad is divided into
 * titled parts that land in the same steps array as its ordinary steps. Whoever walks steps must
 * therefore tell a Text from an object with title and uses.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * A titled part takes four lines, not three, because its "=" line follows the title. In the
 * chicory salad the dressing title starts at index 5 and its uses are at index 8; the reader moves
 * on by 1 + 3 to the step at 9, then meets the second title at 12. The result is five entries:
 * title, step, title, step, step. Uses are bare ingredient names, since an amount there would be
 * looked up as part of the name and throw. Elsewhere a dropped translation puts the next group on
 * an indented line, which has no known sign and throws.
 */
export const SALADS_AND_STARTERS = readRecipes(`
R1090 Tomaat-garnaal
  Tomates aux crevettes grises
  Tomatoes filled with brown shrimps
: plate, starter, belgian, 20 min, 4 servings, C, Harvel, white
= 4 tomato, 200 g brownShrimps, 3 spoon mayonnaise, 1 lemon, 3 sprig parsley, 100 g salad
- Snijd een kapje van de tomaten, hol ze uit en laat ze omgekeerd uitlekken.
  Coupez un chapeau aux tomates, évidez-les et laissez-les s’égoutter à l’envers.
  Cut a lid off the tomatoes, scoop them out and drain them upside down.
- Meng de garnalen met de mayonaise, wat citroensap en de gehakte peterselie.
  Mélangez les crevettes avec la mayonnaise, un peu de jus de citron et le persil haché.
  Mix the shrimps with the mayonnaise, a little lemon juice and the chopped parsley.
- Vul de tomaten en serveer ze op de salade.
  Garnissez les tomates et servez-les sur la salade.
  Fill the tomatoes and serve them on the salad.
! Ongepelde garnalen smaken het best. Reken op drie keer zoveel gewicht.
  Les crevettes non décortiquées ont le plus de goût. Comptez trois fois leur poids.
  Unpeeled shrimps have the most taste. Buy three times the weight.

R1082 Griekse salade
  Salade grecque
  Greek salad
: salad, starter, mediterranean, 10 min, 4 servings, C, Nordo, white, vegetarian, budget
= 1 cucumber, 4 tomato, 200 g feta, 100 g olives, 1 onion, 1 pepper, 4 spoon oliveOil, 1 spoon vinegar
- Snijd de komkommer, de tomaten en de paprika in grove stukken en de ui in dunne ringen.
  Coupez le concombre, les tomates et le poivron en gros morceaux et l’oignon en fines rondelles.
  Cut the cucumber, tomatoes and pepper into large pieces and the onion into thin rings.
- Meng alles met de olijven, de olie en de azijn en leg er de feta in brokken op.
  Mélangez le tout avec les olives, l’huile et le vinaigre et ajoutez la feta en morceaux.
  Toss with the olives, oil and vinegar and top with chunks of feta.

R1074 Quinoasalade met mango en avocado
  Salade de quinoa à la mangue et à l’avocat
  Quinoa salad with mango and avocado
: salad, starter, american, 25 min, 4 servings, A, Terravi, water, vegetarian
= 200 g quinoa, 1 mango, 2 avocado, 1 cucumber, 2 lime, 3 sprig mint, 2 spoon oliveOil, 40 g nuts
- Spoel de quinoa, kook ze 12 minuten en laat ze afkoelen.
  Rincez le quinoa, cuisez-le 12 minutes et laissez-le refroidir.
  Rinse the quinoa, cook it for 12 minutes and let it cool.
- Snijd de mango, de avocado en de komkommer in blokjes en besprenkel ze met limoensap.
  Coupez la mangue, les avocats et le concombre en dés et arrosez-les de jus de citron vert.
  Dice the mango, avocado and cucumber and sprinkle them with lime juice.
- Meng alles met de olie, de munt en de noten.
  Mélangez le tout avec l’huile, la menthe et les noix.
  Mix everything with the oil, mint and nuts.

R1066 Salade niçoise
  Salade niçoise
  Niçoise salad
: salad, main, french, 25 min, 2 servings, B, Harvel, white
= 150 g tuna, 200 g greenBeans, 4 potato, 2 egg, 2 tomato, 50 g olives, 100 g salad, 1 spoon capers, 3 spoon oliveOil, 1 spoon vinegar
- Kook de aardappelen 15 minuten. Voeg na 8 minuten de boontjes en de eieren toe.
  Cuisez les pommes de terre 15 minutes. Après 8 minutes, ajoutez les haricots et les œufs.
  Boil the potatoes for 15 minutes. After 8 minutes add the beans and eggs.
- Klop olie en azijn tot een vinaigrette.
  Fouettez l’huile et le vinaigre en vinaigrette.
  Whisk oil and vinegar into a dressing.
- Schik de salade met alle ingrediënten op een bord en lepel er de vinaigrette over.
  Disposez la salade et tous les ingrédients sur une assiette et arrosez de vinaigrette.
  Arrange the salad and everything else on a plate and spoon over the dressing.

R1058 Witloofsalade met peer en noten
  Salade de chicons aux poires et aux noix
  Chicory salad with pear and nuts
: salad, starter, belgian, 15 min, 4 servings, B, Terravi, white, vegetarian, budget
= 4 chicory, 2 pear, 60 g nuts, 100 g matureCheese, 1 spoon honey, 1 teaspoon mustard, 3 spoon oliveOil, 1 spoon vinegar
# Voor de dressing
  Pour la sauce
  For the dressing
= honey, mustard, oliveOil, vinegar
- Klop honing, mosterd, olie en azijn los.
  Fouettez le miel, la moutarde, l’huile et le vinaigre.
  Whisk honey, mustard, oil and vinegar.
# Voor de salade
  Pour la salade
  For the salad
= chicory, pear, nuts, matureCheese
- Snijd het witloof in reepjes, de peren in schijfjes en de kaas in blokjes.
  Coupez les chicons en lanières, les poires en tranches et le fromage en dés.
  Cut the chicory into strips, slice the pears and dice the cheese.
- Rooster de noten kort in een droge pan en meng alles met de dressing.
  Torréfiez brièvement les noix dans une poêle sèche et mélangez le tout avec la sauce.
  Toast the nuts briefly in a dry pan and toss everything in the dressing.

R1050 Caesarsalade met kip
  Salade César au poulet
  Caesar salad with chicken
: salad, main, american, 20 min, 2 servings, C, Rilo, water, family
= 2 chicken, 200 g salad, 40 g parmesan, 1 bread, 80 g yoghurt, 1 spoon mayonnaise, 1 lemon, 1 clove garlic
- Bak de kip goudbruin en snijd ze in plakken. Rooster blokjes brood met de look in dezelfde pan.
  Faites dorer le poulet et tranchez-le. Faites griller des dés de pain avec l’ail dans la même poêle.
  Fry the chicken until golden and slice it. Toast cubes of bread with the garlic in the same pan.
- Roer yoghurt, mayonaise, citroensap en de helft van de parmezaan tot een dressing.
  Mélangez le yaourt, la mayonnaise, le jus de citron et la moitié du parmesan.
  Stir yoghurt, mayonnaise, lemon juice and half of the parmesan into a dressing.
- Meng de salade met de dressing en leg er kip, croutons en parmezaan op.
  Mélangez la salade à la sauce et ajoutez poulet, croûtons et parmesan.
  Toss the salad in the dressing and top with chicken, croutons and parmesan.

R1042 Toast met champignons
  Toast aux champignons
  Mushrooms on toast
: -, starter, belgian, 15 min, 2 servings, C, Rilo, white, vegetarian, budget
= 250 g mushrooms, 4 slice wholemealBread, 100 ml cream, 1 clove garlic, 20 g butter, 3 sprig parsley
- Bak de champignons in plakjes op hoog vuur in de boter tot ze bruin zijn.
  Faites dorer les champignons émincés à feu vif dans le beurre.
  Fry the sliced mushrooms in the butter over a high heat until brown.
- Voeg de look en de room toe en laat 3 minuten inkoken.
  Ajoutez l’ail et la crème et laissez réduire 3 minutes.
  Add the garlic and cream and reduce for 3 minutes.
- Schep de champignons op geroosterd brood en strooi er peterselie over.
  Répartissez les champignons sur le pain grillé et parsemez de persil.
  Spoon the mushrooms on toast and sprinkle with parsley.

R1035 Linzensalade met geroosterde wortel
  Salade de lentilles aux carottes rôties
  Lentil salad with roast carrots
: salad, starter, mediterranean, 35 min, 4 servings, A, Terravi, -, vegetarian, budget
= 200 g lentils, 6 carrot, 100 g feta, 1 orange, 4 sprig parsley, 3 spoon oliveOil, 1 spoon vinegar
- Rooster de wortelen in de lengte gehalveerd 25 minuten op 200 °C met de helft van de olie.
  Coupez les carottes en deux dans la longueur et faites-les rôtir 25 minutes à 200 °C avec la moitié de l’huile.
  Halve the carrots lengthways and roast them with half of the oil for 25 minutes at 200 °C.
- Kook de linzen 5 minuten, zodat ze hun vorm houden, en spoel ze koud.
  Cuisez les lentilles 5 minutes pour qu’elles restent fermes et rincez-les à l’eau froide.
  Boil the lentils for 5 minutes so that they keep their shape and rinse them in cold water.
- Meng de linzen met sinaasappelsap, azijn, de rest van de olie en peterselie. Leg er de wortelen en de feta op.
  Mélangez les lentilles avec le jus d’orange, le vinaigre, le reste de l’huile et le persil. Ajoutez les carottes et la feta.
  Mix the lentils with orange juice, vinegar, the rest of the oil and parsley. Top with the carrots and feta.

R1020 Salade met geitenkaas en appel
  Salade de chèvre aux pommes
  Goat’s cheese and apple salad
: salad, starter, french, 15 min, 4 servings, B, Terravi, white, vegetarian
= 200 g salad, 150 g goatCheese, 2 apple, 3 spoon oliveOil, 1 lemon
- Snijd de appels in dunne partjes en besprenkel ze met citroensap.
  Coupez les pommes en fines tranches et arrosez-les de citron.
  Slice the apples thinly and sprinkle them with lemon juice.
- Gril de geitenkaas 3 minuten onder de grill.
  Passez le fromage 3 minutes sous le gril.
  Grill the cheese for 3 minutes.
- Schik alles op de salade en druppel er olijfolie over.
  Disposez le tout sur la salade et arrosez d’huile d’olive.
  Arrange everything on the salad and drizzle with olive oil.

R1012 Tomaat met mozzarella
  Tomates mozzarella
  Tomato and mozzarella
: plate, starter, italian, 10 min, 4 servings, B, Harvel, white, vegetarian
= 4 tomato, 250 g mozzarella, 4 sprig basil, 2 spoon oliveOil, salt
- Snijd tomaten en mozzarella in plakjes en leg ze om en om op een bord.
  Coupez tomates et mozzarella en tranches et alternez-les sur une assiette.
  Slice tomatoes and mozzarella and arrange them in turns on a plate.
- Besprenkel met olie en werk af met basilicum.
  Arrosez d’huile et terminez avec le basilic.
  Drizzle with oil and finish with basil.
`);

/*
 * Supplies the snack recipes as ready Recipe objects, parsed from one block of text when the
 * module is first imported. readRecipes trims the block, cuts it at the blank lines and reads each
 * paragraph by line position and leading sign, so the array keeps the order in which the recipes
 * are written. The parsing runs once, and later importers share the same array. An unknown
 * ingredient or unit, or a heading that does not fit the pattern, throws during that import, so
 * one misspelt word keeps the whole list from loading and not just its own recipe.
 */
import { readRecipes } from './readRecipes.ts';

/**
 * An ingredient is read from its last word backwards: "1 clove garlic" becomes ['garlic', 1,
 * 'clove'], "3 avocado" becomes ['avocado', 3], and "salt" becomes ['salt', null]. The cheese
 * board gives no amounts at all, so its seven entries all carry null. Names must therefore be
 * single words that are keys of INGREDIENTS, as oliveOil is, and units must be keys of UNITS.
 * Entries are split at a comma plus a space; without the space two of them run together. In the
 * facts, "10 min" gives 10 because parseInt stops at the space, and the "-" of the cheese board
 * makes its nutriScore null.
 */
export const SNACKS = readRecipes(`
R1087 Huisgemaakte hummus met groentestokjes
  Houmous maison et bâtonnets de légumes
  Home-made hummus with vegetable sticks
: dip, snack, mediterranean, 10 min, 6 servings, A, Nordo, water, vegetarian, budget
= 400 g chickpeas, 1 lemon, 1 clove garlic, 4 spoon oliveOil, 1 pinch paprika, 4 carrot, 1 cucumber, 3 stalk celery
- Laat de kikkererwten uitlekken en hou wat vocht bij.
  Égouttez les pois chiches et gardez un peu de leur jus.
  Drain the chickpeas and keep a little of the liquid.
- Mix ze met citroensap, look, olie en een scheutje vocht tot een gladde crème.
  Mixez-les avec le jus de citron, l’ail, l’huile et un peu de jus jusqu’à obtenir une crème lisse.
  Blend them with lemon juice, garlic, oil and a splash of the liquid until smooth.
- Strooi er paprikapoeder over en serveer met stokjes groente.
  Saupoudrez de paprika et servez avec des bâtonnets de légumes.
  Sprinkle with paprika powder and serve with sticks of vegetables.

R1079 Guacamole
  Guacamole
  Guacamole
: dip, snack, american, 10 min, 4 servings, B, Nordo, water, vegetarian
= 3 avocado, 1 lime, 1 tomato, 1 onion, 3 sprig coriander, salt
- Prak de avocado’s met het limoensap.
  Écrasez les avocats avec le jus de citron vert.
  Mash the avocados with the lime juice.
- Snijd de tomaat en de helft van de ui in heel fijne blokjes en roer ze erdoor met de koriander en wat zout.
  Coupez la tomate et la moitié de l’oignon en tout petits dés et ajoutez-les avec la coriandre et un peu de sel.
  Dice the tomato and half of the onion very finely and stir them in with the coriander and a little salt.
! Leg folie op de guacamole zelf, niet op de kom: zonder lucht blijft ze groen.
  Posez le film directement sur le guacamole et non sur le bol : sans air, il reste vert.
  Put cling film on the guacamole itself and not on the bowl: without air it stays green.

R1071 Bladerdeeghapjes met pesto en feta
  Feuilletés au pesto et à la feta
  Puff pastry bites with pesto and feta
: board, snack, mediterranean, 25 min, 8 servings, E, Rilo, white, vegetarian, family
= 1 puffPastry, 80 g pesto, 80 g feta, 1 egg
- Bestrijk het deeg met pesto, verkruimel er de feta over en rol het strak op.
  Tartinez la pâte de pesto, émiettez la feta dessus et roulez bien serré.
  Spread the pastry with pesto, crumble the feta over it and roll it up tightly.
- Snijd de rol in plakjes van 1 cm, leg ze op een bakplaat en bestrijk ze met ei.
  Coupez le rouleau en tranches de 1 cm, posez-les sur une plaque et dorez-les à l’œuf.
  Cut the roll into 1 cm slices, lay them on a tray and brush them with egg.
- Bak ze 15 minuten op 200 °C.
  Enfournez 15 minutes à 200 °C.
  Bake for 15 minutes at 200 °C.

R1063 Bruschetta met tomaat
  Bruschettas à la tomate
  Tomato bruschetta
: board, snack, italian, 10 min, 4 servings, B, Harvel, white, vegetarian, budget
= 1 bread, 4 tomato, 1 clove garlic, 3 sprig basil, 3 spoon oliveOil
- Rooster sneetjes brood en wrijf ze in met look.
  Faites griller des tranches de pain et frottez-les d’ail.
  Toast slices of bread and rub them with garlic.
- Schep er blokjes tomaat op, gemengd met olie, basilicum en zout.
  Garnissez de dés de tomate mélangés à l’huile, au basilic et au sel.
  Top with diced tomato mixed with oil, basil and salt.

R1055 Croque-monsieur
  Croque-monsieur
  Toasted ham and cheese sandwich
: board, snack, belgian, 10 min, 2 servings, D, Nordo, water, family, budget
= 4 slice wholemealBread, 2 slice ham, 4 slice matureCheese, 15 g butter, 1 teaspoon mustard
- Besmeer de buitenkant van het brood met boter en de binnenkant met mosterd.
  Beurrez l’extérieur du pain et tartinez l’intérieur de moutarde.
  Butter the bread on the outside and spread mustard on the inside.
- Beleg met ham en kaas en bak de boterhammen 4 minuten per kant in de pan.
  Garnissez de jambon et de fromage et faites dorer 4 minutes par face à la poêle.
  Fill with ham and cheese and fry for 4 minutes on each side.

R1047 Gevulde champignons
  Champignons farcis
  Stuffed mushrooms
: board, snack, italian, 25 min, 4 servings, B, Terravi, white, vegetarian
= 400 g mushrooms, 125 g ricotta, 30 g parmesan, 3 spoon breadcrumbs, 1 clove garlic, 3 sprig parsley
- Haal de steeltjes uit de champignons en hak ze fijn.
  Retirez les pieds des champignons et hachez-les.
  Take the stalks out of the mushrooms and chop them.
- Meng de steeltjes met de ricotta, de look en de peterselie en vul er de hoedjes mee.
  Mélangez les pieds avec la ricotta, l’ail et le persil et farcissez-en les chapeaux.
  Mix the stalks with the ricotta, garlic and parsley and fill the caps.
- Strooi er parmezaan en paneermeel over en bak 15 minuten op 190 °C.
  Parsemez de parmesan et de chapelure et enfournez 15 minutes à 190 °C.
  Sprinkle with parmesan and breadcrumbs and bake for 15 minutes at 190 °C.

R1040 Kaasplank met druiven en noten
  Plateau de fromages, raisins et noix
  Cheese board with grapes and nuts
: board, snack, french, 10 min, 6 servings, -, Harvel, red, vegetarian
= matureCheese, goatCheese, emmental, grapes, nuts, honey, bread
`);

/*
 * Holds the range of the stores as a fixed tree of departments, shelves and articles, built once
 * when the module loads. Departments and shelves are typed objects, but the articles of a shelf
 * stay together in one block of text that is neither parsed nor checked here, so a slip in a line
 * passes the compiler. Reading an article takes its line together with its shelf, which supplies
 * the packaging and the brand behind the letter `m`, and with its department, which supplies the
 * descriptive sentence. The letters `h`, `s` and `b` are resolved through `HOUSE_BRANDS`.
 */
import { text, type Text } from './language.ts';

/**
 * What the stores sell. One line is one article:
 * drawing | Dutch | French | English | content | price | nutri-score and eco-score | allergens | diet | who makes it |
 * nutrition
 *
 * - "+" before it: has joined later, and is numbered after the others, so that no article changes its barcode
 * - content: quantity in the pack; "kg" alone is weighed and sold by the piece too, "kilo" by weight only, both with the
 *   weight of one piece or portion behind it; "+6" behind the quantity: the web shop also sells packs of six
 * - allergens: G gluten, M milk, E eggs, N tree nuts, P peanuts, S soy, F fish, C crustaceans, U mustard, Y celery,
 *   Z sesame, X sulphites, O molluscs
 * - diet: v vegan, g vegetarian, a contains alcohol
 * - makers: h the house brand, s the low-price brand, b the organic brand, m the brand of the shelf
 * - nutrition: per 100 g or 100 ml, kcal, fat, saturated, carbohydrates, sugars, fibre, protein, salt
 */
export type Shelf = {
  /**
   * Shelves and departments draw their ids from one series without duplicates, so an id points to
   * either a shelf or a department and never to both. The shelves count on from their own
   * department: department 1720 has shelves 1721 to 1724. A new shelf there takes 1725, and has to
   * stay below 1740, where the next department starts. Ids are strings, so a strict comparison
   * with the number 1721 fails.
   */
  id: string;
  /**
   * Heading of the shelf, given to `text` in the order Dutch, French, English, which is also the
   * order of the three names in an article's line. Only this heading is a `Text`; the names of the
   * articles are bare pieces of `lines`. The languages may share a word, as in text('Papier',
   * 'Papier', 'Paper'), so a repeated word is no sign of a forgotten translation. Because of that,
   * and because wording can change, look a shelf up by its id and not by its name.
   */
  name: Text;
  /** Brand that leads this shelf. */
  maker: string;
  /**
   * Applies to the whole shelf, since a line has no field for packaging. The fruit shelf is
   * 'loose', and so are its strawberries of 500 g, just like the apples that are weighed. Moving a
   * line to another shelf therefore changes its packaging: cooking cream is in a 'box' on shelf
   * 1724 and would be in a 'carton' on shelf 1721. An article that needs other packaging than its
   * neighbours needs a shelf of its own. The union makes the compiler reject a misspelt value; a
   * new kind has to be added to `Pack` first.
   */
  pack: Pack;
  /**
   * Raw text with the line breaks and indentation of the source still in it. It opens with a line
   * break, so splitting the fruit shelf on line breaks gives an empty piece and then 16 articles,
   * each with spaces in front; without trimming, a test for a leading "+" fails. Splitting a line
   * on "|" gives 11 fields, or 10 where nutrition is left out, as for coffee, wine and nappies. An
   * empty field keeps its bar: chicken legs have "AC|||hb", with no allergens and no diet.
   * Dropping a bar would shift all the fields behind it. Spaces don't separate fields, because "4
   * x 125 g" is one content.
   */
  lines: string;
};

/** Shape of the packaging in the product's picture. */
export type Pack =
  | 'loose'
  | 'bag'
  | 'box'
  | 'bottle'
  | 'carton'
  | 'can'
  | 'jar'
  | 'tray'
  | 'tub'
  | 'tube'
  | 'wine';

/**
 * Top level of the range, and the place where the advice on an article comes from, as neither a
 * shelf nor a line has such a sentence. Moving a shelf to another department thus changes what is
 * said about its articles. Fresh fish on shelf 1761 falls under "Keep at 4 °C at most", while
 * tinned fish on shelf 1822 falls under "Once open, keep cool and eat soon"; swapping the two
 * would give both the wrong storage advice. Before adding an article, check that the sentence of
 * its department is true for it in all three languages.
 */
export type Department = {
  /**
   * Start of the department's own stretch in the series of ids. The stretches are 20 apart from
   * 1700 onwards, so department 1740 leaves 1741 to 1759 for its shelves before 1760 begins; the
   * first one, 1675, has room up to 1699. A new department can follow at 2000 without touching an
   * existing id. Renumbering a department means renumbering its shelves as well if the two are to
   * stay together, since nothing derives one id from the other.
   */
  id: string;
  /**
   * Fixed key that doesn't depend on the language. It is a plain `string`, so the compiler doesn't
   * notice a misspelt or duplicate value. Don't read more into a key than its shelves bear out:
   * 'Wine' doesn't cover all alcohol, since lager and abbey beer are on shelf 1884 under 'Drinks'.
   * What marks an article with alcohol is the letter "a" in its diet field, as in "va" for lager,
   * against plain "v" for the alcohol-free one. The key 'HarvelButchery' contains a brand name as
   * its own text, so changing `HOUSE_BRANDS` leaves it as it is.
   */
  type: string;
  /**
   * Wording for people, kept apart from `type` so that either can change alone. The two needn't
   * match word for word: the department with type 'PreparationsCharcuterieFishVeggie' is called
   * 'Fish, deli and veggie' in English. As with the shelves, the words go to `text` as Dutch,
   * French and English. All three are plain strings, so swapping two of them compiles and shows up
   * only as a name in the wrong language.
   */
  name: Text;
  /** One sentence that fits every article of the department. */
  about: Text;
  /**
   * The order of the shelves, and of the lines in them, carries meaning, because articles are
   * numbered and the numbers decide their barcodes. Adding an article without "+" would put it
   * among the first ones and could shift those that follow; removing or reordering lines carries
   * the same risk. On shelves that have both kinds, the "+" lines stand below the unmarked ones:
   * the fruit shelf has 12 unmarked articles and then 4 with "+". `readonly` stops typed code from
   * adding or replacing shelves, but only at compile time, and it doesn't cover the fields of a
   * shelf.
   */
  shelves: readonly Shelf[];
};

/**
 * Turns five positional values into a `Shelf`, so that the table below can do without field names.
 * It copies them as they are: it doesn't trim or split `lines`, and doesn't check that an id is
 * free. The order of the arguments needs care, because `id`, `maker` and `lines` are all strings,
 * and swapping '1676' with 'Zonnegaard' would compile. Only `name` and `pack` have types that
 * catch a misplaced value. The maker is required even where no line has the letter `m`, as on the
 * vegetable shelf, and one brand may lead several shelves: 'Zonnegaard' also leads fruit juice.
 */
const shelf = (id: string, name: Text, maker: string, pack: Pack, lines: string): Shelf => ({
  id,
  name,
  maker,
  pack,
  lines,
});

/**
 * Codes are read letter by letter, and case matters: "M" is milk, "m" the shelf's brand. Hazelnut
 * spread has "ED|MNS|g|hsbm": nutri-score E, eco-score D; milk, nuts and soy; vegetarian; sold as
 * Harvel, Plenko, Terravi and Morgenkrok. Allergens have no fixed order, as milk chocolate has
 * "MSN", so look for a letter instead of comparing strings. Vegan articles have "v" without "g",
 * so a vegetarian filter must accept both. A dash holds the place of an absent score: sea salt has
 * "-A", shampoo "--". A drawing is no key, since clementines and oranges share "tangerine".
 */
export const DEPARTMENTS: readonly Department[] = [
  {
    id: '1675',
    type: 'VegetablesAndFruit',
    name: text('Groenten en fruit', 'Fruits et légumes', 'Fruit and vegetables'),
    about: text(
      'Elke dag vers aangevuld. Was voor gebruik.',
      'Réassorti chaque jour. À laver avant usage.',
      'Restocked every day. Wash before use.',
    ),
    shelves: [
      shelf(
        '1676',
        text('Fruit', 'Fruits', 'Fruit'),
        'Zonnegaard',
        'loose',
        `
        red-apple|Appel Jonagold|Pomme Jonagold|Jonagold apple|kg 0.2|1.99|AA||v|hb|54 0.2 0 12 10.5 2.2 0.3 0
        green-apple|Appel Granny Smith|Pomme Granny Smith|Granny Smith apple|kg 0.19|2.49|AA||v|h|52 0.2 0 11.5 9.6 2.4 0.4 0
        pear|Peer Conference|Poire Conférence|Conference pear|kg 0.2|2.19|AA||v|hb|59 0.1 0 13.5 10 3 0.4 0
        banana|Bananen|Bananes|Bananas|kg 0.18|1.69|AB||v|hb|93 0.3 0.1 20.4 15.5 2 1.2 0
        tangerine|Clementines|Clémentines|Clementines|1 kg|2.99|AA||v|hm|46 0.2 0 9 8.6 1.7 0.8 0
        lemon|Citroenen|Citrons|Lemons|4 st|1.89|AA||v|hb|34 0.3 0 3 2.5 2.8 1 0
        strawberry|Aardbeien|Fraises|Strawberries|500 g|3.99|AB||v|hm|33 0.4 0 6 5 2 0.7 0
        blueberries|Blauwe bessen|Myrtilles|Blueberries|250 g|3.49|AB||v|hb|50 0.5 0 9.9 9.9 2.4 0.7 0
        grapes|Witte druiven zonder pit|Raisins blancs sans pépins|Seedless white grapes|500 g|2.99|AB||v|h|71 0.2 0 16 16 1 0.6 0
        avocado|Avocado|Avocat|Avocado|2 st|2.39|AC||v|hb|190 18.5 3.9 1.8 0.6 5.7 1.9 0.02
        pineapple|Ananas|Ananas|Pineapple|1 st|2.29|AB||v|h|54 0.2 0 12 12 1.3 0.4 0
        kiwi-fruit|Kiwi’s|Kiwis|Kiwis|6 st|2.19|AB||v|hb|59 0.6 0.1 10 9 2.7 1 0
        +peach|Perziken|Pêches|Peaches|1 kg|3.29|AB||v|h|44 0.1 0 9 8.4 1.5 0.9 0
        +tangerine|Sinaasappelen|Oranges|Oranges|1.5 kg|2.99|AA||v|hb|48 0.1 0 9.4 8.6 2 0.9 0
        +mango|Mango|Mangue|Mango|1 st|1.79|AC||v|h|66 0.3 0.1 14 13 1.7 0.6 0
        +lemon|Limoenen|Citrons verts|Limes|3 st|1.29|AB||v|h|32 0.2 0 3 1.7 2.8 0.7 0`,
      ),
      shelf(
        '1677',
        text('Groenten', 'Légumes', 'Vegetables'),
        'Zonnegaard',
        'bag',
        `
        tomato|Trostomaten|Tomates en grappe|Vine tomatoes|500 g|1.99|AA||v|hb|19 0.3 0 3 3 1.2 0.7 0.01
        cucumber|Komkommer|Concombre|Cucumber|1 st|0.99|AA||v|hb|13 0.2 0 1.8 1.7 0.7 0.7 0
        carrot|Wortelen|Carottes|Carrots|1 kg|1.29|AA||v|hsb|36 0.2 0 6.5 6 2.8 0.7 0.1
        broccoli|Broccoli|Brocoli|Broccoli|500 g|1.79|AA||v|hb|33 0.5 0.1 2.7 1.5 3 3.3 0.03
        leafy-green|Veldsla|Mâche|Lamb’s lettuce|150 g|1.89|AA||v|hb|19 0.4 0.1 0.8 0.7 1.8 2 0.01
        bell-pepper|Groene paprika|Poivron vert|Green pepper|kg 0.21|3.99|AA||v|hb|20 0.2 0 2.9 2.9 1.7 0.9 0
        onion|Gele uien|Oignons jaunes|Yellow onions|1 kg|1.19|AA||v|hsb|37 0.1 0 6.7 5.3 1.9 1.1 0.01
        garlic|Look|Ail|Garlic|3 st|1.29|AA||v|h|137 0.3 0.1 25 1 3 7 0.02
        mushroom|Witte champignons|Champignons de Paris|White mushrooms|250 g|1.29|AA||v|hb|21 0.4 0.1 0.5 0.3 1.3 3.1 0.01
        eggplant|Aubergine|Aubergine|Aubergine|1 st|1.19|AA||v|h|24 0.2 0 3 2.8 2.7 1 0
        potato|Vastkokende aardappelen|Pommes de terre à chair ferme|Waxy potatoes|2.5 kg|2.99|AA||v|hsb|79 0.1 0 16.5 0.8 1.8 2 0.01
        pea-pod|Sugarsnaps|Pois croquants|Sugar snap peas|200 g|2.29|AB||v|h|42 0.2 0 5.5 4 2.6 2.9 0.01
        +leafy-green|Prei|Poireaux|Leeks|500 g|1.79|AA||v|hb|29 0.3 0.1 3.7 3 2.8 1.6 0.03
        +leafy-green|Witloof|Chicons|Chicory|500 g|2.19|AA||v|hb|17 0.1 0 2.4 2.3 1.6 1 0.01
        +cucumber|Courgettes|Courgettes|Courgettes|2 st|1.49|AA||v|hb|18 0.3 0.1 2 1.9 1.1 1.3 0.01
        +broccoli|Bloemkool|Chou-fleur|Cauliflower|1 st|2.29|AA||v|h|26 0.3 0.1 2.6 2.3 2.5 2.1 0.04
        +jack-o-lantern|Butternutpompoen|Courge butternut|Butternut squash|1 st|2.49|AA||v|hb|44 0.1 0 8.3 4.3 2 1 0.01
        +roasted-sweet-potato|Zoete aardappelen|Patates douces|Sweet potatoes|1 kg|2.79|AA||v|hb|87 0.1 0 18 5.5 3 1.6 0.1
        +leafy-green|Bleekselder|Céleri en branches|Celery|1 st|1.39|AA||v|h|16 0.2 0 1.5 1.3 1.6 0.7 0.2
        +leafy-green|Spruitjes|Choux de Bruxelles|Brussels sprouts|500 g|1.89|AA||v|hb|45 0.5 0.1 4.5 2.6 4.3 3.6 0.03
        +pea-pod|Prinsessenboontjes|Haricots verts|Green beans|400 g|2.29|AA||v|h|33 0.2 0 4 2.4 3.4 1.9 0.01
        +ginger-root|Verse gember|Gingembre frais|Fresh ginger|150 g|0.99|AB||v|h|80 0.8 0.2 15.8 1.7 2 1.8 0.03`,
      ),
      shelf(
        '1678',
        text('Salades en kruiden', 'Salades et herbes', 'Salads and herbs'),
        'Zonnegaard',
        'tray',
        `
        green-salad|Gemengde salade|Salade mélangée|Mixed salad|200 g|1.99|AA||v|hb|17 0.2 0 1.6 1.5 1.6 1.3 0.02
        herb|Verse basilicum|Basilic frais|Fresh basil|20 g|1.49|AA||v|hb|31 0.6 0.1 2.6 0.3 1.6 3.2 0.01
        green-salad|Maaltijdsalade met kip|Salade-repas au poulet|Chicken salad bowl|350 g|4.99|BC|GEU||hm|142 8.2 1.2 8.5 2.1 1.5 7.6 0.7
        olive|Gemarineerde olijven|Olives marinées|Marinated olives|180 g|2.79|CB||v|h|168 16 2.2 1.5 0.5 3 1.3 2.6
        +herb|Bladpeterselie|Persil plat|Flat-leaf parsley|20 g|0.99|AA||v|hb|45 0.8 0.1 4 0.9 3.3 3 0.14
        +herb|Verse munt|Menthe fraîche|Fresh mint|20 g|1.29|AA||v|h|52 0.9 0.2 3 0.5 6.8 3.8 0.08
        +herb|Verse koriander|Coriandre fraîche|Fresh coriander|20 g|1.29|AA||v|h|23 0.5 0 0.9 0.9 2.8 2.1 0.12
        +herb|Bieslook|Ciboulette|Chives|20 g|1.19|AA||v|h|30 0.7 0.1 1.9 1.9 2.5 3.3 0.01`,
      ),
    ],
  },
  {
    id: '1700',
    type: 'BreadBreakfast',
    name: text('Brood en ontbijt', 'Pain et petit-déjeuner', 'Bread and breakfast'),
    about: text(
      'Lekker bij het ontbijt of als tussendoortje.',
      'Délicieux au petit-déjeuner ou en en-cas.',
      'Good for breakfast or between meals.',
    ),
    shelves: [
      shelf(
        '1701',
        text('Brood', 'Pain', 'Bread'),
        'Ovenhof',
        'bag',
        `
        bread|Wit brood gesneden|Pain blanc tranché|Sliced white bread|800 g|2.19|CA|G|v|hsm|252 1.6 0.4 49 3 2.7 7.9 1.25
        bread|Volkorenbrood|Pain complet|Wholemeal bread|800 g|2.59|AA|G|v|hbm|237 2.4 0.5 40 2.8 6.8 9.6 1
        baguette-bread|Stokbrood|Baguette|Baguette|250 g|0.99|CA|G|v|h|265 1.2 0.3 54 2.4 2.6 7.8 1.35
        croissant|Botercroissants|Croissants au beurre|Butter croissants|4 st|2.49|EC|GME|g|hm|421 24 15 42 9.5 1.8 8 0.95
        bagel|Pistolets|Pistolets|Crusty rolls|6 st|1.79|CA|G|v|h|272 1.8 0.4 54 2.6 2.7 7.9 1.35
        +flatbread|Tortillawraps|Tortillas de blé|Tortilla wraps|6 st|1.99|CB|G|v|hm|308 7 2.9 51 2.8 3.4 8.3 1.2
        +stuffed-flatbread|Pitabroodjes|Pains pita|Pitta breads|6 st|1.49|BA|G|v|h|265 1.3 0.3 53 2.8 3 9 1
        +bagel|Hamburgerbroodjes|Pains à hamburger|Burger buns|4 st|1.59|CB|GZ|g|hm|278 5 0.8 48 6.5 2.8 8.8 1.1`,
      ),
      shelf(
        '1702',
        text('Ontbijtgranen', 'Céréales', 'Cereals'),
        'Morgenkrok',
        'box',
        `
        bowl-with-spoon|Havermout|Flocons d’avoine|Rolled oats|500 g|1.19|AA|G|v|hsb|372 7 1.3 59 1 10 13 0.02
        bowl-with-spoon|Muesli met fruit|Muesli aux fruits|Fruit muesli|750 g|3.29|BA|GN|g|hbm|352 5.5 1 62 20 8.5 9 0.05
        ear-of-corn|Cornflakes|Corn flakes|Corn flakes|500 g|2.19|BA|G|v|hsm|378 0.9 0.2 84 8 3 7 0.95
        chestnut|Krokante granola|Granola croustillant|Crunchy granola|450 g|3.79|CB|GN|g|hbm|448 17 4.5 61 21 7.2 9 0.35`,
      ),
      shelf(
        '1703',
        text('Beleg', 'À tartiner', 'Spreads'),
        'Morgenkrok',
        'jar',
        `
        strawberry|Aardbeienconfituur|Confiture de fraises|Strawberry jam|450 g|2.39|EB||v|hsbm|243 0.2 0 59 58 0.9 0.4 0.03
        honey-pot|Bloemenhoning|Miel de fleurs|Blossom honey|500 g|4.99|DB||g|hb|327 0 0 81 80 0 0.4 0.01
        chocolate-bar|Chocopasta met hazelnoot|Pâte à tartiner aux noisettes|Hazelnut chocolate spread|400 g|3.49|ED|MNS|g|hsbm|539 31 10.5 57 56 3.4 6 0.1
        peanuts|Pindakaas|Beurre de cacahuètes|Peanut butter|350 g|2.99|CC|P|v|hbm|617 50 9.5 12 6 8 26 0.9`,
      ),
    ],
  },
  {
    id: '1720',
    type: 'Dairy',
    name: text('Zuivel en eieren', 'Produits laitiers et œufs', 'Dairy and eggs'),
    about: text(
      'Bewaren bij hoogstens 7 °C.',
      'À conserver à 7 °C maximum.',
      'Keep at 7 °C at most.',
    ),
    shelves: [
      shelf(
        '1721',
        text('Melk', 'Lait', 'Milk'),
        'Weidehoeve',
        'carton',
        `
        glass-of-milk|Halfvolle melk|Lait demi-écrémé|Semi-skimmed milk|1 L +6|1.09|BB|M|g|hsbm|46 1.6 1 4.8 4.8 0 3.3 0.1
        glass-of-milk|Volle melk|Lait entier|Whole milk|1 L +6|1.19|CB|M|g|hbm|64 3.6 2.4 4.7 4.7 0 3.3 0.1
        sheaf-of-rice|Haverdrank|Boisson à l’avoine|Oat drink|1 L|1.79|BA|G|v|hbm|46 1.5 0.2 6.7 3.3 0.8 1 0.1
        beans|Sojadrank natuur|Boisson au soja nature|Plain soy drink|1 L|1.69|AA|S|v|hbm|33 1.8 0.3 0.2 0.1 0.5 3.3 0.05`,
      ),
      shelf(
        '1722',
        text('Yoghurt en desserts', 'Yaourts et desserts', 'Yoghurt and desserts'),
        'Weidehoeve',
        'tub',
        `
        bowl-with-spoon|Yoghurt natuur|Yaourt nature|Plain yoghurt|500 g|1.39|AB|M|g|hsb|60 3.1 2 4.3 4.3 0 3.8 0.12
        strawberry|Yoghurt met aardbei|Yaourt à la fraise|Strawberry yoghurt|4 x 125 g|1.99|CB|M|g|hbm|94 2.6 1.7 14 13 0.2 3.3 0.11
        custard|Vanillepudding|Pudding à la vanille|Vanilla pudding|4 x 100 g|1.79|CC|ME|g|hm|112 2.8 1.8 18 14 0.1 3 0.13
        chocolate-bar|Chocolademousse|Mousse au chocolat|Chocolate mousse|4 x 70 g|2.49|DC|MES|g|hm|208 9.8 6.3 24 22 1.6 4.8 0.15`,
      ),
      shelf(
        '1723',
        text('Kaas', 'Fromages', 'Cheese'),
        'Abdijhof',
        'tray',
        `
        cheese-wedge|Jonge kaas in sneetjes|Fromage jeune en tranches|Young cheese slices|200 g|2.59|DD|M|g|hsbm|357 29 19 0.1 0.1 0 24 1.7
        cheese-wedge|Belegen kaas|Fromage affiné|Mature cheese|300 g|4.49|DD|M|g|hm|389 32 21 0.1 0.1 0 25 2
        fondue|Geraspte emmentaler|Emmental râpé|Grated emmental|200 g|1.99|DD|M|g|hsb|379 29 19 0.5 0.5 0 28 0.7
        cheese-wedge|Geitenkaas|Fromage de chèvre|Goat’s cheese|150 g|2.99|DC|M|g|hbm|289 24 16 1 1 0 17 1.2
        cheese-wedge|Mozzarella|Mozzarella|Mozzarella|125 g|0.99|CC|M|g|hsb|242 18 12 1.5 1.2 0 18 0.5
        +cheese-wedge|Feta|Feta|Feta|200 g|2.79|DC|M|g|hb|276 23 16 0.7 0.7 0 17 2.5
        +cheese-wedge|Geraspte parmezaan|Parmesan râpé|Grated parmesan|100 g|2.69|DD|M||hm|402 30 20 0 0 0 32 1.6
        +cheese-wedge|Ricotta|Ricotta|Ricotta|250 g|1.79|CC|M|g|h|150 11 7.4 3.6 3.6 0 9 0.3
        +cheese-wedge|Mascarpone|Mascarpone|Mascarpone|250 g|2.29|DD|M|g|hm|398 41 28 4.1 4.1 0 3.9 0.1`,
      ),
      shelf(
        '1724',
        text('Boter en eieren', 'Beurre et œufs', 'Butter and eggs'),
        'Weidehoeve',
        'box',
        `
        butter|Roomboter|Beurre|Butter|250 g|2.79|ED|M|g|hsbm|743 82 56 0.7 0.7 0 0.7 0.03
        egg|Vrije-uitloopeieren|Œufs de poules élevées en plein air|Free-range eggs|12 st|3.59|AB|E|g|hb|142 9.9 2.8 0.5 0.5 0 12.8 0.33
        pouring-liquid|Kookroom|Crème de cuisson|Cooking cream|200 ml|0.99|DC|M|g|hsm|198 20 13 3.6 3.4 0 2.5 0.1
        +pouring-liquid|Slagroom|Crème à fouetter|Whipping cream|250 ml|1.69|DD|M|g|hsm|334 35 24 3 3 0 2 0.08`,
      ),
    ],
  },
  {
    id: '1740',
    type: 'HarvelButchery',
    name: text('Slagerij', 'Boucherie', 'Butcher’s'),
    about: text(
      'Door onze slagers versneden. Goed doorbakken.',
      'Découpé par nos bouchers. Bien cuire.',
      'Cut by our butchers. Cook well.',
    ),
    shelves: [
      shelf(
        '1741',
        text('Gevogelte', 'Volaille', 'Poultry'),
        'Hoenderhof',
        'tray',
        `
        poultry-leg|Kippenbouten|Cuisses de poulet|Chicken legs|kg 0.25|5.99|AC|||hb|180 11.5 3.1 0 0 0 18.7 0.2
        cut-of-meat|Kipfilet|Filet de poulet|Chicken breast|500 g|6.49|AC|||hsb|107 1.3 0.4 0 0 0 23.6 0.15
        poultry-leg|Kalkoenlapje|Escalope de dinde|Turkey escalope|300 g|4.99|AC|||h|109 1.2 0.4 0 0 0 24.3 0.14`,
      ),
      shelf(
        '1742',
        text('Rund en varken', 'Bœuf et porc', 'Beef and pork'),
        'Slagershof',
        'tray',
        `
        cut-of-meat|Steak|Steak|Steak|kg 0.2|19.99|BE|||hm|121 3.8 1.6 0 0 0 21.7 0.15
        meat-on-bone|Spareribs|Travers de porc|Spare ribs|800 g|8.99|DD|UY||h|262 20 7.6 2.6 2.2 0.2 17.2 1.2
        hamburger|Rundsburgers|Hamburgers de bœuf|Beef burgers|4 st|4.99|CE|G||hb|213 15 6.6 1.4 0.3 0.4 17.8 0.9
        cut-of-meat|Gemengd gehakt|Haché porc et bœuf|Minced pork and beef|kilo 0.5|9.59|CE|||hsb|229 17 7 0.3 0.2 0 18.2 0.7
        +cut-of-meat|Stoofvlees van het rund|Carbonades de bœuf|Stewing beef|600 g|9.99|BE|||h|148 7 2.9 0 0 0 21 0.16
        +cut-of-meat|Varkenshaasje|Filet mignon de porc|Pork tenderloin|500 g|7.49|BD|||h|112 2.7 1 0 0 0 22 0.14
        +hot-dog|Braadworsten|Saucisses à griller|Sausages|4 st|4.49|DD|||hb|268 22 8.5 1.2 0.5 0.2 16 1.7`,
      ),
    ],
  },
  {
    id: '1760',
    type: 'PreparationsCharcuterieFishVeggie',
    name: text(
      'Vis, charcuterie en veggie',
      'Poisson, charcuterie et veggie',
      'Fish, deli and veggie',
    ),
    about: text(
      'Bewaren bij hoogstens 4 °C.',
      'À conserver à 4 °C maximum.',
      'Keep at 4 °C at most.',
    ),
    shelves: [
      shelf(
        '1761',
        text('Vis', 'Poisson', 'Fish'),
        'Noordkust',
        'tray',
        `
        fish|Zalmfilet|Filet de saumon|Salmon fillet|250 g|6.99|AC|F||hb|208 14 2.5 0 0 0 20.4 0.12
        fish|Kabeljauwhaasje|Dos de cabillaud|Cod loin|300 g|8.49|AB|F||h|77 0.6 0.1 0 0 0 17.9 0.2
        shrimp|Gepelde garnalen|Crevettes décortiquées|Peeled shrimps|150 g|6.29|BD|C||hm|80 0.9 0.2 0.3 0 0 17.7 1.5
        fish|Gerookte zalm|Saumon fumé|Smoked salmon|150 g|5.99|DC|F||hbm|182 10.5 1.9 0.5 0.5 0 21.2 3
        +oyster|Mosselen|Moules|Mussels|2 kg|9.99|AB|O||h|73 1.6 0.4 2.5 0 0 12 0.9
        +shrimp|Grijze garnalen|Crevettes grises|Brown shrimps|100 g|5.49|BD|C||h|87 1 0.2 0.2 0 0 19.2 1.5`,
      ),
      shelf(
        '1762',
        text('Charcuterie', 'Charcuterie', 'Cooked meats'),
        'Slagershof',
        'tray',
        `
        bacon|Gekookte ham|Jambon cuit|Cooked ham|150 g|2.59|CC|||hsb|109 2.9 1.1 0.9 0.8 0 19.8 1.9
        bacon|Spekblokjes|Lardons|Bacon cubes|2 x 125 g|2.19|ED|||hsm|277 24 9.2 0.6 0.5 0 14.5 2.4
        hot-dog|Salami|Salami|Salami|150 g|1.99|ED|||hsm|424 36 14.2 1.5 0.8 0 23 4`,
      ),
      shelf(
        '1763',
        text('Vegetarisch', 'Végétarien', 'Vegetarian'),
        'Groenhart',
        'tray',
        `
        falafel|Falafel|Falafels|Falafel|200 g|2.99|AA|Z|v|hbm|242 11.5 1.1 22 2.3 7 8.4 0.9
        beans|Tofu natuur|Tofu nature|Plain tofu|250 g|2.29|AA|S|v|hb|124 7.2 1.2 1.2 0.6 1.2 12.9 0.02
        hamburger|Veggieburger|Burger végétarien|Veggie burger|2 st|2.99|BA|GS|v|hm|186 8.6 1 10.2 1.6 5.2 14.3 1.2
        olive|Hummus|Houmous|Hummus|200 g|1.79|BA|Z|v|hbm|284 23.5 2.4 9.2 0.9 4.8 6.6 0.95`,
      ),
    ],
  },
  {
    id: '1780',
    type: 'Frozen',
    name: text('Diepvries', 'Surgelés', 'Frozen'),
    about: text(
      'Bewaren bij -18 °C. Na ontdooien niet opnieuw invriezen.',
      'À conserver à -18 °C. Ne pas recongeler.',
      'Keep at -18 °C. Do not refreeze.',
    ),
    shelves: [
      shelf(
        '1781',
        text('Diepvriesmaaltijden', 'Plats surgelés', 'Frozen meals'),
        'IJsvogel',
        'box',
        `
        pizza|Pizza Margherita|Pizza Margherita|Pizza Margherita|350 g|2.49|CB|GM|g|hsm|233 8.2 4.2 29 3.2 2 9.8 1.1
        pizza|Pizza met ham|Pizza au jambon|Ham pizza|370 g|2.99|DC|GM||hm|226 8.4 4.6 26 3.1 1.8 10.4 1.5
        shallow-pan-of-food|Paella|Paella|Paella|600 g|4.99|BC|CFO||hm|128 3.6 0.7 16.8 1.2 1.1 6.5 0.8
        pie|Lasagne bolognaise|Lasagnes bolognaise|Lasagne bolognese|500 g|3.79|CD|GMEY||hsm|146 7.4 3.3 12.1 2.7 1.1 7.2 0.8`,
      ),
      shelf(
        '1782',
        text(
          'Diepvriesgroenten en frieten',
          'Légumes et frites surgelés',
          'Frozen vegetables and chips',
        ),
        'IJsvogel',
        'bag',
        `
        french-fries|Verse-stijl frieten|Frites|Chips|1 kg|2.29|BA||v|hsm|141 4 0.5 22.5 0.5 2.6 2.3 0.08
        pea-pod|Fijne erwtjes|Petits pois fins|Garden peas|750 g|1.99|AA||v|hsb|72 0.6 0.1 9 4.2 5.3 5.2 0.01
        leafy-green|Spinazie in blokjes|Épinards en portions|Spinach portions|750 g|1.89|AA||v|hsb|25 0.5 0.1 0.8 0.6 2.4 2.9 0.15
        blueberries|Rood fruit|Fruits rouges|Mixed berries|500 g|3.99|AB||v|hb|43 0.4 0 7 6.6 3.9 1 0.01`,
      ),
      shelf(
        '1783',
        text('IJs', 'Glaces', 'Ice cream'),
        'IJsvogel',
        'tub',
        `
        ice-cream|Vanille-ijs|Glace vanille|Vanilla ice cream|900 ml|2.99|DC|ME|g|hsbm|193 9.4 7.6 23 21 0.3 3.3 0.12
        soft-ice-cream|Hoorntjes chocolade|Cornets au chocolat|Chocolate cones|6 st|3.49|EC|GMSN|g|hm|318 17.5 13.6 36 26 1.8 4 0.17
        shaved-ice|Citroensorbet|Sorbet citron|Lemon sorbet|500 ml|2.79|CA||v|hb|113 0.1 0 27.5 25.5 0.2 0.1 0.02`,
      ),
    ],
  },
  {
    id: '1800',
    type: 'DryFood',
    name: text('Pasta, rijst en kruiden', 'Pâtes, riz et épices', 'Pasta, rice and spices'),
    about: text(
      'Droog en donker bewaren.',
      'À conserver au sec et à l’abri de la lumière.',
      'Keep in a dry and dark place.',
    ),
    shelves: [
      shelf(
        '1801',
        text('Pasta en rijst', 'Pâtes et riz', 'Pasta and rice'),
        'Pastavela',
        'bag',
        `
        spaghetti|Spaghetti|Spaghetti|Spaghetti|500 g|1.09|AA|G|v|hsbm|356 1.8 0.4 71 3.4 3.2 12.5 0.01
        spaghetti|Volkoren penne|Penne complètes|Wholemeal penne|500 g|1.39|AA|G|v|hbm|346 2.4 0.5 63 3.3 8.5 13 0.02
        spaghetti|Verse tagliatelle|Tagliatelles fraîches|Fresh tagliatelle|400 g|2.29|AB|GE|g|hm|287 3 0.9 52 2 2.5 11.5 0.08
        cooked-rice|Basmatirijst|Riz basmati|Basmati rice|1 kg|3.19|AB||v|hsbm|350 0.8 0.2 77 0.3 1.4 8.4 0.01
        cooked-rice|Risottorijst|Riz à risotto|Risotto rice|500 g|2.49|AB||v|hb|348 0.7 0.2 78 0.3 1.2 7 0.01
        sheaf-of-rice|Couscous|Couscous|Couscous|500 g|1.49|AA|G|v|hsb|355 1.4 0.2 70 2.2 5 12.5 0.02
        +spaghetti|Lasagnevellen|Feuilles de lasagne|Lasagne sheets|500 g|1.79|AA|G|v|hm|353 1.7 0.4 70.5 3.4 3.1 12.4 0.01
        +steaming-bowl|Rijstnoedels|Nouilles de riz|Rice noodles|250 g|1.99|AB||v|hm|357 0.5 0.1 80 0.2 1.4 7 0.05
        +sheaf-of-rice|Quinoa|Quinoa|Quinoa|400 g|2.99|AB||v|hb|361 6 0.7 59 2.5 6.7 14 0.02
        +beans|Rode linzen|Lentilles corail|Red lentils|500 g|2.19|AA||v|hb|344 1.9 0.3 50 1.8 11 24.5 0.02`,
      ),
      shelf(
        '1802',
        text('Bakken en kruiden', 'Pâtisserie et épices', 'Baking and spices'),
        'Kruidenier',
        'bag',
        `
        sheaf-of-rice|Tarwebloem|Farine de blé|Wheat flour|1 kg|0.89|AA|G|v|hsb|345 1.1 0.2 71 0.7 3.1 10.5 0
        candy|Kristalsuiker|Sucre cristallisé|Granulated sugar|1 kg|1.29|EB||v|hs|400 0 0 100 100 0 0 0
        salt|Zeezout|Sel marin|Sea salt|500 g|0.79|-A||v|hb|0 0 0 0 0 0 0 99
        hot-pepper|Paprikapoeder|Paprika en poudre|Paprika powder|40 g|1.69|-A||v|hbm|328 13 2.1 19 10 35 14 0.17
        herb|Italiaanse kruiden|Herbes italiennes|Italian herbs|20 g|1.59|-A||v|hbm|270 7 2.7 21 4 40 11 0.15
        +hot-pepper|Kerriepoeder|Curry en poudre|Curry powder|40 g|1.69|-A|U|v|hbm|325 14 1.6 26 2.8 33 14 0.13
        +chestnut|Gemalen kaneel|Cannelle moulue|Ground cinnamon|40 g|1.49|-A||v|hbm|247 1.2 0.3 27 2.2 53 4 0.03
        +candy|Vanillesuiker|Sucre vanillé|Vanilla sugar|10 x 8 g|0.89|EB||v|hs|400 0 0 99 99 0 0 0
        +sheaf-of-rice|Bakpoeder|Levure chimique|Baking powder|6 x 16 g|0.79|-A||v|hs|123 0 0 30 0 0.2 0.1 28
        +pie|Bladerdeeg|Pâte feuilletée|Puff pastry|275 g|1.99|DC|G|v|hm|383 24 12 35 1.5 1.8 5.6 1
        +bread|Paneermeel|Chapelure|Breadcrumbs|400 g|1.29|BA|G|v|hs|364 2.4 0.5 72 4.5 4 11.5 1.3
        +leafy-green|Groentebouillon|Bouillon de légumes|Vegetable stock cubes|12 st|1.39|-B|Y|v|hsbm|7 0.4 0.2 0.5 0.2 0.1 0.2 0.9`,
      ),
      shelf(
        '1803',
        text('Olie, azijn en sauzen', 'Huiles, vinaigres et sauces', 'Oils, vinegars and sauces'),
        'Olivara',
        'bottle',
        `
        olive|Olijfolie extra vierge|Huile d’olive vierge extra|Extra virgin olive oil|750 ml|8.99|BB||v|hsbm|822 91.3 13.7 0 0 0 0 0
        sunflower|Zonnebloemolie|Huile de tournesol|Sunflower oil|1 L|2.79|CB||v|hs|828 92 10 0 0 0 0 0
        egg|Mayonaise|Mayonnaise|Mayonnaise|500 ml|2.59|DB|EU|g|hsbm|706 77 6.2 1.9 1.5 0 1.1 1.4
        tomato|Tomatenketchup|Ketchup|Tomato ketchup|500 ml|2.19|DA|Y|v|hsbm|102 0.1 0 23.2 22.8 0.8 1.2 1.8
        +bubbles|Sojasaus|Sauce soja|Soy sauce|150 ml|2.19|-B|GS|v|hm|77 0 0 8.2 6.6 0 9.3 16
        +hot-pepper|Mosterd|Moutarde|Mustard|350 g|1.49|DA|U|v|hsbm|152 11 0.7 4.5 3.2 4 7 5.2
        +grapes|Rode wijnazijn|Vinaigre de vin rouge|Red wine vinegar|500 ml|1.29|-A|X|v|hs|22 0 0 0.5 0.5 0 0.1 0.02
        +herb|Groene pesto|Pesto vert|Green pesto|190 g|2.49|DC|MN||hbm|456 46 6.8 6 3 1.8 4.9 2.6`,
      ),
    ],
  },
  {
    id: '1820',
    type: 'Canned',
    name: text('Conserven en soep', 'Conserves et soupes', 'Tins and soup'),
    about: text(
      'Na opening koel bewaren en snel opeten.',
      'Après ouverture, conserver au frais et consommer rapidement.',
      'Once open, keep cool and eat soon.',
    ),
    shelves: [
      shelf(
        '1821',
        text('Groenten in blik', 'Légumes en conserve', 'Tinned vegetables'),
        'Bokaalhof',
        'can',
        `
        tomato|Gepelde tomaten|Tomates pelées|Peeled tomatoes|400 g|0.89|AA||v|hsbm|22 0.2 0 3.5 3.4 1 1.1 0.02
        beans|Kidneybonen|Haricots rouges|Kidney beans|400 g|0.99|AA||v|hsb|104 0.6 0.1 13.5 1 7 7.6 0.4
        beans|Kikkererwten|Pois chiches|Chickpeas|400 g|1.09|AA||v|hsb|121 2.3 0.3 15.4 0.6 6 6.7 0.4
        ear-of-corn|Maïs|Maïs doux|Sweetcorn|285 g|1.19|AA||v|hsbm|80 1.4 0.2 12.3 5 2.9 2.8 0.4
        +coconut|Kokosmelk|Lait de coco|Coconut milk|400 ml|1.89|DC||v|hbm|178 17.5 15.6 3 1.9 0.2 1.6 0.05
        +tomato|Tomatenpuree|Concentré de tomates|Tomato purée|3 x 70 g|0.89|AA||v|hsm|99 0.3 0.1 17 14 3.6 4.7 0.15`,
      ),
      shelf(
        '1822',
        text('Vis in blik', 'Poisson en conserve', 'Tinned fish'),
        'Noordkust',
        'can',
        `
        fish|Tonijn in eigen nat|Thon au naturel|Tuna in brine|150 g|1.99|AC|F||hsm|107 0.7 0.2 0 0 0 25 0.9
        fish|Sardines in olijfolie|Sardines à l’huile d’olive|Sardines in olive oil|125 g|1.79|BB|F||hm|214 13.6 3.1 0 0 0 22.8 0.9`,
      ),
      shelf(
        '1823',
        text('Soep', 'Soupes', 'Soup'),
        'Bokaalhof',
        'carton',
        `
        steaming-bowl|Tomatensoep met balletjes|Soupe de tomates aux boulettes|Tomato soup with meatballs|1 L|2.99|BB|GYM||hsm|43 1.7 0.6 4.7 3.1 0.6 1.9 0.7
        steaming-bowl|Pompoensoep|Soupe au potiron|Pumpkin soup|1 L|2.79|AA|YM|g|hbm|34 1.2 0.3 4.5 2.5 0.9 0.7 0.55`,
      ),
    ],
  },
  {
    id: '1840',
    type: 'ChipsSnacks',
    name: text('Chips en aperitief', 'Chips et apéritif', 'Crisps and snacks'),
    about: text('Voor bij het aperitief.', 'Pour l’apéritif.', 'To go with drinks.'),
    shelves: [
      shelf(
        '1841',
        text('Chips en noten', 'Chips et noix', 'Crisps and nuts'),
        'Knisper',
        'bag',
        `
        potato|Chips zout|Chips au sel|Salted crisps|200 g|1.79|DB||v|hsbm|534 33 3.1 51 0.6 4.6 6.2 1.3
        hot-pepper|Chips paprika|Chips au paprika|Paprika crisps|200 g|1.89|DB|M|g|hsm|526 31.5 3 52 3 4.5 6.3 1.6
        peanuts|Gezouten pinda’s|Cacahuètes salées|Salted peanuts|250 g|1.69|CB|P|v|hsm|616 51 7.5 11 4.6 8.6 25 0.9
        chestnut|Gemengde noten|Mélange de noix|Mixed nuts|200 g|3.99|BC|NP|v|hbm|641 57 6.3 9.4 4.4 7 20.5 0.01
        popcorn|Popcorn zoet|Popcorn sucré|Sweet popcorn|100 g|1.29|DB||v|hm|462 16.5 2 69 28 8.2 6.5 0.02
        pretzel|Zoute koekjes|Biscuits salés|Savoury biscuits|150 g|1.39|DB|GM|g|hsm|464 18 5.6 64 4.6 3.2 9.6 2.2`,
      ),
    ],
  },
  {
    id: '1860',
    type: 'CookiesChocolateCandy',
    name: text(
      'Koeken, chocolade en snoep',
      'Biscuits, chocolat et bonbons',
      'Biscuits, chocolate and sweets',
    ),
    about: text(
      'Om van te genieten, met mate.',
      'À savourer avec modération.',
      'A treat for now and then.',
    ),
    shelves: [
      shelf(
        '1861',
        text('Koeken', 'Biscuits', 'Biscuits'),
        'Speculine',
        'box',
        `
        cookie|Speculaas|Spéculoos|Speculoos|250 g|1.49|EC|GS|v|hsbm|484 19.2 8.4 71 38 1.6 5 0.95
        cookie|Koekjes met chocoladestukjes|Cookies aux pépites|Chocolate chip cookies|225 g|2.29|ED|GMES|g|hsm|497 25 12.8 60 34 3.2 5.9 0.75
        waffle|Suikerwafels|Gaufres au sucre|Sugar waffles|6 st|2.59|EC|GMES|g|hsm|467 23.6 11.6 56 29 1.5 6 0.6
        cupcake|Madeleines|Madeleines|Madeleines|250 g|2.19|EC|GME|g|hm|452 24 12 51 27 1.2 6.2 0.75`,
      ),
      shelf(
        '1862',
        text('Chocolade en snoep', 'Chocolat et bonbons', 'Chocolate and sweets'),
        'Cacaolane',
        'box',
        `
        chocolate-bar|Melkchocolade|Chocolat au lait|Milk chocolate|200 g|2.49|EE|MSN|g|hsbm|541 31.5 19 56 55 1.9 7.4 0.22
        chocolate-bar|Pure chocolade 72 %|Chocolat noir 72 %|Dark chocolate 72%|100 g|1.99|ED|S|v|hbm|572 43 26.5 31 26 11.6 8.8 0.02
        candy|Fruitsnoepjes|Bonbons aux fruits|Fruit sweets|250 g|1.89|EB|||hsm|343 0.2 0.1 78 55 0.2 6 0.07
        lollipop|Lolly’s|Sucettes|Lollipops|200 g|1.79|EB||v|hm|389 0 0 96 71 0 0 0.04`,
      ),
    ],
  },
  {
    id: '1880',
    type: 'Drinks',
    name: text('Dranken', 'Boissons', 'Drinks'),
    about: text('Koel serveren.', 'À servir frais.', 'Serve cool.'),
    shelves: [
      shelf(
        '1881',
        text('Water en frisdrank', 'Eaux et sodas', 'Water and soft drinks'),
        'Bronsprank',
        'bottle',
        `
        droplet|Plat water|Eau plate|Still water|6 x 1.5 L|2.39|AA||v|hsm|0 0 0 0 0 0 0 0.01
        bubbles|Bruisend water|Eau pétillante|Sparkling water|6 x 1 L|2.79|AA||v|hsm|0 0 0 0 0 0 0 0.03
        cup-with-straw|Cola|Cola|Cola|1.5 L +6|1.49|EB||v|hsm|42 0 0 10.6 10.6 0 0 0
        tangerine|Limonade sinaas|Limonade à l’orange|Orange lemonade|1.5 L +6|1.39|EB||v|hsm|39 0 0 9.4 9.2 0 0.1 0.01
        lemon|IJsthee citroen|Thé glacé citron|Lemon iced tea|1.5 L|1.59|DB||v|hsm|28 0 0 6.7 6.7 0 0 0.01`,
      ),
      shelf(
        '1882',
        text('Fruitsap', 'Jus de fruits', 'Fruit juice'),
        'Zonnegaard',
        'carton',
        `
        tangerine|Sinaasappelsap|Jus d’orange|Orange juice|1 L +6|1.99|CB||v|hsbm|43 0.1 0 9 8.6 0.4 0.7 0
        red-apple|Appelsap|Jus de pomme|Apple juice|1 L|1.49|CA||v|hsb|45 0.1 0 10.9 10.4 0.1 0.1 0
        mango|Multivruchtensap|Jus multifruits|Multifruit juice|1 L|1.59|CB||v|hsm|48 0.1 0 11.2 10.6 0.2 0.4 0`,
      ),
      shelf(
        '1883',
        text('Koffie en thee', 'Café et thé', 'Coffee and tea'),
        'Moccavia',
        'bag',
        `
        hot-beverage|Gemalen koffie|Café moulu|Ground coffee|500 g|5.49|-D||v|hsbm
        hot-beverage|Koffiebonen|Café en grains|Coffee beans|1 kg|11.99|-D||v|hbm
        teacup-without-handle|Groene thee|Thé vert|Green tea|20 st|1.69|-A||v|hsbm
        teapot|Kruidenthee|Infusion|Herbal tea|20 st|1.89|-A||v|hbm`,
      ),
      shelf(
        '1884',
        text('Bier', 'Bières', 'Beer'),
        'Sint-Arvel',
        'bottle',
        `
        beer-mug|Pils|Pils|Lager|24 x 25 cl|13.99|-B|G|va|hsm|41 0 0 3.1 0.1 0 0.4 0
        beer-mug|Abdijbier blond|Bière d’abbaye blonde|Blond abbey beer|6 x 33 cl|8.49|-B|G|va|hm|55 0 0 4.4 0.5 0 0.5 0
        clinking-beer-mugs|Pils zonder alcohol|Pils sans alcool|Alcohol-free lager|6 x 25 cl|4.49|-B|G|v|hm|23 0 0 5 2.4 0 0.4 0`,
      ),
    ],
  },
  {
    id: '1900',
    type: 'Wine',
    name: text('Wijn', 'Vins', 'Wine'),
    about: text(
      'Geen verkoop aan minderjarigen.',
      'Vente interdite aux mineurs.',
      'Not for sale to minors.',
    ),
    shelves: [
      shelf(
        '1901',
        text('Wijn en bubbels', 'Vins et bulles', 'Wine and bubbles'),
        'Domaine Belvaux',
        'wine',
        `
        wine-glass|Rode wijn Merlot|Vin rouge Merlot|Merlot red wine|75 cl|5.99|-C|X|va|hbm
        grapes|Witte wijn Chardonnay|Vin blanc Chardonnay|Chardonnay white wine|75 cl|6.49|-C|X|va|hbm
        strawberry|Roséwijn|Vin rosé|Rosé wine|75 cl|4.99|-C|X|va|hsm
        clinking-glasses|Cava brut|Cava brut|Cava brut|75 cl|7.99|-C|X|va|hm`,
      ),
    ],
  },
  {
    id: '1920',
    type: 'Baby',
    name: text('Baby', 'Bébé', 'Baby'),
    about: text('Voor de allerkleinsten.', 'Pour les tout-petits.', 'For the very little ones.'),
    shelves: [
      shelf(
        '1921',
        text('Babyverzorging', 'Soins bébé', 'Baby care'),
        'Pimpelmuis',
        'bag',
        `
        baby-symbol|Luiers maat 4|Langes taille 4|Nappies size 4|44 st|9.99|--||v|hsm
        soap|Vochtige doekjes|Lingettes|Baby wipes|3 x 72 st|3.99|--||v|hsbm`,
      ),
      shelf(
        '1922',
        text('Babyvoeding', 'Alimentation bébé', 'Baby food'),
        'Pimpelmuis',
        'jar',
        `
        carrot|Wortelpuree|Purée de carottes|Carrot purée|2 x 125 g|1.99|AA||v|hbm|30 0.3 0 5 4.4 2.4 0.7 0.08
        red-apple|Fruitpap appel-banaan|Purée pomme-banane|Apple and banana purée|4 x 100 g|2.79|AA||v|hbm|60 0.2 0 13 10.8 1.9 0.5 0`,
      ),
    ],
  },
  {
    id: '1940',
    type: 'BodyCarePerfumery',
    name: text('Verzorging', 'Soins du corps', 'Body care'),
    about: text(
      'Alleen voor uitwendig gebruik.',
      'Usage externe uniquement.',
      'For external use only.',
    ),
    shelves: [
      shelf(
        '1941',
        text('Douche en haar', 'Douche et cheveux', 'Shower and hair'),
        'Sentissa',
        'tube',
        `
        shower|Douchegel|Gel douche|Shower gel|250 ml|2.49|--||v|hsbm
        lotion-bottle|Shampoo|Shampooing|Shampoo|300 ml|3.29|--||v|hsbm
        soap|Handzeep|Savon pour les mains|Hand soap|300 ml|1.89|--||v|hsb
        toothbrush|Tandpasta|Dentifrice|Toothpaste|75 ml|2.19|--||v|hsbm`,
      ),
    ],
  },
  {
    id: '1960',
    type: 'Housekeeping',
    name: text('Huishouden', 'Entretien', 'Household'),
    about: text(
      'Buiten bereik van kinderen bewaren.',
      'Tenir hors de portée des enfants.',
      'Keep away from children.',
    ),
    shelves: [
      shelf(
        '1961',
        text('Wassen en poetsen', 'Lessive et nettoyage', 'Washing and cleaning'),
        'Helderbron',
        'bottle',
        `
        t-shirt|Vloeibaar wasmiddel|Lessive liquide|Liquid detergent|1.5 L|7.99|--||v|hsbm
        sponge|Afwasmiddel|Liquide vaisselle|Washing-up liquid|500 ml|1.59|--||v|hsbm
        broom|Allesreiniger|Nettoyant multi-usage|All-purpose cleaner|1 L|2.29|--||v|hsbm`,
      ),
      shelf(
        '1962',
        text('Papier', 'Papier', 'Paper'),
        'Helderbron',
        'bag',
        `
        roll-of-paper|Toiletpapier|Papier toilette|Toilet paper|12 st|4.99|--||v|hsbm
        roll-of-paper|Keukenrollen|Essuie-tout|Kitchen rolls|4 st|3.29|--||v|hsm`,
      ),
    ],
  },
  {
    id: '1980',
    type: 'Pets',
    name: text('Huisdieren', 'Animaux', 'Pets'),
    about: text(
      'Zet altijd vers water klaar.',
      'Laissez toujours de l’eau fraîche.',
      'Always put out fresh water.',
    ),
    shelves: [
      shelf(
        '1981',
        text('Honden en katten', 'Chiens et chats', 'Dogs and cats'),
        'Snuffelbos',
        'bag',
        `
        dog-face|Hondenbrokken met kip|Croquettes pour chien au poulet|Dog food with chicken|4 kg|9.99|--|||hsm
        cat-face|Kattenbrokken met zalm|Croquettes pour chat au saumon|Cat food with salmon|2 kg|6.49|--|||hsm
        paw-prints|Kattenbakvulling|Litière pour chat|Cat litter|10 L|4.29|--||v|hsm`,
      ),
    ],
  },
];

/** Names of the brands behind the makers' letters; `m` is the shelf's own. */
export const HOUSE_BRANDS = { h: 'Harvel', s: 'Plenko', b: 'Terravi' } as const;

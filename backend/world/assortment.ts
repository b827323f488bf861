import { text, type Text } from './language.ts';

/**
 * What the stores sell. One line is one article:
 * drawing | Dutch | French | English | content | price | nutri-score and eco-score | allergens | diet | who makes it
 *
 * - content: quantity in the pack; "kg" alone is sold by weight, with the weight of one piece behind it
 * - allergens: G gluten, M milk, E eggs, N tree nuts, P peanuts, S soy, F fish, C crustaceans, U mustard, Y celery,
 *   Z sesame, X sulphites, O molluscs
 * - diet: v vegan, g vegetarian, a contains alcohol
 * - makers: h the house brand, s the low-price brand, b the organic brand, m the brand of the shelf
 */
export type Shelf = {
  id: string;
  name: Text;
  /** Brand that leads this shelf. */
  maker: string;
  pack: Pack;
  /** Typical values per 100 g or 100 ml: kcal, fat, saturated, carbohydrates, sugars, fibre, protein, salt. */
  nutrition: readonly number[] | null;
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

export type Department = {
  id: string;
  type: string;
  name: Text;
  /** One sentence that fits every article of the department. */
  about: Text;
  shelves: readonly Shelf[];
};

const shelf = (
  id: string,
  name: Text,
  maker: string,
  pack: Pack,
  nutrition: readonly number[] | null,
  lines: string,
): Shelf => ({ id, name, maker, pack, nutrition, lines });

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
        [54, 0.2, 0, 12, 10, 2, 0.6, 0],
        `
        red-apple|Appel Jonagold|Pomme Jonagold|Jonagold apple|kg 0.2|1.99|AA||v|hb
        green-apple|Appel Granny Smith|Pomme Granny Smith|Granny Smith apple|kg 0.19|2.49|AA||v|h
        pear|Peer Conference|Poire Conférence|Conference pear|kg 0.2|2.19|AA||v|hb
        banana|Bananen|Bananes|Bananas|kg 0.18|1.69|AB||v|hb
        tangerine|Clementines|Clémentines|Clementines|1 kg|2.99|AA||v|hm
        lemon|Citroenen|Citrons|Lemons|4 st|1.89|AA||v|hb
        strawberry|Aardbeien|Fraises|Strawberries|500 g|3.99|AB||v|hm
        blueberries|Blauwe bessen|Myrtilles|Blueberries|250 g|3.49|AB||v|hb
        grapes|Witte druiven zonder pit|Raisins blancs sans pépins|Seedless white grapes|500 g|2.99|AB||v|h
        avocado|Avocado|Avocat|Avocado|2 st|2.39|AC||v|hb
        pineapple|Ananas|Ananas|Pineapple|1 st|2.29|AB||v|h
        kiwi-fruit|Kiwi’s|Kiwis|Kiwis|6 st|2.19|AB||v|hb`,
      ),
      shelf(
        '1677',
        text('Groenten', 'Légumes', 'Vegetables'),
        'Zonnegaard',
        'bag',
        [26, 0.2, 0, 4, 3, 2, 1.4, 0.02],
        `
        tomato|Trostomaten|Tomates en grappe|Vine tomatoes|500 g|1.99|AA||v|hb
        cucumber|Komkommer|Concombre|Cucumber|1 st|0.99|AA||v|hb
        carrot|Wortelen|Carottes|Carrots|1 kg|1.29|AA||v|hsb
        broccoli|Broccoli|Brocoli|Broccoli|500 g|1.79|AA||v|hb
        leafy-green|Veldsla|Mâche|Lamb’s lettuce|150 g|1.89|AA||v|hb
        bell-pepper|Groene paprika|Poivron vert|Green pepper|kg 0.21|3.99|AA||v|hb
        onion|Gele uien|Oignons jaunes|Yellow onions|1 kg|1.19|AA||v|hsb
        garlic|Look|Ail|Garlic|3 st|1.29|AA||v|h
        mushroom|Witte champignons|Champignons de Paris|White mushrooms|250 g|1.29|AA||v|hb
        eggplant|Aubergine|Aubergine|Aubergine|1 st|1.19|AA||v|h
        potato|Vastkokende aardappelen|Pommes de terre à chair ferme|Waxy potatoes|2.5 kg|2.99|AA||v|hsb
        pea-pod|Sugarsnaps|Pois croquants|Sugar snap peas|200 g|2.29|AB||v|h`,
      ),
      shelf(
        '1678',
        text('Salades en kruiden', 'Salades et herbes', 'Salads and herbs'),
        'Zonnegaard',
        'tray',
        [90, 5, 1, 7, 3, 2, 3, 0.6],
        `
        green-salad|Gemengde salade|Salade mélangée|Mixed salad|200 g|1.99|AA||v|hb
        herb|Verse basilicum|Basilic frais|Fresh basil|20 g|1.49|AA||v|hb
        green-salad|Maaltijdsalade met kip|Salade-repas au poulet|Chicken salad bowl|350 g|4.99|BC|GEU||hm
        olive|Gemarineerde olijven|Olives marinées|Marinated olives|180 g|2.79|CB||v|h`,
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
        [248, 2, 0.4, 46, 3, 5, 9, 1.1],
        `
        bread|Wit brood gesneden|Pain blanc tranché|Sliced white bread|800 g|2.19|CA|G|v|hsm
        bread|Volkorenbrood|Pain complet|Wholemeal bread|800 g|2.59|AA|G|v|hbm
        baguette-bread|Stokbrood|Baguette|Baguette|250 g|0.99|CA|G|v|h
        croissant|Botercroissants|Croissants au beurre|Butter croissants|4 st|2.49|EC|GME|g|hm
        bagel|Pistolets|Pistolets|Crusty rolls|6 st|1.79|CA|G|v|h`,
      ),
      shelf(
        '1702',
        text('Ontbijtgranen', 'Céréales', 'Cereals'),
        'Morgenkrok',
        'box',
        [385, 6, 1.2, 68, 12, 8, 10, 0.4],
        `
        bowl-with-spoon|Havermout|Flocons d’avoine|Rolled oats|500 g|1.19|AA|G|v|hsb
        bowl-with-spoon|Muesli met fruit|Muesli aux fruits|Fruit muesli|750 g|3.29|BA|GN|g|hbm
        ear-of-corn|Cornflakes|Corn flakes|Corn flakes|500 g|2.19|BA|G|v|hsm
        chestnut|Krokante granola|Granola croustillant|Crunchy granola|450 g|3.79|CB|GN|g|hbm`,
      ),
      shelf(
        '1703',
        text('Beleg', 'À tartiner', 'Spreads'),
        'Morgenkrok',
        'jar',
        [420, 18, 4, 58, 52, 2, 5, 0.1],
        `
        strawberry|Aardbeienconfituur|Confiture de fraises|Strawberry jam|450 g|2.39|EB||v|hsbm
        honey-pot|Bloemenhoning|Miel de fleurs|Blossom honey|500 g|4.99|DB||g|hb
        chocolate-bar|Chocopasta met hazelnoot|Pâte à tartiner aux noisettes|Hazelnut chocolate spread|400 g|3.49|ED|MNS|g|hsbm
        peanuts|Pindakaas|Beurre de cacahuètes|Peanut butter|350 g|2.99|CC|P|v|hbm`,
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
        [47, 1.6, 1, 4.8, 4.8, 0, 3.4, 0.1],
        `
        glass-of-milk|Halfvolle melk|Lait demi-écrémé|Semi-skimmed milk|1 L|1.09|BB|M|g|hsbm
        glass-of-milk|Volle melk|Lait entier|Whole milk|1 L|1.19|CB|M|g|hbm
        sheaf-of-rice|Haverdrank|Boisson à l’avoine|Oat drink|1 L|1.79|BA|G|v|hbm
        beans|Sojadrank natuur|Boisson au soja nature|Plain soy drink|1 L|1.69|AA|S|v|hbm`,
      ),
      shelf(
        '1722',
        text('Yoghurt en desserts', 'Yaourts et desserts', 'Yoghurt and desserts'),
        'Weidehoeve',
        'tub',
        [78, 3, 2, 9, 8, 0.3, 4, 0.1],
        `
        bowl-with-spoon|Yoghurt natuur|Yaourt nature|Plain yoghurt|500 g|1.39|AB|M|g|hsb
        strawberry|Yoghurt met aardbei|Yaourt à la fraise|Strawberry yoghurt|4 x 125 g|1.99|CB|M|g|hbm
        custard|Vanillepudding|Pudding à la vanille|Vanilla pudding|4 x 100 g|1.79|CC|ME|g|hm
        chocolate-bar|Chocolademousse|Mousse au chocolat|Chocolate mousse|4 x 70 g|2.49|DC|MES|g|hm`,
      ),
      shelf(
        '1723',
        text('Kaas', 'Fromages', 'Cheese'),
        'Abdijhof',
        'tray',
        [356, 28, 18, 0.5, 0.5, 0, 25, 1.8],
        `
        cheese-wedge|Jonge kaas in sneetjes|Fromage jeune en tranches|Young cheese slices|200 g|2.59|DD|M|g|hsbm
        cheese-wedge|Belegen kaas|Fromage affiné|Mature cheese|300 g|4.49|DD|M|g|hm
        fondue|Geraspte emmentaler|Emmental râpé|Grated emmental|200 g|1.99|DD|M|g|hsb
        cheese-wedge|Geitenkaas|Fromage de chèvre|Goat’s cheese|150 g|2.99|DC|M|g|hbm
        cheese-wedge|Mozzarella|Mozzarella|Mozzarella|125 g|0.99|CC|M|g|hsb`,
      ),
      shelf(
        '1724',
        text('Boter en eieren', 'Beurre et œufs', 'Butter and eggs'),
        'Weidehoeve',
        'box',
        [440, 46, 24, 0.7, 0.7, 0, 6, 0.5],
        `
        butter|Roomboter|Beurre|Butter|250 g|2.79|ED|M|g|hsbm
        egg|Vrije-uitloopeieren|Œufs de poules élevées en plein air|Free-range eggs|12 st|3.59|AB|E|g|hb
        pouring-liquid|Kookroom|Crème de cuisson|Cooking cream|200 ml|0.99|DC|M|g|hsm`,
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
        [115, 2, 0.6, 0, 0, 0, 24, 0.2],
        `
        poultry-leg|Kippenbouten|Cuisses de poulet|Chicken legs|kg 0.25|5.99|AC|||hb
        cut-of-meat|Kipfilet|Filet de poulet|Chicken breast|500 g|6.49|AC|||hsb
        poultry-leg|Kalkoenlapje|Escalope de dinde|Turkey escalope|300 g|4.99|AC|||h`,
      ),
      shelf(
        '1742',
        text('Rund en varken', 'Bœuf et porc', 'Beef and pork'),
        'Slagershof',
        'tray',
        [190, 12, 5, 0, 0, 0, 20, 0.2],
        `
        cut-of-meat|Steak|Steak|Steak|kg 0.2|19.99|BE|||hm
        meat-on-bone|Spareribs|Travers de porc|Spare ribs|800 g|8.99|DD|UY||h
        hamburger|Rundsburgers|Hamburgers de bœuf|Beef burgers|4 st|4.99|CE|G||hb
        cut-of-meat|Gemengd gehakt|Haché porc et bœuf|Minced pork and beef|500 g|4.79|CE|||hsb`,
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
        [180, 10, 2, 0, 0, 0, 21, 0.8],
        `
        fish|Zalmfilet|Filet de saumon|Salmon fillet|250 g|6.99|AC|F||hb
        fish|Kabeljauwhaasje|Dos de cabillaud|Cod loin|300 g|8.49|AB|F||h
        shrimp|Gepelde garnalen|Crevettes décortiquées|Peeled shrimps|150 g|6.29|BD|C||hm
        fish|Gerookte zalm|Saumon fumé|Smoked salmon|150 g|5.99|DC|F||hbm`,
      ),
      shelf(
        '1762',
        text('Charcuterie', 'Charcuterie', 'Cooked meats'),
        'Slagershof',
        'tray',
        [160, 8, 3, 1, 0.8, 0, 19, 2],
        `
        bacon|Gekookte ham|Jambon cuit|Cooked ham|150 g|2.59|CC|||hsb
        bacon|Spekblokjes|Lardons|Bacon cubes|2 x 125 g|2.19|ED|||hsm
        hot-dog|Salami|Salami|Salami|150 g|1.99|ED|||hsm`,
      ),
      shelf(
        '1763',
        text('Vegetarisch', 'Végétarien', 'Vegetarian'),
        'Groenhart',
        'tray',
        [190, 9, 1, 11, 1.5, 5, 15, 1.1],
        `
        falafel|Falafel|Falafels|Falafel|200 g|2.99|AA|Z|v|hbm
        beans|Tofu natuur|Tofu nature|Plain tofu|250 g|2.29|AA|S|v|hb
        hamburger|Veggieburger|Burger végétarien|Veggie burger|2 st|2.99|BA|GS|v|hm
        olive|Hummus|Houmous|Hummus|200 g|1.79|BA|Z|v|hbm`,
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
        [210, 8, 3, 26, 3, 2, 9, 1.1],
        `
        pizza|Pizza Margherita|Pizza Margherita|Pizza Margherita|350 g|2.49|CB|GM|g|hsm
        pizza|Pizza met ham|Pizza au jambon|Ham pizza|370 g|2.99|DC|GM||hm
        shallow-pan-of-food|Paella|Paella|Paella|600 g|4.99|BC|CFO||hm
        pie|Lasagne bolognaise|Lasagnes bolognaise|Lasagne bolognese|500 g|3.79|CD|GMEY||hsm`,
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
        [95, 2, 0.3, 15, 2, 4, 3, 0.1],
        `
        french-fries|Verse-stijl frieten|Frites|Chips|1 kg|2.29|BA||v|hsm
        pea-pod|Fijne erwtjes|Petits pois fins|Garden peas|750 g|1.99|AA||v|hsb
        leafy-green|Spinazie in blokjes|Épinards en portions|Spinach portions|750 g|1.89|AA||v|hsb
        blueberries|Rood fruit|Fruits rouges|Mixed berries|500 g|3.99|AB||v|hb`,
      ),
      shelf(
        '1783',
        text('IJs', 'Glaces', 'Ice cream'),
        'IJsvogel',
        'tub',
        [205, 10, 7, 25, 22, 0.5, 3, 0.1],
        `
        ice-cream|Vanille-ijs|Glace vanille|Vanilla ice cream|900 ml|2.99|DC|ME|g|hsbm
        soft-ice-cream|Hoorntjes chocolade|Cornets au chocolat|Chocolate cones|6 st|3.49|EC|GMSN|g|hm
        shaved-ice|Citroensorbet|Sorbet citron|Lemon sorbet|500 ml|2.79|CA||v|hb`,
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
        [355, 1.8, 0.4, 71, 3, 3, 12, 0],
        `
        spaghetti|Spaghetti|Spaghetti|Spaghetti|500 g|1.09|AA|G|v|hsbm
        spaghetti|Volkoren penne|Penne complètes|Wholemeal penne|500 g|1.39|AA|G|v|hbm
        spaghetti|Verse tagliatelle|Tagliatelles fraîches|Fresh tagliatelle|400 g|2.29|AB|GE|g|hm
        cooked-rice|Basmatirijst|Riz basmati|Basmati rice|1 kg|3.19|AB||v|hsbm
        cooked-rice|Risottorijst|Riz à risotto|Risotto rice|500 g|2.49|AB||v|hb
        sheaf-of-rice|Couscous|Couscous|Couscous|500 g|1.49|AA|G|v|hsb`,
      ),
      shelf(
        '1802',
        text('Bakken en kruiden', 'Pâtisserie et épices', 'Baking and spices'),
        'Kruidenier',
        'bag',
        [360, 1, 0.2, 75, 20, 3, 8, 0.1],
        `
        sheaf-of-rice|Tarwebloem|Farine de blé|Wheat flour|1 kg|0.89|AA|G|v|hsb
        candy|Kristalsuiker|Sucre cristallisé|Granulated sugar|1 kg|1.29|EB||v|hs
        salt|Zeezout|Sel marin|Sea salt|500 g|0.79|-A||v|hb
        hot-pepper|Paprikapoeder|Paprika en poudre|Paprika powder|40 g|1.69|-A||v|hbm
        herb|Italiaanse kruiden|Herbes italiennes|Italian herbs|20 g|1.59|-A||v|hbm`,
      ),
      shelf(
        '1803',
        text('Olie, azijn en sauzen', 'Huiles, vinaigres et sauces', 'Oils, vinegars and sauces'),
        'Olivara',
        'bottle',
        [560, 60, 8, 6, 5, 0.5, 1, 1],
        `
        olive|Olijfolie extra vierge|Huile d’olive vierge extra|Extra virgin olive oil|750 ml|8.99|BB||v|hsbm
        sunflower|Zonnebloemolie|Huile de tournesol|Sunflower oil|1 L|2.79|CB||v|hs
        egg|Mayonaise|Mayonnaise|Mayonnaise|500 ml|2.59|DB|EU|g|hsbm
        tomato|Tomatenketchup|Ketchup|Tomato ketchup|500 ml|2.19|DA|Y|v|hsbm`,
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
        [65, 0.6, 0.1, 9, 3, 4, 4, 0.5],
        `
        tomato|Gepelde tomaten|Tomates pelées|Peeled tomatoes|400 g|0.89|AA||v|hsbm
        beans|Kidneybonen|Haricots rouges|Kidney beans|400 g|0.99|AA||v|hsb
        beans|Kikkererwten|Pois chiches|Chickpeas|400 g|1.09|AA||v|hsb
        ear-of-corn|Maïs|Maïs doux|Sweetcorn|285 g|1.19|AA||v|hsbm`,
      ),
      shelf(
        '1822',
        text('Vis in blik', 'Poisson en conserve', 'Tinned fish'),
        'Noordkust',
        'can',
        [160, 7, 1, 0, 0, 0, 25, 0.9],
        `
        fish|Tonijn in eigen nat|Thon au naturel|Tuna in brine|150 g|1.99|AC|F||hsm
        fish|Sardines in olijfolie|Sardines à l’huile d’olive|Sardines in olive oil|125 g|1.79|BB|F||hm`,
      ),
      shelf(
        '1823',
        text('Soep', 'Soupes', 'Soup'),
        'Bokaalhof',
        'carton',
        [38, 1.2, 0.4, 5, 3, 1, 1, 0.6],
        `
        steaming-bowl|Tomatensoep met balletjes|Soupe de tomates aux boulettes|Tomato soup with meatballs|1 L|2.99|BB|GYM||hsm
        steaming-bowl|Pompoensoep|Soupe au potiron|Pumpkin soup|1 L|2.79|AA|YM|g|hbm`,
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
        [530, 32, 4, 50, 2, 4, 7, 1.2],
        `
        potato|Chips zout|Chips au sel|Salted crisps|200 g|1.79|DB||v|hsbm
        hot-pepper|Chips paprika|Chips au paprika|Paprika crisps|200 g|1.89|DB|M|g|hsm
        peanuts|Gezouten pinda’s|Cacahuètes salées|Salted peanuts|250 g|1.69|CB|P|v|hsm
        chestnut|Gemengde noten|Mélange de noix|Mixed nuts|200 g|3.99|BC|NP|v|hbm
        popcorn|Popcorn zoet|Popcorn sucré|Sweet popcorn|100 g|1.29|DB||v|hm
        pretzel|Zoute koekjes|Biscuits salés|Savoury biscuits|150 g|1.39|DB|GM|g|hsm`,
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
        [475, 20, 10, 66, 32, 3, 6, 0.6],
        `
        cookie|Speculaas|Spéculoos|Speculoos|250 g|1.49|EC|GS|v|hsbm
        cookie|Koekjes met chocoladestukjes|Cookies aux pépites|Chocolate chip cookies|225 g|2.29|ED|GMES|g|hsm
        waffle|Suikerwafels|Gaufres au sucre|Sugar waffles|6 st|2.59|EC|GMES|g|hsm
        cupcake|Madeleines|Madeleines|Madeleines|250 g|2.19|EC|GME|g|hm`,
      ),
      shelf(
        '1862',
        text('Chocolade en snoep', 'Chocolat et bonbons', 'Chocolate and sweets'),
        'Cacaolane',
        'box',
        [545, 33, 20, 54, 50, 3, 7, 0.1],
        `
        chocolate-bar|Melkchocolade|Chocolat au lait|Milk chocolate|200 g|2.49|EE|MSN|g|hsbm
        chocolate-bar|Pure chocolade 72 %|Chocolat noir 72 %|Dark chocolate 72%|100 g|1.99|ED|S|v|hbm
        candy|Fruitsnoepjes|Bonbons aux fruits|Fruit sweets|250 g|1.89|EB|||hsm
        lollipop|Lolly’s|Sucettes|Lollipops|200 g|1.79|EB||v|hm`,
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
        [18, 0, 0, 4.4, 4.4, 0, 0, 0.01],
        `
        droplet|Plat water|Eau plate|Still water|6 x 1.5 L|2.39|AA||v|hsm
        bubbles|Bruisend water|Eau pétillante|Sparkling water|6 x 1 L|2.79|AA||v|hsm
        cup-with-straw|Cola|Cola|Cola|1.5 L|1.49|EB||v|hsm
        tangerine|Limonade sinaas|Limonade à l’orange|Orange lemonade|1.5 L|1.39|EB||v|hsm
        lemon|IJsthee citroen|Thé glacé citron|Lemon iced tea|1.5 L|1.59|DB||v|hsm`,
      ),
      shelf(
        '1882',
        text('Fruitsap', 'Jus de fruits', 'Fruit juice'),
        'Zonnegaard',
        'carton',
        [44, 0.1, 0, 10, 9, 0.3, 0.6, 0],
        `
        tangerine|Sinaasappelsap|Jus d’orange|Orange juice|1 L|1.99|CB||v|hsbm
        red-apple|Appelsap|Jus de pomme|Apple juice|1 L|1.49|CA||v|hsb
        mango|Multivruchtensap|Jus multifruits|Multifruit juice|1 L|1.59|CB||v|hsm`,
      ),
      shelf(
        '1883',
        text('Koffie en thee', 'Café et thé', 'Coffee and tea'),
        'Moccavia',
        'bag',
        null,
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
        [42, 0, 0, 3, 0.2, 0, 0.4, 0],
        `
        beer-mug|Pils|Pils|Lager|24 x 25 cl|13.99|-B|G|va|hsm
        beer-mug|Abdijbier blond|Bière d’abbaye blonde|Blond abbey beer|6 x 33 cl|8.49|-B|G|va|hm
        clinking-beer-mugs|Pils zonder alcohol|Pils sans alcool|Alcohol-free lager|6 x 25 cl|4.49|-B|G|v|hm`,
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
        null,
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
        null,
        `
        baby-symbol|Luiers maat 4|Langes taille 4|Nappies size 4|44 st|9.99|--||v|hsm
        soap|Vochtige doekjes|Lingettes|Baby wipes|3 x 72 st|3.99|--||v|hsbm`,
      ),
      shelf(
        '1922',
        text('Babyvoeding', 'Alimentation bébé', 'Baby food'),
        'Pimpelmuis',
        'jar',
        [55, 0.5, 0.1, 10, 8, 2, 1, 0.02],
        `
        carrot|Wortelpuree|Purée de carottes|Carrot purée|2 x 125 g|1.99|AA||v|hbm
        red-apple|Fruitpap appel-banaan|Purée pomme-banane|Apple and banana purée|4 x 100 g|2.79|AA||v|hbm`,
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
        null,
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
        null,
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
        null,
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
        null,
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

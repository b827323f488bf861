import { fireEvent, render, screen } from '@testing-library/react';
import { OrderUnit, PromotionLimitUnit, Unit } from '@/api/schema/enums';
import { showLanguage } from '@/i18n/engine';
import { generatePromotionLines } from '../../domain/promotionLines';
import { makePromotion } from '../../domain/testPromotion';
import { ProductTilePromotions } from './ProductTilePromotions';
import { Promotions } from './Promotions';

beforeAll(() => showLanguage('en'));

const TIERS = [makePromotion(), makePromotion({ promotionValue: '20%', minQuantity: 4 })];
const COMBINABLE = TIERS.map((line) => ({ ...line, hasMultipleProducts: true, maxQuantity: 6 }));
const PRODUCT = { id: '1' };
const PRICE2 = { price: 1.99, unit: Unit.Piece, minQuantity: 3 };

test('a button fills up to its tier, and gives way to a check once it is reached', () => {
  const onPress = jest.fn();
  render(
    <Promotions
      promotions={TIERS}
      product={PRODUCT}
      orderUnit={OrderUnit.Piece}
      quantity={3}
      handlePromotionButtonPressed={onPress}
    />,
  );
  expect(screen.getByRole('button', { name: 'Discount reached' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '+ 1 St.' }));
  expect(onPress).toHaveBeenCalledWith(4, OrderUnit.Piece);
});

test('what is missing is told without the noise of calculating', () => {
  render(
    <Promotions
      promotions={[makePromotion({ minQuantity: 0.8 })]}
      product={PRODUCT}
      orderUnit={OrderUnit.Weight}
      quantity={0.1 + 0.2}
      handlePromotionButtonPressed={jest.fn()}
    />,
  );
  expect(screen.getByRole('button', { name: '+ 0,5 Kg' })).toBeTruthy();
});

test('euros are not compared with pieces', () => {
  render(
    <Promotions
      promotions={[makePromotion({ minQuantity: 20, promotionUnit: PromotionLimitUnit.Amount })]}
      product={PRODUCT}
      orderUnit={OrderUnit.Piece}
      quantity={25}
      handlePromotionButtonPressed={jest.fn()}
    />,
  );
  expect(screen.getByText('from 20 euro')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('promotions over several products lead to all of them', () => {
  const onPress = jest.fn();
  const { container } = render(
    <Promotions
      promotions={generatePromotionLines({ price2: PRICE2, promotions: COMBINABLE })}
      product={PRODUCT}
      orderUnit={OrderUnit.Piece}
      handlePromotionButtonPressed={jest.fn()}
      onPressCombinablePromo={onPress}
    />,
  );
  expect(container.textContent).toContain('€\u00a01,99/Piecefrom 3 Pieces');
  fireEvent.click(screen.getByRole('button', { name: 'Combine as you wish' }));
  expect(onPress).toHaveBeenCalledWith('1');
});

test.each([
  ['two lines leave no room for the second price', TIERS, '- 10%from 2 Pieces- 20%from 4 Pieces'],
  ['one does', TIERS.slice(1), '- 20%from 4 Pieces€\u00a01,99/st.from 3 Pieces'],
  [
    'a group says how far it goes',
    COMBINABLE,
    '- 10%from 2 Pieces- 20%from 4 PiecesCombine as you wish (to 6 Pieces)',
  ],
])('on a tile %s', (_, promotions, text) => {
  const { container } = render(
    <ProductTilePromotions isHorizontal promotions={promotions} price2={PRICE2} />,
  );
  expect(container.textContent).toBe(text);
});

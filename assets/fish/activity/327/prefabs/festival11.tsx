/*
 * Lays out the shop of activity 327, with a shelf of goods on the left and a shopping cart on the
 * right. The main script gets one template for each side and the layout nodes they belong in, and
 * both layouts start empty. Clicks on a tile or a cart row go to the script on that item, while
 * buying, rules and closing go to the main script.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Icon,
  LEFT,
  Outlined,
  PriceButton,
  SignButton,
  Text,
  Title,
} from '@game/assets/theme';
import { Activity327Main } from '@game/client/handle/layerScript/Activity/327/Activity327Main';
import { Activity327ShopItem } from '@game/client/handle/layerScript/Activity/327/Activity327ShopItem';
import { Activity327ShoppingCart } from '@game/client/handle/layerScript/Activity/327/Activity327ShoppingCart';
import { call, type Pair } from '@game/engine';
import { Figure, HubTime } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Sets the shelf's width too: 5 * 128 + 4 * 8 = 672, which leaves 32 on each side of the 736 wide
 * frame. Three rows are 436 high and reach from 188 down to -248, just above the tips at -269.
 */
const GOODS_SIZE: Pair = [128, 140];
/**
 * With gaps of 6, five rows run from 150 down to -174 and stay clear of the totals at -202.
 */
const CART_ROW: Pair = [330, 60];

/**
 * Template for a tile. The whole tile is the button, so a click anywhere on it reaches onClick of
 * its own script. Icon is given no name, so p_iconSp relies on the one it gives itself.
 */
const goods = (
  <button
    name="goods"
    spriteFrame={`${look}/res/goods`}
    size={GOODS_SIZE}
    onClick={call(Activity327ShopItem, 'onClick')}
  >
    <Activity327ShopItem p_nameLb="name" p_iconSp="icon" p_priceLb="price" p_numLb="num" />
    <Text name="name" fontSize={20} size={[118, 26]} at={[0, 56]} />
    <Icon side={66} at={[0, 8]} />
    <Outlined name="num" fontSize={22} at={[28, -20]} />
    <sprite spriteFrame="theme/button-gold" size={[112, 34]} at={[0, -52]}>
      <Text name="price" fontSize={20} size={[100, 28]} at={[0, 2]} />
    </sprite>
  </button>
);

/**
 * Template for a cart row, packed tightly: name from -98 to 32, ticket from 37 to 67, price from
 * 70 to 122, then the close button up to 162 of the 165 available. Widening one part pushes it
 * into the next.
 */
const inCart = (
  <sprite name="inCart" spriteFrame={`${look}/res/inCart`} size={CART_ROW}>
    <Activity327ShoppingCart p_nameLb="name" p_iconSp="icon" p_priceLb="price" />
    <button name="prop" size={[60, 60]} at={[-132, 0]} onClick={call(Activity327ShoppingCart, 'onPropClick')}>
      <Icon side={50} />
    </button>
    <Text name="name" fontSize={20} anchor={LEFT} size={[130, 30]} at={[-98, 0]} />
    <Icon name="ticket" picture="theme/ticket" side={30} at={[52, 0]} />
    <Text name="price" fontSize={22} color={colors.bad} anchor={LEFT} size={[52, 30]} at={[70, 0]} />
    <SignButton sign="close" side={40} at={[142, 0]} onClick={call(Activity327ShoppingCart, 'onCloseClick')} />
  </sprite>
);

/**
 * Both layouts are anchored at their top edge, so they grow downwards as items are added. The path
 * buy/price reaches the label inside the buy button. The faint figure comes before the cart layout
 * so that rows lie over it.
 */
export default (
  <node name="festival11">
    <Activity327Main
      p_leftPre={goods}
      p_rightPre={inCart}
      p_timeTips="actTime"
      p_tips="tips"
      p_priceLb="total"
      p_payPriceLb="buy/price"
      p_priceTipsLb="discount"
      p_leftShopNode="shelf"
      p_rightShoppingCartNode="cart"
    />
    <blocker name="bg" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[440, 96]} at={[-312, 264]} />
      <HubTime />
      <sprite name="shelfFrame" spriteFrame={`${look}/look/frame`} size={[736, 534]} at={[-180, -46]} />
      <layout
        name="shelf"
        type="grid"
        gap={8}
        anchor={[0.5, 1]}
        size={[5 * GOODS_SIZE[0] + 4 * 8, 0]}
        at={[-180, 188]}
      />
      <Outlined name="tips" fontSize={20} at={[-180, -269]} />
      <sprite name="cartFrame" spriteFrame={`${look}/look/frame`} size={[386, 534]} at={[370, -46]} />
      <Title text="购物车" fontSize={32} at={[370, 176]} />
      <Figure look={look} at={[370, 0]} scale={0.72} opacity={90} />
      <layout name="cart" type="column" gap={6} anchor={[0.5, 1]} at={[370, 150]} />
      <Title name="discount" fontSize={26} at={[290, -202]} />
      <Outlined name="total" text="0点券" fontSize={26} at={[462, -202]} />
      <PriceButton
        name="buy"
        tone="go"
        icon="theme/ticket"
        text="0购买"
        size={[300, 64]}
        at={[370, -252]}
        onClick={call(Activity327Main, 'onClickBuy')}
      />
      <SignButton name="help" sign="help" at={[440, 272]} onClick={call(Activity327Main, 'onRule')} />
      <CloseButton name="close" at={[520, 272]} onClick={call(Activity327Main, 'onClose')} />
    </blocker>
  </node>
);

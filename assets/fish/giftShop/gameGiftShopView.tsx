/*
 * Lays out the in-room gift shop: a held crystals pill, pages of gifts, an order panel and a tip.
 * The Shop script gets the page and the gift cell as templates and the rest as node paths, so
 * renaming a node here means changing the matching string. Gifts are paid for in crystals, hence
 * the same icon on the balance and on the order's price.
 */
import { colors, Outlined, Panel, panelSizes, paperOf, Pill, Text } from '@game/assets/theme';
import { gameGiftShopView as Shop } from '@game/client/handle/layerScript/giftShop/webShop/gameGiftShopView';
import { call, type Pair } from '@game/engine';
import { CellPage, GiftCell, Pages } from './parts/catalogue';
import { ORDER_NODES, OrderPanel } from './parts/order';
import { ART, ICONS } from './parts/stall';

/**
 * Sizes both the page template and the pager, which must agree for a page to fill the view. Three
 * cells of 270 take 810 of the 842 width.
 */
const PAGE: Pair = [842, 372];
const PAPER = paperOf(panelSizes.large);

/**
 * The price pill is handed to OrderPanel from here, and price/value reaches the text inside it.
 * The tip comes last so that it draws over the order panel; it starts hidden, and a click on it
 * calls onClickHideTipNode.
 */
export default (
  <node name="gameGiftShopView">
    <Shop
      {...ORDER_NODES}
      greenDiaLab="crystals/value"
      pagePre={<CellPage size={PAGE} />}
      propPre={<GiftCell size={[270, 360]} />}
      exchangePropCnt="price/value"
      tipNode="tip"
      tipLab="tip/text"
    />
    <Panel title="礼品商城" onClose={call(Shop, 'closeClick')} />
    <Pill name="crystals" icon={ICONS.crystals} width={170} at={[-348, 250]} />
    <node name="mainNode" at={PAPER.at}>
      <Text text="您的水晶礼券可以兑换这些礼品" color={colors.faded} at={[0, 204]} />
      <Pages name="mainPage" size={PAGE} at={[0, -8]} />
    </node>
    <OrderPanel inRoom at={PAPER.at} price={<Pill name="price" icon={ICONS.crystals} width={140} at={[0, -142]} />} />
    <button
      name="tip"
      spriteFrame={`${ART}bubble`}
      size={[620, 48]}
      at={[0, -258]}
      active={false}
      onClick={call(Shop, 'onClickHideTipNode')}
    >
      <Outlined name="text" color={colors.gold} size={[590, 36]} />
    </button>
  </node>
);

/*
 * Builds the two wing pages of the shop, wingPage and exchangePage, from one set of parts. Each
 * root mounts GearButtons, whose methods the state and buy buttons call, and a view that gets
 * NODES, a map from its properties to node names. Shelves lays out the page's own details, and
 * Card is the item template handed to it. The names in STATES, OFFERS and INFO are used both for
 * the nodes and for the lookups, so a rename has to go through those constants and the tree
 * together.
 */
import { Caption, colors, Icon, Outlined, TextButton } from '@game/assets/theme';
import { GearButtons } from '@game/client/handle/Game/wing/shop/GearButtons';
import { WingExchangeItem } from '@game/client/handle/Game/wing/shop/WingExchangeItem';
import { WingExchangeView } from '@game/client/handle/Game/wing/shop/WingExchangeView';
import { WingWingItem } from '@game/client/handle/Game/wing/shop/WingWingItem';
import { WingWingView } from '@game/client/handle/Game/wing/shop/WingWingView';
import { call, type Element, type Pair } from '@game/engine';
import { ACTION_Y, GEAR_ITEM_NODES, GEAR_PAGE_NODES, GearCard, GearShelves, rowButton, SHOWCASE_HEIGHT } from './gear';
import { Captioned, DeadButton, Pedestal, Price, SHOP } from './pieces';

/**
 * These are node names, used bare inside a card and with a "details/" prefix on the page. Their
 * order is passed on through p_btnAry.
 */
const STATES = ['buy', 'exchange', 'get', 'vip', 'use', 'inUse', 'cancelUse'];
const OFFERS = ['offer0', 'offer1', 'offer2'];
/**
 * Each key names the node of a text and each value is its caption, so p_infoLbAry and the drawn
 * rows keep the same order.
 */
const INFO = { buffer: '加成', skillDesc: '技能', getFrom: '来源' };

/**
 * "buy" and "inUse" have no entry: a card's buy button gets its handler in Card, and "inUse" is a
 * dead button. The `as const` keeps the method names as literals instead of plain strings.
 */
const HANDLERS = {
  exchange: 'onClickExchange',
  get: 'onClickGet',
  vip: 'onClickVip',
  use: 'onClickUse',
  cancelUse: 'onClickCancelUse',
} as const;

/** The buttons of all states but buying. */
function StateButtons(place: { size: Pair; at: Pair }) {
  // For example, state('vip') gives the name "vip", the shared size and place, and a call to
  // onClickVip. Since the place is shared, two state buttons shown at once would cover each other.
  const state = (name: keyof typeof HANDLERS) => ({ name, ...place, onClick: call(GearButtons, HANDLERS[name]) });
  return (
    <>
      <TextButton {...state('exchange')} tone="purple" text="兑换" />
      <TextButton {...state('get')} tone="blue" text="活动获得" />
      <TextButton {...state('vip')} tone="blue">
        <Icon name="vipLevel" size={[70, 36]} at={[-28, 3]} />
        <Caption tone="blue" text="专属" at={[34, 3]} />
      </TextButton>
      <TextButton {...state('use')} text="使用" />
      <DeadButton name="inUse" text="使用中" {...place} />
      <TextButton {...state('cancelUse')} tone="red" text="卸下" />
    </>
  );
}

/**
 * A height goes both to the card and to rowButton, so that the buttons follow the card's size. Any
 * other item component must fit the type of WingWingItem.
 */
type CardProps = { Item: typeof WingWingItem; height?: number; children: Element };

/** Its child is the "wingIcon". */
const Card = ({ Item, height, children }: CardProps) => (
  <GearCard height={height}>
    <Item {...GEAR_ITEM_NODES} p_wingIcon="wingIcon" p_btnAry={STATES} p_btnBuyIcon="ly/icon" p_btnVip="vipLevel" />
    {children}
    <TextButton name="buy" tone="gold" {...rowButton(height)} onClick={call(GearButtons, 'onClickBuy')}>
      <Price height={46} hasTerm />
    </TextButton>
    <StateButtons {...rowButton(height)} />
  </GearCard>
);

/**
 * "dayNode" and "never" stand at the same spot, so showing both would print one over the other.
 * The price has an "lb" of its own, so that name alone does not tell the two texts apart.
 */
const Offer = ({ name }: { name: string }) => (
  <TextButton name={name} tone="gold" size={[98, 50]} at={[0, -8]}>
    <node name="dayNode" at={[0, 41]}>
      <Outlined name="lb" fontSize={20} />
    </node>
    <Outlined name="never" text="永久" color={colors.gold} fontSize={20} at={[0, 41]} />
    <Price height={44} />
  </TextButton>
);

/**
 * The spread comes first, so an entry below replaces a shared one of the same name. The "details/"
 * prefix tells the page's buttons from those of the same name in the cards: "use" becomes
 * "details/use".
 */
const NODES = {
  ...GEAR_PAGE_NODES,
  p_wingIcon: 'shownWing',
  p_descLb: 'desc',
  p_bufferLb: 'buffer',
  p_skillDescLb: 'skillDesc',
  p_getFromLb: 'getFrom',
  p_infoLbAry: Object.keys(INFO),
  p_btnAry: STATES.map(state => `details/${state}`),
  p_vipSp: 'details/vip/vipLevel',
  p_btnPriceAry: OFFERS,
};

/**
 * Three offers of 98 without a gap make a row 294 wide, just under the 300 of the description. The
 * row and the state buttons share the action spot, four units apart.
 */
const Shelves = ({ card }: { card: Element }) => (
  <GearShelves card={card} nameY={66} stageY={165}>
    <node name="shownWing" at={[0, 152]} scale={1.75} />
    <Outlined name="desc" color="#c8bcff" fontSize={20} size={[300, 26]} at={[0, 30]} />
    {Object.entries(INFO).map(([label, caption]) => (
      <Captioned caption={caption} label={label} box={[252, 0]} at={[-150, 10]} />
    ))}
    <layout name="buy" gap={0} at={[0, ACTION_Y - 4]}>
      {OFFERS.map(name => (
        <Offer name={name} />
      ))}
    </layout>
    <StateButtons size={[180, 54]} at={[0, ACTION_Y]} />
  </GearShelves>
);

/**
 * No height is given here, so GearCard and rowButton both receive undefined.
 */
export const WingsPage = () => (
  <node name="wingPage">
    <GearButtons />
    <WingWingView {...NODES} />
    <Shelves
      card={
        <Card Item={WingWingItem}>
          <node name="wingIcon" at={[0, 2]} scale={1.2} />
        </Card>
      }
    />
  </node>
);

/**
 * The wing comes after the pedestal and the light, so that it is drawn in front of them.
 */
export const ExchangePage = () => (
  <node name="exchangePage">
    <GearButtons />
    <WingExchangeView {...NODES} />
    <Shelves
      card={
        <Card Item={WingExchangeItem} height={SHOWCASE_HEIGHT}>
          <Pedestal at={[0, -136]} scale={0.74} />
          <sprite spriteFrame={`${SHOP}risingLight`} at={[0, 26]} />
          <node name="wingIcon" at={[0, 44]} scale={1.5} />
        </Card>
      }
    />
  </node>
);

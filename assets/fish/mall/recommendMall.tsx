/*
 * Lays out the mall with a row of tabs, a shelf of goods, and buttons for the recharge history and
 * order replenishing. MallLayerScript receives the node names plus three templates: a bean card, a
 * prop card and a page to hold cards. The scrolling row and the paged prop shop share one place on
 * the shelf. Both kinds of card are built on the same Item, whose node names their scripts rely
 * on.
 */
import {
  Caption,
  Card,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Paper,
  Pill,
  PriceShine,
  Rays,
  Tab,
  TextButton,
  Title,
  type ToneName,
} from '@game/assets/theme';
import { MallLayerScript } from '@game/client/handle/layerScript/mall/recommend/MallLayerScript';
import { MallLuckyBeanItemScript } from '@game/client/handle/layerScript/mall/recommend/MallLuckyBeanItemScript';
import { MallPropItemScript } from '@game/client/handle/layerScript/mall/recommend/MallPropItemScript';
import { MallPropPageScript } from '@game/client/handle/layerScript/mall/recommend/MallPropPageScript';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { PropId } from '@game/common/data/props';
import { call, type HandlerCall, type Children } from '@game/engine';
import { ChargeRecordsOverlay } from './parts/ChargeRecordsOverlay';
import { Sticker, VipSticker } from './parts/Sticker';

/**
 * The paper, the prop shop and its page template share this size, so a change moves them together.
 * The scrolling row reuses just the position and the height figure, which it writes out itself.
 */
const SHELF = { size: [1000, 356], at: [0, -22] } as const;
/**
 * Maps the props common to both item scripts to node names inside Item; renaming a node there
 * means changing it here.
 */
const SHARED_PARTS = {
  nameLab: 'name',
  priceLab: 'price',
  iconSp: 'picture',
  itemBtn: 'buy',
  p_giftIconNode: 'coupon',
};
/**
 * The great value, often bought, new and hot stickers share this corner, so two shown at once on a
 * card would overlap.
 */
const MARK = { angle: 14, at: [-70, 92] } as const;

/**
 * The names are repeated in the button props of MallLayerScript. The type reaches onClickTab as a
 * string, since it is put through a template literal.
 */
const TABS = [
  { name: 'recommendTab', text: '推荐', type: MALLVIEWNAME.Recommon },
  { name: 'scoreTab', text: '幸运豆', type: MALLVIEWNAME.Score },
  { name: 'propTab', text: '道具', type: MALLVIEWNAME.Prop },
  { name: 'giftTab', text: '点券', type: MALLVIEWNAME.Gift },
];

/**
 * The children come last, so the stickers a caller adds are drawn above the shared parts. The
 * caller's script is one of these children too, which puts it on the same card as the nodes it
 * names.
 */
const Item = ({ tone, onBuy, children }: { tone: ToneName; onBuy: HandlerCall; children: Children }) => (
  <Card tone={tone} size={[226, 320]}>
    <Rays name="shine" size={[200, 200]} at={[0, 40]} active={false} />
    <Icon name="picture" side={128} at={[0, 42]} />
    <Title name="name" fontSize={26} size={[200, 34]} at={[0, 132]} />
    <Outlined name="amount" fontSize={20} wrap size={[196, 50]} at={[0, -58]} />
    <TextButton name="buy" tone="gold" size={[176, 56]} at={[0, -116]} onClick={onBuy}>
      <PriceShine size={[176, 56]} />
      <layout gap={5} at={[0, 3]}>
        <Icon name="coupon" picture="theme/ticket" side={32} />
        <Caption name="price" tone="gold" fontSize={26} size={[84, 36]} />
      </layout>
    </TextButton>
    <Sticker name="greatValue" tone="gold" text="超值" {...MARK} />
    {children}
  </Card>
);

/**
 * The corner plates are named from index + 1, giving corner1 to corner3 in orange, red and purple.
 * They carry no text of their own; the "extra" label lies over them at y -15, which is the plate's
 * -18 plus the 3 that Sticker uses for its captions. The bonus title takes the same spot.
 */
const BeanItem = () => (
  <Item tone="blue" onBuy={call(MallLuckyBeanItemScript, 'onClickItem')}>
    <MallLuckyBeanItemScript
      {...SHARED_PARTS}
      sendLab="extra"
      cnt1Lab="amount"
      sendRPCntLab="bags/count"
      p_jcLabel="bonus"
      chaoZhiSp="greatValue"
      changGouSp="often"
      matchCardSp="matchCard"
      corner1Sp="corner1"
      corner2Sp="corner2"
      corner3Sp="corner3"
      sendRedPackNode="bags"
      p_newRecommendIcon="new"
      p_jcNode="artifacts"
      p_animAry={['shine']}
    />
    <Sticker name="often" tone="go" text="常购" {...MARK} />
    <Sticker name="new" tone="red" text="推荐" {...MARK} />
    {(['orange', 'red', 'purple'] as const).map((tone, index) => (
      <Sticker name={`corner${index + 1}`} tone={tone} width={140} at={[0, -18]} />
    ))}
    <Outlined name="extra" fontSize={18} at={[0, -15]} active={false} />
    <Icon name="bags" picture="fish/mall/res/luckyBag" side={40} at={[80, 84]} active={false}>
      <Outlined name="count" fontSize={18} at={[4, -20]} />
    </Icon>
    <Icon name="matchCard" picture={`fish/bag/icon/${PropId.MATCH_CARD}`} at={[80, 28]} active={false} />
    <node name="artifacts" at={[-70, 36]} />
    <Title name="bonus" fontSize={20} at={[0, -18]} active={false} />
  </Item>
);

/**
 * The label that shows the amount on a bean card holds the description here.
 */
const PropItem = () => (
  <Item tone="purple" onBuy={call(MallPropItemScript, 'onClickBtn')}>
    <MallPropItemScript {...SHARED_PARTS} descLab="amount" flagCZSp="greatValue" flagHotSp="hot" vipMark="vip" />
    <Sticker name="hot" tone="red" text="热卖" {...MARK} />
    <VipSticker at={[64, 92]} />
  </Item>
);

/**
 * Four cards fill a page exactly: 4 × 226 plus 3 gaps of 16 is 952, running from -476 to 476. A
 * fifth would run off the page, which is 1000 wide.
 */
const PropPage = () => (
  <node name="page" size={SHELF.size}>
    <MallPropPageScript layout="items" />
    <layout name="items" gap={16} anchor={LEFT} at={[-476, 6]} />
  </node>
);

/**
 * The row starts visible and the prop shop hidden. The panel's own paper is turned off because the
 * shelf paper is placed separately, after the tabs. The page dots sit at -206 within the shop, so
 * at -228 overall, below the shelf and level with the bottom buttons. The history overlay stays
 * last to cover everything else.
 */
export default (
  <node name="recommendMall">
    <MallLayerScript
      recommendBtn="recommendTab"
      scoreBtn="scoreTab"
      propBtn="propTab"
      giftBtn="giftTab"
      handGetBtn="replenish"
      scoreLab="pill/value"
      recommendScro="row"
      recommendLay="row/view/content"
      propPage="propShop"
      records="chargeRecords"
      luckyBeanItem={<BeanItem />}
      mallPropItem={<PropItem />}
      mallPropPage={<PropPage />}
    />
    <Panel title="商城" size={[1040, 560]} paper={false} onClose={call(MallLayerScript, 'onClickClose')} />
    <layout name="checkBoxLayout" gap={8} anchor={LEFT} at={[-470, 184]}>
      {TABS.map(({ name, text, type }) => (
        <Tab name={name} text={text} kind="top" onClick={call(MallLayerScript, 'onClickTab', `${type}`)} />
      ))}
    </layout>
    <Pill width={230} at={[374, 186]} />
    <Paper {...SHELF} />
    <scrollView name="row" direction="horizontal" size={[984, 356]} at={SHELF.at}>
      <layout name="content" gap={12} padding={8} />
    </scrollView>
    <pageView name="propShop" {...SHELF} active={false}>
      <pageIndicator spriteFrame="theme/radio" currentFrame="theme/bead" dotSize={18} gap={10} at={[0, -206]} />
    </pageView>
    <sprite name="finger" spriteFrame="fish/mall/res/finger" at={[-250, -4]} active={false} />
    <TextButton
      name="history"
      text="充值记录"
      tone="blue"
      size={[150, 48]}
      at={[-420, -234]}
      onClick={call(MallLayerScript, 'onClickHistory')}
    />
    <TextButton
      name="replenish"
      text="补单"
      tone="blue"
      size={[150, 48]}
      at={[420, -234]}
      onClick={call(MallLayerScript, 'onClickHandGet')}
    />
    <ChargeRecordsOverlay appends />
  </node>
);

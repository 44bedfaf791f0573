/*
 * Lays out the shop with separate pages for gifts, fragments and records. The tabs on the bar call
 * GiftLayerScript, which holds the paths of the lists, the templates for pages, cells and rows,
 * and the nodes of the order panel. Gifts are further split by category, and fragments have a card
 * with a script of its own. The four page nodes, counting the one for a closed shop, start
 * inactive, so the paper area is empty until one is switched on.
 */
import { tones } from '@game/assets/art';
import {
  Card,
  Divider,
  Glow,
  Icon,
  Outlined,
  Paper,
  Paragraph,
  Pill,
  Rich,
  SignButton,
  Tab,
  Tabs,
  Text,
  TextButton,
} from '@game/assets/theme';
import { FragmentItemScript } from '@game/client/handle/layerScript/giftShop/webShop/FragmentItemScript';
import { GiftLayerScript } from '@game/client/handle/layerScript/giftShop/webShop/GiftLayerScript';
import { call, type Pair } from '@game/engine';
import { CellPage, GiftCell, Pages } from './parts/catalogue';
import { ORDER_NODES, OrderPanel } from './parts/order';
import { OrderHeadings, OrderRow, RECORD_AREA } from './parts/records';
import { BAR_Y, COLUMN_X, ICONS, NARROW_PAPER, Nothing, Sheet, Stall, WIDE_PAPER } from './parts/stall';

/**
 * The index names the category's button, tab0 to tab4, and goes to onClickMainNodeBtn as a string,
 * so the order here is part of what the script receives.
 */
const CATEGORIES = ['全部', '话费', '卡券', '实物', '道具'];
/**
 * Four cells of 205 take 820 of the width and two rows take 410 of the height. The same size goes
 * to the page template and to the pager.
 */
const GIFT_PAGE: Pair = [862, 432];
/**
 * Wider than the gift page because no category column stands beside it. Four cards of 245 take 980
 * of the 1022, in a single row.
 */
const FRAGMENT_PAGE: Pair = [1022, 426];

/** They stand far enough apart for the hosts that move each of them by a distance of its own. */
const TABS = [
  { name: 'giftBtn', text: '礼品', x: 150, handler: 'onClickGift' },
  { name: 'fragmentBtn', text: '晶石', x: 310, handler: 'onClickFragmentBtnEvent' },
  { name: 'recordBtn', text: '记录', x: 478, handler: 'onClickRecord' },
] as const;

/**
 * The script gets both the pill and the text inside it, as tokens and tokens/text, so a cost can
 * be hidden together with its icon and ground. Wrapping is off to keep the amount on one line.
 */
const Cost = ({ name, icon, y }: { name: string; icon: string; y: number }) => (
  <sprite name={name} spriteFrame="theme/pill" size={[190, 36]} at={[0, y]}>
    <Icon picture={icon} side={38} at={[-74, 0]} />
    <Rich name="text" font="font/display" fontSize={22} wrap={false} at={[14, 0]} />
  </sprite>
);

/**
 * The remaining count has no pill around it, so the path left is given twice: once as the node to
 * show or hide and once as the rich text to fill. Both costs have a place of their own, since a
 * fragment item may show either one or the two together.
 */
const FragmentCell = () => (
  <Card tone="purple" size={[245, 414]}>
    <FragmentItemScript
      iconNameLab="name"
      iconSp="picture"
      topFrameNode="tokens"
      topFrameRich="tokens/text"
      botFrameNode="fragments"
      botFrameRich="fragments/text"
      leftExchangeNode="left"
      leftExchangeRich="left"
      exchangeBtn="exchange"
    />
    <Glow size={[220, 200]} at={[0, 76]} />
    <Icon name="picture" side={124} at={[0, 76]} />
    <Outlined name="name" fontSize={26} outline={tones.purple.edge} size={[216, 36]} at={[0, 170]} />
    <Rich name="left" font="font/display" wrap={false} at={[0, -6]} />
    <Cost name="tokens" icon={ICONS.tokens} y={-48} />
    <Cost name="fragments" icon={ICONS.fragments} y={-92} />
    <TextButton
      name="exchange"
      text="兑换"
      at={[0, -154]}
      onClick={call(FragmentItemScript, 'onClickExchangeBtnEvent')}
    />
  </Card>
);

/**
 * The two pills at the top begin with the score and crystals icons, the first two of
 * topIconSpFrameArr; that array hands the script four frames for them, so its order counts. The
 * bindPhone arrays each name a node for exchange types 1 and 3, one set to hide and one to show.
 * The fourth type is added here as a child of OrderPanel and asks for no phone: it shows the
 * propName and propDesc texts that the script is given by those names.
 */
export default (
  <node name="giftLayer2">
    <GiftLayerScript
      {...ORDER_NODES}
      topIconSp1="top1/icon"
      topIconSp2="top2/icon"
      topLab1="top1/value"
      topLab2="top2/value"
      topIconSpFrameArr={[ICONS.score, ICONS.crystals, ICONS.fragments, ICONS.tokens]}
      categoryBtns={CATEGORIES.map((_, index) => `tab${index}`)}
      pagePre={<CellPage size={GIFT_PAGE} />}
      propPre={<GiftCell size={[205, 205]} />}
      exchangeNodeDontShowPhoneL1="propName"
      exchangeNodeDontShowPhoneL2="propDesc"
      p_bindPhoneHideNodeAry={['eTypeNode1CodeParts', 'eTypeNode3CodeParts']}
      p_bindPhoneShowNodeAry={['eTypeNode1Phone2', 'eTypeNode3Phone2']}
      fragmentLayPre={<CellPage size={FRAGMENT_PAGE} />}
      fragmentItemPre={<FragmentCell />}
      recordLay="records/view/content"
      recordItemPre={<OrderRow />}
      noRecordNode="noRecord"
    />
    <Stall awning="Pink" />
    <node name="giftBg">
      <SignButton name="close" sign="left" at={[-520, BAR_Y]} onClick={call(GiftLayerScript, 'onClickBack')} />
      <Pill name="top1" icon={ICONS.score} at={[-372, BAR_Y]} />
      <Pill name="top2" icon={ICONS.crystals} width={170} at={[-170, BAR_Y]} />
      <node name="New Sprite" at={[0, BAR_Y - 10]}>
        {TABS.map(({ name, text, x, handler }) => (
          <Tab
            name={name}
            kind="top"
            text={text}
            size={[128, 56]}
            at={[x, 0]}
            onClick={call(GiftLayerScript, handler)}
          />
        ))}
      </node>
    </node>

    <Sheet name="emptyNode" active={false}>
      <Nothing text="商店暂未开放" picture="closed" active />
    </Sheet>
    <node name="giftNode" active={false}>
      <Tabs
        texts={CATEGORIES}
        at={[COLUMN_X + 10, 140]}
        onClick={index => call(GiftLayerScript, 'onClickMainNodeBtn', `${index}`)}
      />
      <Sheet {...NARROW_PAPER}>
        <Pages name="mainPage" size={GIFT_PAGE} at={[0, 10]} />
      </Sheet>
    </node>
    <Sheet name="fragmentNode" active={false}>
      <Pages name="fragmentPageView" size={FRAGMENT_PAGE} at={[0, 10]} />
    </Sheet>
    <Sheet name="recordNode" active={false}>
      <OrderHeadings />
      <scrollView name="records" {...RECORD_AREA}>
        <layout name="content" type="column" gap={4} />
      </scrollView>
    </Sheet>
    <OrderPanel at={WIDE_PAPER.at} ground={<Paper size={WIDE_PAPER.size} />}>
      <node name="exchangeTypeNode4" at={[30, 0]} active={false}>
        <Text name="propName" fontSize={40} at={[0, 110]} />
        <Divider width={420} at={[0, 70]} />
        <Paragraph name="propDesc" fontSize={24} size={[440, 120]} at={[0, 0]} />
      </node>
    </OrderPanel>
  </node>
);

/*
 * Lays out the full-screen shop where goods are bought with tokens and fragments. A column of tags
 * stands at the left, a filtered list of goods fills the paper beside it, and the bar above shows
 * what the player holds. The Shop script gets templates for tags and goods and the paths of the
 * content nodes that take them; each template has its own script for its own clicks. The history
 * panel and the tip bubble start hidden and are layered after the goods.
 */
import {
  BACKDROP_SIZE,
  Caption,
  colors,
  grown,
  Icon,
  LEFT,
  Paragraph,
  Pill,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { GiftExchangeItem } from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangeItem';
import { GiftExchangeOptionItem2 as Tag } from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangeOptionItem2';
import {
  GiftExchangeShopView as Shop,
  ShopButton,
} from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangeShopView';
import { call } from '@game/engine';
import { OrderHeadings, OrderRow, RECORD_AREA } from './parts/records';
import { ART, BAR_Y, COLUMN_X, ICONS, NARROW_PAPER, Sheet, Stall, WIDE_PAPER } from './parts/stall';

/**
 * The place in this list is what identifies a sub tag: the third one is the node sub2 and passes
 * the string 2 to clickSubTagCb. Reordering the texts changes what that handler is told.
 */
const SUB_TAGS = ['每日兑换', '每周兑换', '限时特惠'];
const TAG_INK = '#2061A4';
/**
 * Shared by the three exchange buttons, which replace one another in the same spot.
 */
const FACE = { size: [160, 56] } as const;

/**
 * Turns a key of ShopButton into a click on the one handler clickBtnsCb, with the value under that
 * key as its argument. An unknown key fails the type check.
 */
const press = (button: keyof typeof ShopButton) => call(Shop, 'clickBtnsCb', ShopButton[button]);

/**
 * The sub tags start stacked behind the main button, which is declared last and covers them until
 * they are moved. The tag is anchored at its top, so y -31, half of the 62 height, puts the main
 * button exactly inside it. The frames swapped by the script are given as pairs, plain first and
 * chosen second.
 */
const TagItem = () => (
  <node name="tag" size={[150, 62]} anchor={[0.5, 1]}>
    <Tag
      mainBtn="main"
      subBtns={SUB_TAGS.map((_, index) => `sub${index}`)}
      mainFrames={['theme/tab-side', 'theme/tab-side-chosen']}
      subFrames={['widgets/chip', 'widgets/chip-chosen']}
    />
    {SUB_TAGS.map((text, index) => (
      <button name={`sub${index}`} size={[130, 52]} at={[0, -31]} onClick={call(Tag, 'clickSubTagCb', `${index}`)}>
        <sprite name="bg" spriteFrame="widgets/chip" size={[130, 46]} />
        <Text name="title" text={text} color={TAG_INK} />
      </button>
    ))}
    <button name="main" size={[150, 62]} at={[0, -31]} dips={false} onClick={call(Tag, 'clickMainTagCb')}>
      <sprite name="bg" spriteFrame="theme/tab-side" size={[150, 62]} />
      <Text name="title" fontSize={28} color={TAG_INK} size={[104, 40]} at={[0, 2]} />
      <sprite name="arrow" spriteFrame="widgets/arrow" scale={0.8} at={[58, 2]} />
    </button>
  </node>
);

/**
 * The name goes on the holder and the text is always called value, which lets the row's script
 * address the whole price as tokens and its number as tokens/value.
 */
const Price = ({ name, icon }: { name: string; icon: string }) => (
  <node name={name} size={[190, 38]}>
    <Icon picture={icon} side={38} at={[-76, 0]} />
    <Text name="value" fontSize={24} anchor={LEFT} size={[150, 32]} at={[-50, 0]} />
  </node>
);

/**
 * The state node stacks three faces of the exchange button, so one of them should be active at a
 * time. The first two call the same clickExchange, the second with a caption left blank here, and
 * the third is grey and takes no clicks. The name, stock and time stand in layouts, yet the script
 * is given their bare names, so those names have to stay unique within the row.
 */
const GoodRow = () => (
  <Row name="good" size={[860, 112]}>
    <GiftExchangeItem
      icon="cell/icon"
      nameLab="name"
      descBtn="help"
      stockNode="stock"
      stockLab="stock/value"
      timeLab="time"
      tokenNode="tokens"
      tokenLab="tokens/value"
      fragmentLab="fragments/value"
      limitLab="limit"
      stateNode="state"
    />
    <sprite name="cell" spriteFrame="theme/cell" size={[92, 92]} at={[-370, 0]}>
      <Icon side={78} />
    </sprite>
    <layout type="column" gap={2} align="start" anchor={LEFT} at={[-308, 0]}>
      <layout type="row" gap={8}>
        <Text name="name" fontSize={28} />
        <SignButton sign="help" side={38} onClick={call(GiftExchangeItem, 'clickDescCb')} />
      </layout>
      <layout name="stock" type="row" gap={6}>
        <Text text="全服剩余" fontSize={20} color={colors.faded} />
        <Text name="value" fontSize={20} color={colors.good} />
      </layout>
      <Text name="time" fontSize={20} color={colors.bad} />
    </layout>
    <layout type="column" gap={4} at={[126, 0]}>
      <Price name="fragments" icon={ICONS.fragments} />
      <Price name="tokens" icon={ICONS.tokens} />
    </layout>
    <layout type="column" gap={2} at={[332, 0]}>
      <node name="state" size={[168, 62]}>
        <TextButton name="exchange_1" text="兑换" {...FACE} onClick={call(GiftExchangeItem, 'clickExchange')} />
        <TextButton name="exchange_2" tone="purple" {...FACE} onClick={call(GiftExchangeItem, 'clickExchange')}>
          <Caption name="desc" tone="purple" fontSize={26} size={[140, 40]} at={[0, 3]} />
        </TextButton>
        <TextButton name="exchange_3" text="已兑完" tone="grey" {...FACE} interactable={false} />
      </node>
      <Text name="limit" fontSize={20} color={colors.faded} />
    </layout>
  </Row>
);

/**
 * The order of the siblings matters. The history panel follows the tags and goods, so it covers
 * them when shown, and as a blocker it keeps clicks from reaching them. The tipsMask follows all
 * of that and spans the backdrop, so a click outside an open tip lands on it and sends outsideTip;
 * the tips node comes after the mask to draw above it. Paths such as goods/view/content pass
 * through a view level that the scrollView supplies. History rows are drawn by the list through
 * listCall, whereas goods are built from a template.
 */
export default (
  <node name="giftLayer">
    <Shop
      scoreLab="score/value"
      tokenLab="heldTokens/value"
      fragmentLab="heldFragments/value"
      tagList="tags/view/content"
      tagPre={<TagItem />}
      goodsView="goods"
      rowList="goods/view/content"
      rowPre={<GoodRow />}
      filterMark="filter/mark"
      historyList="records"
      noRecordNode="noRecord"
    />
    <Stall awning="Teal" />
    <node name="btns" at={[0, BAR_Y]}>
      <SignButton name="close" sign="left" at={[-520, 0]} onClick={press('back')} />
      <sprite spriteFrame={`${ART}title`} at={[-388, 0]} />
      <Pill name="score" width={210} at={[-176, 0]} onAdd={press('getMore')} />
      <Pill name="heldFragments" icon={ICONS.fragments} width={150} at={[28, 0]} />
      <Pill name="heldTokens" icon={ICONS.tokens} width={140} at={[186, 0]} />
      <TextButton
        name="history"
        text="兑换记录"
        tone="gold"
        size={[150, 52]}
        at={[478, 0]}
        onClick={press('history')}
      />
    </node>

    <scrollView name="tags" size={[160, 470]} at={[COLUMN_X, -58]}>
      <node name="content" size={[160, 0]} anchor={[0.5, 1]} />
    </scrollView>
    <Sheet {...NARROW_PAPER}>
      <Text text="捕鱼可获得晶石和礼券" fontSize={20} color={colors.faded} anchor={LEFT} at={[-420, 208]} />
      <button name="filter" size={[200, 44]} at={[330, 208]} dips={false} onClick={call(Shop, 'clickShowLimitCb')}>
        <sprite spriteFrame="theme/box" scale={0.85} at={[-76, 0]} />
        <sprite name="mark" spriteFrame="theme/tick" scale={0.85} at={[-76, 0]} active={false} />
        <Text text="只看买得起" anchor={LEFT} at={[-48, 0]} />
      </button>
      <scrollView name="goods" size={[860, 410]} at={[0, -22]}>
        <layout name="content" type="column" gap={6} />
      </scrollView>
    </Sheet>

    <blocker
      name="historyPanel"
      spriteFrame="theme/paper"
      size={grown(WIDE_PAPER.size, 2)}
      at={WIDE_PAPER.at}
      active={false}
    >
      <OrderHeadings />
      <list name="records" {...RECORD_AREA} gap={4} row={<OrderRow />} render={call(Shop, 'listCall')} />
    </blocker>

    <button name="tipsMask" size={BACKDROP_SIZE} active={false} silent dips={false} onClick={press('outsideTip')} />
    <node name="tips" active={false}>
      <sprite spriteFrame={`${ART}bubble`} size={[340, 92]} at={[196, 0]} />
      <Paragraph name="desc" color={colors.white} size={[310, 72]} at={[196, 0]} />
    </node>
  </node>
);

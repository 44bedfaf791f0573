/*
 * Builds the shop: tabs down the left side, one scrolling page per tab on a shelf, and balances
 * with the VIP line along the top. The pages start empty. NewMall receives card templates to fill
 * them with and paths to the balance texts, while TagList handles the tab presses. Stickers and
 * prices are nodes with fixed names inside a card, so both card shapes use the same names for the
 * parts they share.
 */
import {
  Caption,
  Card,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Pill,
  Rays,
  RIGHT,
  Text,
  TextButton,
  Title,
  type ToneName,
  Well,
} from '@game/assets/theme';
import { CostButton, Strike } from '@game/assets/widgets/parts/buy';
import { PeekingHost } from '@game/assets/widgets/parts/host';
import { NewMall } from '@game/client/handle/layerScript/mall/NewMall';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { ChargeRecordsOverlay } from './parts/ChargeRecordsOverlay';
import { Sticker, VipSticker } from './parts/Sticker';

const SIZE = [1080, 560] as const;
/**
 * Shared by the well and the node that holds the pages, so they stay aligned. It spans x -356 to
 * 520, inside the panel's edge at 540 and just right of the tab column, which ends at -365.
 */
const SHELF = { size: [876, 424], at: [82, -48] } as const;
const SIDE_X = -445;
const MONEY = 'fish/mall/res/yuan';

/**
 * The order sets both the tab buttons and the pages, as both are mapped from this list. Page shows
 * its coupon text at index 2, and the card arrays given to NewMall have three entries too, so
 * adding or moving a tab touches those as well.
 */
const TABS = [
  { title: '幸运豆', picture: 'theme/coin' },
  { title: '礼包', picture: 'fish/mall/res/gift' },
  { title: '点券', picture: 'theme/ticket' },
];

interface CardProps {
  tone: ToneName;
  /**
   * Picture path for the price button; without it the cards show the ticket.
   */
  currency?: string;
}

/**
 * The fixed word ends at -16 and the value starts at -18, so the two read as one phrase however
 * long the value is.
 */
const Extra = ({ at }: { at: Pair }) => (
  <Sticker name="send" tone="red" width={150} at={at}>
    <Caption tone="red" text="含赠" fontSize={18} anchor={RIGHT} at={[-16, 3]} />
    <Caption name="value" tone="red" fontSize={18} size={[76, 26]} anchor={LEFT} at={[-18, 3]} />
  </Sticker>
);

/**
 * Number and unit meet near the centre, the number growing to the left.
 */
const Multiple = ({ at }: { at: Pair }) => (
  <Sticker name="mult" tone="pink" width={70} angle={12} at={at}>
    <Caption name="value" tone="pink" anchor={RIGHT} at={[0, 3]} />
    <Caption tone="pink" text="倍" fontSize={20} anchor={LEFT} at={[-2, 3]} />
  </Sticker>
);

/**
 * Two of these fill a page row exactly: 2 * 424 plus a gap of 8 is 856, the grid's width. The
 * multiple and VIP stickers share one spot, so showing both would stack them.
 */
const SpecialCard = ({ tone, currency = 'theme/ticket' }: CardProps) => (
  <Card tone={tone} size={[424, 168]}>
    <Rays size={[156, 156]} at={[-116, 2]} />
    <Icon name="picture" side={130} at={[-116, 6]} />
    <Title name="name" size={[220, 40]} at={[84, 52]} />
    <node name="oldprice" at={[84, 12]}>
      <Outlined name="value" fontSize={20}>
        <Strike />
      </Outlined>
    </node>
    <CostButton icon={currency} size={[180, 56]} at={[84, -42]} />
    <Extra at={[-116, -52]} />
    <Multiple at={[-44, 58]} />
    <VipSticker at={[-44, 58]} />
    <Sticker name="super" tone="gold" text="超值" angle={14} at={[-170, 56]} />
  </Card>
);

/**
 * Four fit in a row: 4 * 208 plus three gaps of 8 is again 856. Changing the width or the gap
 * changes how many cards a row holds. This shape has no old price and no "super" sticker, so code
 * that fills both shapes must allow for their absence.
 */
const NormalCard = ({ tone, currency = 'theme/ticket' }: CardProps) => (
  <Card tone={tone} size={[208, 208]}>
    <Glow size={[170, 150]} opacity={110} at={[0, 14]} />
    <Icon name="picture" side={102} at={[0, 18]} />
    <Outlined name="name" fontSize={24} size={[184, 32]} at={[0, 80]} />
    <Extra at={[0, -20]} />
    <Multiple at={[-66, 46]} />
    <VipSticker at={[-58, 46]} />
    <CostButton icon={currency} size={[160, 52]} at={[0, -65]} />
  </Card>
);

/** `use` tells what the coupons of the last page are good for. */
const Page = (_tab: unknown, index: number) => (
  <scrollView name="page" size={[856, 414]}>
    <layout name="content" type="column" gap={5} padding={2}>
      <layout name="spLayout" type="grid" gap={8} size={[856, 0]} />
      <layout name="normalLayout" type="grid" gap={8} size={[856, 0]} />
      <Outlined name="use" fontSize={20} size={[840, 22]} active={index === 2} />
    </layout>
  </scrollView>
);

/**
 * The upgrade hint and the top-level text occupy the same place and both start inactive, so one at
 * most should be shown. The amount sits between two fixed texts in a layout, which moves them
 * apart as the number gets wider.
 */
const Vip = () => (
  <node name="vip" at={[96, 196]}>
    <sprite name="crown" spriteFrame="fish/mall/res/crown" at={[0, 4]} />
    <Outlined name="level" fontSize={18} at={[0, -4]} />
    <Title name="lv" fontSize={22} anchor={LEFT} at={[28, 0]} />
    <layout name="tips" anchor={LEFT} at={[94, 0]} active={false}>
      <Outlined text="再充" fontSize={20} />
      <Title name="value" fontSize={22} />
      <Outlined text="元即可升级" fontSize={20} />
    </layout>
    <Outlined name="maxTips" text="已是最高等级" fontSize={20} anchor={LEFT} at={[94, 0]} active={false} />
    <TextButton
      name="checkVip"
      text="查看VIP"
      tone="gold"
      size={[112, 42]}
      at={[366, -2]}
      onClick={call(NewMall, 'onClickVip')}
    />
  </node>
);

/**
 * The tab column hangs from its top edge at y 222. Three buttons of 112 with gaps of 8 take 352
 * and end at -130, clear of the records button, whose top is at -202. A fourth tab would reach
 * -250 and run into it. The records overlay comes last so that it is drawn over the shop.
 */
export default (
  <node name="mall">
    <NewMall
      ticketLab="tickets/value"
      scoreLab="beans/value"
      records="chargeRecords"
      specialCards={[
        <SpecialCard tone="orange" />,
        <SpecialCard tone="purple" />,
        <SpecialCard tone="purple" currency={MONEY} />,
      ]}
      normalCards={[
        <NormalCard tone="blue" />,
        <NormalCard tone="teal" />,
        <NormalCard tone="blue" currency={MONEY} />,
      ]}
    />
    <Panel title="商城" size={SIZE} paper={false} onClose={call(NewMall, 'onClickBack')} />
    <PeekingHost layers="fish/host/redPanda" at={[-356, 224]} />
    <Pill name="tickets" icon="theme/ticket" width={170} at={[-268, 196]} />
    <Pill name="beans" width={220} at={[-60, 196]} />
    <Vip />
    <layout name="tagList" type="column" gap={8} anchor={[0.5, 1]} at={[SIDE_X, 222]}>
      <TagList />
      {TABS.map(({ title, picture }, index) => (
        <button
          name={`tab${index}`}
          spriteFrame="theme/tab-side"
          disabledSprite="theme/tab-side-chosen"
          size={[160, 112]}
          onClick={call(TagList, 'clickTag')}
        >
          <Icon picture={picture} side={52} at={[0, 20]}>
            <Text name="title" text={title} fontSize={26} at={[0, -42]} />
          </Icon>
        </button>
      ))}
    </layout>
    <TextButton
      name="record"
      text="充值记录"
      tone="blue"
      size={[150, 52]}
      at={[SIDE_X, -228]}
      onClick={call(NewMall, 'onClickRecord')}
    />
    <Well {...SHELF} />
    <node name="views" at={SHELF.at}>
      {TABS.map(Page)}
    </node>
    <ChargeRecordsOverlay />
  </node>
);

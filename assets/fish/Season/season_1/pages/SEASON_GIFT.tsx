/*
 * Builds the season's gift shop: a page with one featured pack beside a list of ticket packs, and
 * a page with a list of coin packs. `SeasonGift` is told the names of the pages, the featured
 * pack, both lists and the time text, so renaming a node means renaming it there too. One render
 * method and one click handler serve both lists, whose rows differ only in the currency icon.
 */
import { ButtonFace, colors, Glow, Icon, Outlined, Rich, Row, Text, typeSizes } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { DoneMark, PackCoupon, Strike } from '@game/assets/widgets/parts/buy';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SeasonGift } from '@game/client/handle/Season/season_1/SeasonGift';
import { PackCurrency } from '@game/client/util/Components/buy/PackCurrency';
import { call, type Pair } from '@game/engine';
import { PriceFace } from '../../public/parts/PriceFace';

const WIDTH = 738;
const HEIGHT = 394;
const PACK_WIDTH = 176;
const GAP = 11;
/**
 * What three packs and their gaps leave over: 738 - 3 * 187 = 177. The ticket list beside it is
 * then 738 - 177 - 11 = 550, exactly three packs and two gaps. The coin list has the full width,
 * where four packs take 737.
 */
const VIP_WIDTH = WIDTH - 3 * (PACK_WIDTH + GAP);
const STATE_SIZE: Pair = [152, 56];

/**
 * Without an icon the currency component is left out as well, so that row's price has no fixed
 * sign. The two award groups share a name and hold two cells each, which makes four in all. The
 * dividing line stands at 93.5, in the middle of the gap to the next pack.
 */
const Pack = ({ icon }: { icon?: string }) => (
  <Row name="pack" size={[PACK_WIDTH, HEIGHT]}>
    <Text name="name" fontSize={24} size={[PACK_WIDTH - 20, 34]} at={[0, HEIGHT / 2 - 32]} />
    <node name="awards" at={[0, 30]}>
      {[41, -41].map(y => (
        <AwardRow name="group" count={2} side={74} at={[0, y]} />
      ))}
    </node>
    <Text name="limit" fontSize={typeSizes.small} color={colors.faded} size={[PACK_WIDTH - 12, 28]} at={[0, -82]} />
    <button name="state" size={STATE_SIZE} at={[0, -142]} onClick={call(SeasonGift, 'clickGiftCb')}>
      {icon !== undefined && <PackCurrency sign="price/icon" />}
      <PriceFace size={STATE_SIZE} icon={icon} />
      <DoneMark name="finish" text="已售罄" />
    </button>
    <sprite
      name="line"
      spriteFrame="theme/white"
      color={colors.line}
      size={[2, HEIGHT - 40]}
      at={[(PACK_WIDTH + GAP) / 2, 0]}
    />
  </Row>
);

/**
 * Pushed against the right edge: a list of 550 moves by 94 and ends at 94 + 275 = 369, half of the
 * page's width. At full width the shift is 0.
 */
const PackList = ({ name, width, icon }: { name: string; width: number; icon?: string }) => (
  <list
    name={name}
    direction="horizontal"
    size={[width, HEIGHT]}
    at={[(WIDTH - width) / 2, -34]}
    gap={GAP}
    row={<Pack icon={icon} />}
    render={call(SeasonGift, 'listCall')}
  />
);

/**
 * Stands against the left edge, centred at -280.5. The description hangs from its top edge and
 * grows downwards, with room for three lines of 25 before it meets the old price at -96. Claim,
 * buy and finished faces share the button's middle, so they would cover each other if shown
 * together.
 */
const VipPack = () => (
  <Row name="vipPack" look="chosen" size={[VIP_WIDTH, HEIGHT]} at={[(VIP_WIDTH - WIDTH) / 2, -34]}>
    <Glow size={[190, 160]} at={[0, 96]} />
    <Text text="赛季尊享礼包" fontSize={24} at={[0, HEIGHT / 2 - 28]} />
    <Icon picture="fish/activity/401/giftIcon/zzbx" side={118} at={[0, 96]} />
    <node name="title" at={[0, 26]}>
      <Outlined name="label" fontSize={28} color={colors.gold} size={[150, 38]} />
    </node>
    <Rich
      name="desc_richtext"
      fontSize={18}
      lineHeight={25}
      align="center"
      size={[VIP_WIDTH - 18, 0]}
      at={[0, 2]}
      anchor={[0.5, 1]}
    />
    <node name="price" at={[0, -96]}>
      <layout name="layout" gap={4}>
        <Text text="原价" fontSize={typeSizes.small} color={colors.faded} />
        <Text name="cost" fontSize={typeSizes.small} color={colors.faded}>
          <Strike />
        </Text>
      </layout>
    </node>
    <button name="state" size={STATE_SIZE} at={[0, -142]}>
      <ButtonFace name="get" text="领取" size={STATE_SIZE} />
      <node name="buy">
        <sprite spriteFrame="theme/button-gold" size={[160, 64]} />
        <layout name="layout" gap={6} at={[0, 3]}>
          <PackCoupon side={34} />
          <Text name="price" fontSize={typeSizes.button} />
        </layout>
      </node>
      <DoneMark name="finish" text="已领取" />
    </button>
  </Row>
);

/** The season's packs. */
export default (
  <node name="seasonGift">
    <SeasonGift
      viewNode="pages"
      vipGiftNode="vipPack"
      rmbViewList="ticketList"
      sparViewList="coinList"
      seasonTimeDesc="seasonTime"
    />
    <TabList kind="top" texts={['精选礼包', '通宝礼包']} at={[75 - WIDTH / 2, 206]} />
    <Text name="seasonTime" color={colors.faded} anchor={[1, 0.5]} at={[WIDTH / 2, 206]} />
    <node name="pages">
      <node name="ticketPage">
        <VipPack />
        <PackList name="ticketList" width={WIDTH - VIP_WIDTH - GAP} icon="theme/ticket" />
      </node>
      <node name="coinPage" active={false}>
        <PackList name="coinList" width={WIDTH} />
      </node>
    </node>
  </node>
);

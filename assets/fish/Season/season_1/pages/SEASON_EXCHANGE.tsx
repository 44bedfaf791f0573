/*
 * Builds the exchange shop with two pages, one for coins and one for spar, under a pair of tabs.
 * `SeasonExchange` finds the pages and lists by the names passed to it, and fills the rows through
 * a render method for each list. Both lists use the same `Offer` row at different widths, because
 * the coin page keeps its right side for a display of the wing. A click on an offer's button
 * returns to the same component.
 */
import { colors, Glow, Icon, LEFT, Rays, Row, Text, typeSizes } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SeasonExchange } from '@game/client/handle/Season/season_1/SeasonExchange';
import { call, type MethodName } from '@game/engine';
import { PriceFace } from '../../public/parts/PriceFace';

const WIDE = 738;
/**
 * Leaves 738 - 522 = 216 for the wing, whose parts are therefore centred near x = 266.
 */
const BESIDE_WING = 522;
const STATE_SIZE = [146, 52] as const;

/**
 * The label ends at 8 and the count starts at 14, so the gap between them stays 6 however long
 * either grows.
 */
const Limit = ({ name, text }: { name: string; text: string }) => (
  <node name={name}>
    <Text text={text} fontSize={typeSizes.small} color={colors.faded} anchor={[1, 0.5]} at={[8, 0]} />
    <Text name="times" fontSize={typeSizes.small} color={colors.good} anchor={LEFT} at={[14, 0]} />
  </node>
);

/**
 * Positions are measured from the row's edges, so one row serves both widths: the award sits at
 * -211 when the row is 522 wide and at -319 when it is 738. The three limits share one spot, as do
 * the three faces of the button, so only one of each can be read at a time.
 */
const Offer = ({ width }: { width: number }) => (
  <Row name="offer" size={[width, 100]}>
    <AwardCell side={78} at={[50 - width / 2, 0]} />
    <Text name="name" anchor={LEFT} size={[width - 280, 30]} at={[98 - width / 2, 26]} />
    <scrollView name="descView" size={[width - 272, 48]} at={[-38, -20]}>
      <layout name="content" type="column" align="start">
        <Text
          name="desc"
          font="font/body"
          fontSize={typeSizes.small}
          lineHeight={23}
          color={colors.faded}
          align="left"
          wrap
          size={[width - 276, 0]}
        />
      </layout>
    </scrollView>
    <node name="every" at={[width / 2 - 88, 33]}>
      <Limit name="everyDayBuy" text="每日限兑" />
      <Limit name="everyWeekBuy" text="每周限兑" />
      <Limit name="everySeasonBuy" text="赛季限兑" />
    </node>
    <button name="state" size={STATE_SIZE} at={[width / 2 - 84, -13]} onClick={call(SeasonExchange, 'clickItemBtnCb')}>
      <PriceFace size={STATE_SIZE} />
      <DoneMark name="finish" text="已兑完" />
      <node name="limit_lv">
        <Icon picture="theme/lock" side={34} at={[-58, 0]} />
        <layout name="layout" gap={2} at={[14, 0]}>
          <Text text="战令" fontSize={typeSizes.small} color={colors.faded} />
          <Text name="lv" fontSize={typeSizes.body} color={colors.bad} />
          <Text text="级解锁" fontSize={typeSizes.small} color={colors.faded} />
        </layout>
      </node>
    </button>
  </Row>
);

/**
 * The shift keeps the left edges aligned: a width of 522 moves the list by -108, and -108 - 261 is
 * -369, just where the full width starts. `MethodName` ties the render name to the component's
 * methods.
 */
const OfferList = ({ name, width, render }: { name: string; width: number; render: MethodName<SeasonExchange> }) => (
  <list
    name={name}
    size={[width + 6, 400]}
    at={[(width - WIDE) / 2, -32]}
    gap={5}
    row={<Offer width={width} />}
    render={call(SeasonExchange, render)}
  />
);

/** The season's exchange shop. */
export default (
  <node name="seasonExchange">
    <SeasonExchange viewNode="pages" moneyView="coinOffers" sparView="sparOffers" />
    <TabList kind="top" texts={['通宝兑换', '晶石兑换']} at={[75 - WIDE / 2, 206]} />
    <node name="pages">
      <node name="coinPage">
        <OfferList name="coinOffers" width={BESIDE_WING} render="listCall" />
        <Rays size={[290, 290]} opacity={150} at={[266, 0]} />
        <Glow size={[250, 300]} at={[266, 0]} />
        <sprite name="wingTitle" at={[266, 144]} />
        <node name="wing" at={[266, 72]} />
        <Icon picture="fish/activity/401/giftIcon/zzbx" side={170} at={[266, -48]} />
        <Text
          text="通宝来自赛季渔场、挑战与战令"
          fontSize={typeSizes.small}
          color={colors.faded}
          wrap
          size={[200, 52]}
          at={[266, -176]}
        />
      </node>
      <node name="sparPage" active={false}>
        <OfferList name="sparOffers" width={WIDE} render="listCallBySpar" />
      </node>
    </node>
  </node>
);

/*
 * Builds the offer cards and lists of two kinds of exchange page: upright cards in a grid, and
 * wide rows that show costs, an arrow and gains. Each card carries a row script that is told where
 * its award cells are, and its button calls the page script. The lists use the cards as row
 * templates and spread the caller's props last, so any default can be overridden. In an offer card
 * the awards shrink to fit: at the default size one is 83.6 wide, while two are 74 each.
 */
import { ButtonFace, colors, LEFT, RIGHT, Row, type SpriteProps, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { BarterPage } from '@game/client/handle/layerScript/Activity/kit/BarterPage';
import { ExchangePage } from '@game/client/handle/layerScript/Activity/kit/ExchangePage';
import { BarterRow } from '@game/client/handle/layerScript/Activity/kit/rows/BarterRow';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { call, type Pair, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

/** One offer of an `ExchangePage`, in its list or at a place of its own. */
export const OfferCard = ({
  awards = 1,
  size: [width, height] = [178, 220],
  children,
  ...props
}: SpriteProps & { awards?: number; size?: Pair }) => (
  <Row name="offer" size={[width, height]} {...props}>
    <OfferRow awards={awardNames(awards)} soldOutMark="already" />
    <Text name="title" fontSize={24} size={[width - 18, 32]} at={[0, height / 2 - 24]} />
    <AwardRow
      count={awards}
      side={Math.min(height * 0.38, (width - 22) / awards - 4)}
      gap={4}
      at={[0, height * 0.11]}
    />
    <Text name="limit" fontSize={20} color={colors.faded} size={[width - 12, 26]} at={[0, height * -0.155]} />
    <CostButton
      name="exchangeBtn"
      size={[Math.min(140, width - 20), 50]}
      at={[0, 34 - height / 2]}
      onClick={call(ExchangePage<unknown>, 'clickExCb')}
    />
    <DoneMark name="already" text="已兑换" at={[0, 34 - height / 2]} active={false} />
    {children}
  </Row>
);

/** The "list" of an `ExchangePage`, four offers to a row. */
export const OfferList = (props: TagProps<'list'>) => (
  <list
    name="list"
    {...BELOW_HEAD}
    columns={4}
    gap={8}
    padding={3}
    row={<OfferCard />}
    render={call(ExchangePage<unknown>, 'listCall')}
    {...props}
  />
);

/**
 * Leaves 6 of the list's width free. BarterCard places its contents by this size, not by a `size`
 * in its props.
 */
const BARTER_SIZE: Pair = [BELOW_HEAD.size[0] - 6, 96];
const BARTER_SIDE = 82;
/**
 * Costs and gains use the same cell names, so the row's name in front tells them apart. It must
 * equal the `name` of the matching AwardRow.
 */
const pathsIn = (row: string, count: number) => awardNames(count).map(name => `${row}/${name}`);

/**
 * BarterList passes these on even when undefined, and the defaults of BarterCard then apply.
 */
interface BarterOptions {
  costs?: number;
  /**
   * With it the count moves down to -12 and grows to 24; without it the count is centred at size
   * 20.
   */
  awards?: number;
  /** Below which words the row counts its exchanges. */
  counts?: string;
  /**
   * Caption of the `already` face only; the other two faces share one caption and differ in tone.
   */
  doneText?: string;
}

/** One offer of a `BarterPage`, in its list or at a place of its own. */
export function BarterCard({
  costs = 3,
  awards = 1,
  counts,
  doneText = '已兑完',
  ...props
}: SpriteProps & BarterOptions) {
  const [width, height] = BARTER_SIZE;
  // Both are measured from the right edge, so they stay put whatever the number of costs. The
  // button's left edge lies 156 from that edge, 66 right of the count's centre.
  const [timesAt, buttonAt] = [width / 2 - 222, width / 2 - 86];
  // Each cost moves the arrow right by a cell and 8 of spacing. Three costs put it 304 from the
  // left edge; costs then end at 276 and gains begin at 332. More costs or gains therefore push
  // towards the count, which does not give way.
  const arrowAt = costs * (BARTER_SIDE + 8) + 34 - width / 2;
  return (
    <Row name="barter" size={[width, height]} {...props}>
      <BarterRow costs={pathsIn('costs', costs)} awards={pathsIn('gains', awards)} />
      <AwardRow name="costs" count={costs} side={BARTER_SIDE} anchor={RIGHT} at={[arrowAt - 28, 0]} />
      <sprite spriteFrame="widgets/arrow" angle={90} scale={2} at={[arrowAt, 0]} />
      <AwardRow name="gains" count={awards} side={BARTER_SIDE} anchor={LEFT} at={[arrowAt + 28, 0]} />
      {counts !== undefined && <Text text={counts} fontSize={20} color={colors.faded} at={[timesAt, 16]} />}
      <Text name="times" fontSize={counts ? 24 : 20} color={colors.good} at={[timesAt, counts ? -12 : 0]} />
      <button name="state" size={[140, 60]} at={[buttonAt, 0]} onClick={call(BarterPage<unknown>, 'clickExchangeByID')}>
        <ButtonFace name="exchange" text="兑换" />
        <ButtonFace name="short" tone="grey" text="兑换" />
        <ButtonFace name="already" tone="grey" text={doneText} />
      </button>
    </Row>
  );
}

/** The "list" of a `BarterPage`: what each offer costs, and behind the arrow what it gives. */
export const BarterList = ({ costs, awards, counts, doneText, ...props }: TagProps<'list'> & BarterOptions) => (
  <list
    name="list"
    {...BELOW_HEAD}
    gap={6}
    render={call(BarterPage<unknown>, 'listCall')}
    row={<BarterCard costs={costs} awards={awards} counts={counts} doneText={doneText} />}
    {...props}
  />
);

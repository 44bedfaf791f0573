import { colors, Glow, grown, Icon, Outlined, Rays, Row, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { PackPage } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { call, type Children, type NodeProps, type Pair, type TagProps } from '@game/engine';
import { BELOW_HEAD, type Looks } from './frames';

const GAP = 8;
const CARD_HEIGHT = BELOW_HEAD.size[1] - 4;
/** Smaller awards can't be read on a phone. */
const LEAST_AWARD = 46;

/** The awards of a narrow slot stand in pairs, below a smaller chest. */
function arrange(width: number, awards: number) {
  const side = Math.min(64, (width - 20) / awards);
  if (side >= LEAST_AWARD) return { chest: { side: 140, at: [0, 80] }, row: { side, at: [0, -40] } } as const;
  const pairs = { type: 'grid', justify: 'center', side: 56, size: [116, 0], at: [0, -28] } as const;
  return { chest: { side: 120, at: [0, 90] }, row: pairs } as const;
}

const USUAL_SCALE = 0.94;
const DEAREST_SCALE = 1.034;

/** The width of a card where `count` of them, one of them the dearest, fill what a `PageHead` leaves. */
const widthOf = (count: number) =>
  (BELOW_HEAD.size[0] - (count - 1) * GAP) / ((count - 1) * USUAL_SCALE + DEAREST_SCALE);

/** The size of each `PackCard` where three fill a page, and the layout in which they stand. */
export const CARD_SIZE: Pair = [widthOf(3), CARD_HEIGHT];
export const CARD_ROW = { gap: GAP, at: BELOW_HEAD.at } as const;

/** A pack on a card. The dearest is a tenth larger than the others, and golden, with light behind it. */
export const PackCard = ({
  isDearest = false,
  size,
  children,
  ...props
}: NodeProps & { isDearest?: boolean; size: Pair }) => (
  <node size={size} scale={isDearest ? DEAREST_SCALE : USUAL_SCALE} {...props}>
    {isDearest && <sprite name="halo" spriteFrame="fish/activity/kit/halo" size={grown(size, 34)} />}
    <Row look={isDearest ? 'chosen' : undefined} size={size} />
    {children}
  </node>
);

/** What shines behind the chest. */
const Light = ({ isDearest, width }: { isDearest: boolean; width: number }) => (
  <>
    <Glow size={[width, 170]} at={[0, 92]} />
    {isDearest && <Rays size={[width - 8, width - 8]} color="#fff6c0" at={[0, 80]} />}
  </>
);

interface SlotOptions extends Looks {
  /** The most awards that a pack holds. */
  awards: number;
  /** Stands before the page's own text about the limit. */
  limitCaption?: string;
  /** The event takes coupons on every channel, by a command of its own. */
  inCoupons?: boolean;
  /** A sold-out pack shows a mark in the place of its button, which would else turn grey. */
  marksSoldOut?: boolean;
  /** Which of the chests each slot shows, where they don't stand in their order. */
  chests?: readonly number[];
  /** What else each award's cell holds. */
  inAward?: Children;
  /** What else the slot at that index holds. */
  inSlot?(index: number): Children;
}

const Slot = ({
  look,
  awards,
  index,
  width,
  chestIndex,
  isDearest,
  inCoupons,
  limitCaption,
  marksSoldOut,
  inAward,
  inSlot,
}: Omit<SlotOptions, 'chests'> & { index: number; width: number; chestIndex: number; isDearest: boolean }) => {
  const { chest, row } = arrange(width, awards);
  return (
    <PackCard name={`gift${index}`} isDearest={isDearest} size={[width, CARD_HEIGHT]} active={false}>
      <PackSlot
        awards={awardNames(awards)}
        times="times"
        buyBtn="buyBtnPlus"
        soldOutMark={marksSoldOut ? 'ygm' : undefined}
      />
      <Light isDearest={isDearest} width={width} />
      <sprite spriteFrame={`${look}/look/band`} size={[width - 12, 44]} at={[0, 171]} />
      <Outlined name="title" fontSize={24} size={[width - 32, 34]} at={[0, 173]} />
      <Chest picture={`${look}/look/chest${isDearest ? 2 : Math.min(chestIndex, 1)}`} {...chest} />
      <AwardRow count={awards} gap={2} inCell={inAward} {...row} />
      <layout name="left_times" gap={4} at={[0, -104]}>
        {limitCaption !== undefined && <Text text={limitCaption} fontSize={20} color={colors.faded} />}
        <Text name="times" fontSize={20} color={colors.good} />
      </layout>
      <CostButton
        name="buyBtnPlus"
        icon="theme/ticket"
        inCoupons={inCoupons}
        autoGrey
        size={[Math.min(170, width - 24), 58]}
        at={[0, -158]}
        onClick={call(PackPage<unknown>, 'clickBuyGift')}
      />
      {marksSoldOut && <DoneMark name="ygm" text="已购买" at={[0, -158]} active={false} />}
      {inSlot?.(index)}
    </PackCard>
  );
};

/** The node "gifts" of a `PackPage`, with the slots "gift0" … */
export function PackSlots({
  count = 3,
  awards = 4,
  look,
  chests = Array.from({ length: count }, (_, index) => index),
  inCoupons,
  limitCaption,
  marksSoldOut,
  inAward,
  inSlot,
  ...props
}: TagProps<'layout'> & Omit<SlotOptions, 'awards'> & { count?: number; awards?: number }) {
  const width = widthOf(count);
  const finest = Math.max(...chests);
  return (
    <layout name="gifts" {...CARD_ROW} {...props}>
      {chests.map((chestIndex, index) => (
        <Slot
          {...{ look, awards, index, width, chestIndex, inCoupons, limitCaption, marksSoldOut, inAward, inSlot }}
          isDearest={chestIndex === finest}
        />
      ))}
    </layout>
  );
}

interface PricedSlotsProps extends Looks {
  /** A picture for each pack, where it is no chest of the event's. */
  pictures?: readonly string[];
  awards?: number;
  /** What else each slot holds. */
  inSlot?: Children;
}

export const pricedSlotNames = (count = 3) => Array.from({ length: count }, (_, index) => `pack${index}`);

/** The slots of a `PricedPackPage`, by their `pricedSlotNames`. */
export function PricedPackSlots({ look, pictures, awards = 3, inSlot }: PricedSlotsProps) {
  const names = pricedSlotNames(pictures?.length);
  const width = widthOf(names.length);
  return (
    <layout {...CARD_ROW}>
      {names.map((name, index) => (
        <PackCard name={name} isDearest={index === names.length - 1} size={[width, CARD_HEIGHT]} active={false}>
          <Light isDearest={index === names.length - 1} width={width} />
          <sprite spriteFrame={`${look}/look/band`} size={[width - 12, 44]} at={[0, 171]} />
          <Outlined name="name" fontSize={24} at={[0, 173]} />
          {pictures ? (
            <Icon picture={pictures[index]} size={[190, 130]} at={[0, 80]} />
          ) : (
            <Chest picture={`${look}/look/chest${index}`} side={136} at={[0, 80]} />
          )}
          <AwardRow name="ly" count={awards} side={Math.min(64, (width - 20) / awards - 6)} gap={6} at={[0, -36]} />
          <Text name="count" fontSize={20} at={[0, -98]} />
          <BuyButton name="btn" icon="theme/ticket" at={[0, -154]} />
          {inSlot}
        </PackCard>
      ))}
    </layout>
  );
}

import { colors, Glow, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { chestOf, PackPage } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { call, type Children, type TagProps } from '@game/engine';
import { BELOW_HEAD, type Looks } from './frames';

const GAP = 8;
/** Smaller awards can't be read on a phone. */
const LEAST_AWARD = 46;

/** The awards of a narrow slot stand in pairs, below a smaller chest. */
function arrange(width: number, awards: number) {
  const side = Math.min(64, (width - 20) / awards);
  if (side >= LEAST_AWARD) return { chest: { side: 132, at: [0, 78] }, row: { side, at: [0, -40] } } as const;
  const pairs = { type: 'grid', justify: 'center', side: 56, size: [116, 0], at: [0, -28] } as const;
  return { chest: { side: 108, at: [0, 92] }, row: pairs } as const;
}

interface SlotOptions extends Looks {
  /** The most awards that a pack holds. */
  awards: number;
  /** Stands before the page's own text about the limit. */
  limitCaption?: string;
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
  limitCaption,
  marksSoldOut,
  chests,
  inAward,
  inSlot,
}: SlotOptions & { index: number; width: number }) => {
  const { chest, row } = arrange(width, awards);
  return (
    <Row name={`gift${index}`} size={[width, BELOW_HEAD.size[1] - 4]} active={false}>
      <PackSlot
        awards={awardNames(awards)}
        times="times"
        buyBtn="buyBtnPlus"
        soldOutMark={marksSoldOut ? 'ygm' : undefined}
      />
      <Glow size={[width, 170]} at={[0, 92]} />
      <sprite spriteFrame={`${look}/look/band`} size={[width - 12, 44]} at={[0, 171]} />
      <Outlined name="title" fontSize={24} size={[width - 32, 34]} at={[0, 173]} />
      <Icon picture={chestOf(chests?.[index] ?? index)} {...chest} />
      <AwardRow count={awards} gap={2} inCell={inAward} {...row} />
      <layout name="left_times" gap={4} at={[0, -104]}>
        {limitCaption !== undefined && <Text text={limitCaption} fontSize={20} color={colors.faded} />}
        <Text name="times" fontSize={20} color={colors.good} />
      </layout>
      <CostButton
        name="buyBtnPlus"
        icon="theme/ticket"
        autoGrey
        size={[Math.min(170, width - 24), 58]}
        at={[0, -158]}
        onClick={call(PackPage<unknown>, 'clickBuyGift')}
      />
      {marksSoldOut && <DoneMark name="ygm" text="已购买" at={[0, -158]} active={false} />}
      {inSlot?.(index)}
    </Row>
  );
};

/** The node "gifts" of a `PackPage`, with the slots "gift0" … */
export function PackSlots({
  count = 3,
  awards = 4,
  look,
  limitCaption,
  marksSoldOut,
  chests,
  inAward,
  inSlot,
  ...props
}: TagProps<'layout'> & Omit<SlotOptions, 'awards'> & { count?: number; awards?: number }) {
  const width = (BELOW_HEAD.size[0] + GAP) / count - GAP;
  return (
    <layout name="gifts" gap={GAP} at={BELOW_HEAD.at} {...props}>
      {Array.from({ length: count }, (_, index) => (
        <Slot {...{ look, awards, index, width, limitCaption, marksSoldOut, chests, inAward, inSlot }} />
      ))}
    </layout>
  );
}

interface PricedSlotsProps extends Looks {
  /** A picture for each pack. */
  pictures: readonly string[];
  awards?: number;
  /** What else each slot holds. */
  inSlot?: Children;
}

export const pricedSlotNames = (count: number) => Array.from({ length: count }, (_, index) => `pack${index}`);

/** The slots of a `PricedPackPage`, by their `pricedSlotNames`. */
export function PricedPackSlots({ look, pictures, awards = 3, inSlot }: PricedSlotsProps) {
  const width = (BELOW_HEAD.size[0] + GAP) / pictures.length - GAP;
  return (
    <layout gap={GAP} at={BELOW_HEAD.at}>
      {pricedSlotNames(pictures.length).map((name, index) => (
        <Row name={name} size={[width, 398]} active={false}>
          <sprite spriteFrame={`${look}/look/band`} size={[width - 12, 44]} at={[0, 171]} />
          <Outlined name="name" fontSize={24} at={[0, 173]} />
          <Glow size={[width, 170]} at={[0, 88]} />
          <Icon picture={pictures[index]} size={[190, 130]} at={[0, 80]} />
          <AwardRow name="ly" count={awards} side={Math.min(64, (width - 20) / awards - 6)} gap={6} at={[0, -36]} />
          <Text name="count" fontSize={20} at={[0, -98]} />
          <BuyButton name="btn" icon="theme/ticket" at={[0, -154]} />
          {inSlot}
        </Row>
      ))}
    </layout>
  );
}

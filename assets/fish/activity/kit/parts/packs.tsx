import { colors, Glow, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { chestOf, PackPage } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { call, type Children, type TagProps } from '@game/engine';
import { BELOW_HEAD, type Looks } from './frames';

const GAP = 8;

interface SlotOptions extends Looks {
  /** The most awards that a pack holds. */
  awards: number;
  /** Stands before the page's own text about the limit. */
  limitCaption?: string;
  /** A sold-out pack shows a mark in the place of its button, which would else turn grey. */
  marksSoldOut?: boolean;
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
  inSlot,
}: SlotOptions & { index: number; width: number }) => (
  <Row name={`gift${index}`} size={[width, BELOW_HEAD.size[1] - 4]} active={false}>
    <PackSlot
      title="title"
      awards={awardNames(awards)}
      times="times"
      buyBtn="buyBtnPlus"
      soldOutMark={marksSoldOut ? 'ygm' : undefined}
    />
    <Glow size={[width, 170]} at={[0, 92]} />
    <sprite spriteFrame={`${look}/look/band`} size={[width - 12, 44]} at={[0, 171]} />
    <Outlined name="title" fontSize={24} size={[width - 32, 34]} at={[0, 173]} />
    <Icon picture={chestOf(index)} side={132} at={[0, 78]} />
    <AwardRow count={awards} side={Math.min(64, (width - 20) / awards)} gap={2} at={[0, -40]} />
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

/** The node "gifts" of a `PackPage`, with the slots "gift0" … */
export function PackSlots({
  count = 3,
  awards = 4,
  look,
  limitCaption,
  marksSoldOut,
  inSlot,
  ...props
}: TagProps<'layout'> & Omit<SlotOptions, 'awards'> & { count?: number; awards?: number }) {
  const width = (BELOW_HEAD.size[0] + GAP) / count - GAP;
  return (
    <layout name="gifts" gap={GAP} at={BELOW_HEAD.at} {...props}>
      {Array.from({ length: count }, (_, index) => (
        <Slot {...{ look, awards, index, width, limitCaption, marksSoldOut, inSlot }} />
      ))}
    </layout>
  );
}

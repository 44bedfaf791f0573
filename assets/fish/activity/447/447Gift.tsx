/*
 * Lays out a window of three gift packs side by side, each with three set awards and a fourth that
 * the player picks. Clicking the open slot calls onCustomAward on the handler, which is given the
 * packs by name. Titles, awards and the bought-today figure have no content here, just named
 * places for it.
 */
import { colors, Glow, Icon, Outlined, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity447Gift } from '@game/client/handle/layerScript/Activity/447/Activity447Gift';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { CARD_ROW, CARD_SIZE, PackCard } from '../kit/parts/packs';
import { look } from './parts/look';

const [WIDTH] = CARD_SIZE;
/**
 * Shared by the set awards and the open slot, so that the two rows of a pack line up: 74 + 8 + 74
 * = 156 wide.
 */
const SIDE = 74;
/**
 * Each index becomes a pack's name and the number of its chest picture, and 2 marks the dearest.
 */
const PACKS = [0, 1, 2];

/** Holds what the player has chosen, and until then a sign that asks him to. */
const OpenSlot = () => (
  <button name="custom" size={[SIDE, SIDE]} onClick={call(Activity447Gift, 'onCustomAward')}>
    <sprite spriteFrame={`${look}/openSlot`} size={[SIDE, SIDE]} />
    <AwardCell side={SIDE} />
    <node name="btn">
      <Icon picture="theme/plus" side={34} at={[0, 8]} />
      <Outlined text="自选" fontSize={18} at={[0, -24]} />
    </node>
  </button>
);

/**
 * The name "btn" occurs twice in a pack, once for the sign inside "custom" and once for the buy
 * button, so a search by bare name would be ambiguous. award0 to award2 run on across both rows,
 * with the open slot last.
 */
const Pack = ({ index }: { index: number }) => (
  <PackCard name={`pack${index}`} isDearest={index === 2} size={CARD_SIZE}>
    <Glow size={[WIDTH, 150]} at={[0, 104]} />
    <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 12, 44]} at={[0, 171]} />
    <Outlined name="title" fontSize={24} at={[0, 173]} />
    <Chest picture={`${look}/look/chest${index}`} side={108} at={[0, 98]} />
    <layout name="topLy" gap={8} at={[0, 8]}>
      <AwardCell name="award0" side={SIDE} />
      <AwardCell name="award1" side={SIDE} />
    </layout>
    <layout name="bottomLy" gap={8} at={[0, -74]}>
      <AwardCell name="award2" side={SIDE} />
      <OpenSlot />
    </layout>
    <layout name="xiangou" gap={4} at={[0, -126]}>
      <Text text="今日已购" fontSize={20} color={colors.faded} />
      <Text name="lb" fontSize={20} color={colors.good} />
    </layout>
    <BuyButton name="btn" icon="theme/ticket" inCoupons at={[0, -166]} />
  </PackCard>
);

export default (
  <node name="447Gift">
    <Activity447Gift p_node={PACKS.map(index => `pack${index}`)} />
    <EventPanel look={look} title="新春礼包" onClose={call(Activity447Gift, 'onClose')}>
      <PageHead look={look} text="每个礼包可自选一种道具，选好再购买" />
      <layout {...CARD_ROW}>
        {PACKS.map(index => (
          <Pack index={index} />
        ))}
      </layout>
    </EventPanel>
  </node>
);

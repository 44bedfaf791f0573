/*
 * Shows the lottery in which a cauldron throws out medals, one after another, into five slots. The
 * clip `REVEAL` keeps the time: for each slot it fires `animCall` with the slot's number together
 * with a sound, and makes the cauldron bounce. The script gets the pictures of the four levels and
 * the names of the five slot sprites.
 */
import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';
import { Outlined, Rays, Well } from '@game/assets/theme';
import { TEXTURES } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuConstanVals';
import { HongFuLottery } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuLottery';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { range } from '@game/common/range';
import { Animation, type Clip } from '@game/engine';
import { look } from '../parts/look';

/**
 * `range` includes its end, so there are five slots, 0 to 4.
 */
const SLOTS = range(0, 4);
/**
 * Slot 2 is the middle: x runs from -312 to 312. The frame behind the slots is centred on it for
 * that reason.
 */
const placeOf = (slot: number) => [(slot - 2) * 156, -156] as const;
/**
 * Gives 0.6, 1.3, 2, 2.7 and 3.4 seconds.
 */
const jumpOf = (slot: number) => 0.6 + 0.7 * slot;

/**
 * A bounce lasts from 0.25 before a jump to 0.3 after it, 0.55 in all. That is shorter than the
 * 0.7 between jumps, so the joined keys stay in rising order; closer jumps would mix them up. The
 * cauldron is lowest just before the medal leaves.
 */
const REVEAL: Clip = {
  name: 'reveal',
  seconds: 5.2,
  events: SLOTS.flatMap(slot => [
    [jumpOf(slot), 'animCall', slot],
    [jumpOf(slot), 'playEffect', Effect.COINLUORU],
  ]),
  nodes: {
    cauldron: {
      scaleY: SLOTS.flatMap(slot => [
        [jumpOf(slot) - 0.25, 1],
        [jumpOf(slot) - 0.05, 0.86],
        [jumpOf(slot) + 0.1, 1.08],
        [jumpOf(slot) + 0.3, 1],
      ]),
    },
  },
};

/**
 * The cauldron is anchored at its foot, so the bounce squeezes it without lifting it. The wells
 * are laid in a pass of their own, before the slot sprites, so that no well covers a medal.
 */
export default (
  <node name="lottery">
    <HongFuLottery
      p_awardSpfAry={range(0, 3).map(level => `${TEXTURES}/token${level}`)}
      p_awardSpAry={SLOTS.map(slot => `slot${slot}`)}
    />
    <Animation clips={[REVEAL]} />
    <ClipSound />
    <Rays size={[620, 620]} at={[0, 90]} />
    <CoinFountain rate={8} node={{ at: [0, 120] }} />
    <sprite name="cauldron" spriteFrame={`${TEXTURES}/cauldron`} anchor={[0.5, 0]} at={[0, -40]} />
    <sprite spriteFrame={`${look}/look/frame`} size={[860, 216]} at={placeOf(2)} />
    {SLOTS.map(slot => (
      <Well spriteFrame="theme/cell-dark" size={[144, 144]} at={placeOf(slot)} />
    ))}
    {SLOTS.map(slot => (
      <sprite name={`slot${slot}`} at={placeOf(slot)} />
    ))}
    <Outlined text="集齐三枚相同的奖章，即得该奖" fontSize={26} color="#ffe680" at={[0, -276]} />
  </node>
);

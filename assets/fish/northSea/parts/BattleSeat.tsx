/*
 * Builds the player's seat in the battle: an empty node for the cannon and two matching info
 * panels, one on either side. Both panels start hidden, and NorthSeaCannon gets the paths to both,
 * so it can fill and show the one it needs.
 */
import { FROM_THE_ANCHOR } from '@game/assets/fish/cannon/parts/Seat';
import { Bar, Digits, Icon, Outlined } from '@game/assets/theme';
import { northSeaCannon as NorthSeaCannon } from '@game/client/handle/Game/northSea/northSeaCannon';
import type { Pair } from '@game/engine';

/**
 * Gives the same node in either panel, bottom first. `score` becomes `bottomInfo/score` and
 * `topInfo/score`, so the names inside Purse must match what is passed here.
 */
const inBothPanels = (name: string) => [`bottomInfo/${name}`, `topInfo/${name}`];

/**
 * The name becomes the first step of the paths from inBothPanels.
 */
const Purse = ({ name, at }: { name: string; at: Pair }) => (
  <sprite name={name} spriteFrame="fish/cannon/panel" size={[200, 48]} at={at} active={false}>
    <sprite name="levelTag" spriteFrame="fish/cannon/levelTag" at={[-72, 3]}>
      <Outlined name="level" text="1" fontSize={18} at={[8, 1]} size={[24, 20]} />
    </sprite>
    <Icon picture="theme/coin" side={24} at={[-32, 4]} />
    <Digits name="score" tone="gold" fontSize={22} size={[108, 26]} at={[38, 4]} />
    <Bar
      name="exp"
      barFrame="fish/cannon/expFill"
      spriteFrame="fish/cannon/expTrack"
      padding={0}
      size={[170, 4]}
      at={[0, -15]}
    />
  </sprite>
);

/** A seat that shows nothing of its player but score and level. */
export const BattleSeat = () => (
  <node name="seat">
    <NorthSeaCannon
      levelLabel={inBothPanels('levelTag/level')}
      scoreLabel={inBothPanels('score')}
      levelProgressBar={inBothPanels('exp')}
      bottomInfoNode="bottomInfo"
      topInfoNode="topInfo"
      p_bankRuptcy="bankRuptcy"
      muzzles={FROM_THE_ANCHOR}
    />
    <node name="cannonNode" />
    <Purse name="bottomInfo" at={[-200, 4]} />
    <Purse name="topInfo" at={[200, -4]} />
    <node name="bankRuptcy" zIndex={10} />
  </node>
);

/*
 * Pairs the hanging tag that shows a prize number with the clip that makes it throb.
 */
import { Digits, Icon } from '@game/assets/theme';
import { Upright } from '@game/client/handle/Game/fish/looks/Upright';
import type { Clip } from '@game/engine';

/**
 * The path starts at the fish's root and must match the node names in `PrizeTag`. The scale peaks
 * at 1.15 twice in the two seconds.
 */
export const PRIZE_BEAT: Clip = {
  name: 'fish89number',
  seconds: 2,
  nodes: { 'number_node/node': { scale: [1, 1.15, 1, 1.15, 1] } },
};

/** The prize that the prize fish carries. */
export const PrizeTag = () => (
  <node name="number_node">
    <Upright />
    <node name="node" at={[0, 96]} active={false}>
      <sprite name="frame" spriteFrame="fish/texiao/band" size={[240, 46]}>
        <Icon picture="theme/coin" side={34} at={[-76, 0]} />
        <Digits name="number" tone="gold" fontSize={32} size={[130, 40]} at={[14, 0]} />
      </sprite>
    </node>
  </node>
);

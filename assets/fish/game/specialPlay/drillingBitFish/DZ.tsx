/*
 * Shows the cradle that holds the drill, with two clips that its script can play on the gear.
 */
import { drillingBitCannonScript as Cradle } from '@game/client/handle/Game/miniGames/drillingBit/drillingBitCannonScript';
import { Animation, type Clip } from '@game/engine';
import { ART } from './parts/places';

/**
 * `fire` ends at scale 1, so repeated shots leave the size unchanged.
 */
const CLIPS: Clip[] = [
  { name: 'ready', seconds: 2, loop: true, nodes: { gear: { angle: [0, -360] } } },
  { name: 'fire', seconds: 0.3, nodes: { gear: { scale: [1, 0.8, 1] } } },
];

export default (
  <node name="drillCradle">
    <Cradle p_anim="." />
    <Animation clips={CLIPS} />
    <sprite name="gear" spriteFrame={`${ART}cradle`} />
  </node>
);

/*
 * Plays the award show for a single missile hit. The script and the clip both sit on the root,
 * hence the path ".".
 */
import { celebrate } from '@game/assets/UI1/parts/show';
import { MissileAwardView } from '@game/client/handle/Game/missile/awardViews';
import { Animation } from '@game/engine';
import { MissileShow } from './parts/MissileShow';

/**
 * Given to both the clip and MissileShow, so that the two keep the same length.
 */
const SECONDS = 2.4;

export default (
  <node name="missileAnimAwardView" scale={0.85}>
    <MissileAwardView p_anim="." />
    <Animation clips={[celebrate(SECONDS, [0.9])]} />
    <MissileShow title="strike" seconds={SECONDS} />
  </node>
);

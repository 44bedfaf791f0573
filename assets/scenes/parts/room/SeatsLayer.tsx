/*
 * Sets the top and bottom cannon positions beside a `CannonLayer`, which gets its waiting seat by
 * node name; that seat starts inactive.
 */
import { CannonLayer } from '@game/client/handle/Game/cannon/CannonLayer';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { FreeSeat } from '@game/assets/fish/cannon/parts/FreeSeat';
import { DrawGroup } from '@game/engine';
import { Layer } from './Layer';
import { SkinSkillButton } from './SkinSkillLayer';

/**
 * The first two are node names, the other two points. The vacant seat stands at the same point as
 * the top node.
 */
const { BOTTOM, TOP, CANNON_BASEPOS: bottom, CANNON_TOPBASEPOS: top } = ConstantVals;

/** The seats stand at the pivots of their cannons. */
export const SeatsLayer = () => (
  <Layer name="cannonLayer">
    <DrawGroup />
    <CannonLayer cannon="fish/cannon/seat" cannonSkillBtn={<SkinSkillButton />} waitingNode="freeSeat" />
    <node name="vacancy">
      <FreeSeat name="freeSeat" at={[top.x, top.y]} active={false} />
    </node>
    <node name={TOP} at={[top.x, top.y]} />
    <node name={BOTTOM} at={[bottom.x, bottom.y]} />
    <node name="OtherRootNode" />
  </Layer>
);

import { loadCannon as LoadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import type { NodeProps, PrefabFields } from '@game/engine';

/** A cannon skin for a view, around its origin; its net opens 150 above that. */
export const Preview = ({ shows, ...props }: NodeProps & { shows?: PrefabFields<LoadCannon> }) => (
  <node name="preview" {...props}>
    <LoadCannon p_cannonIcon="cannonIcon" p_bulletSp="bullet" p_netNode="net" p_wingNode="wing" {...shows} />
    <node name="wing" at={[0, -20]} scale={1.9} />
    <node name="muzzle" at={[0, 55]}>
      <sprite name="bullet" active={false} />
    </node>
    <sprite name="cannonIcon" />
    <node name="net" at={[0, 150]} />
  </node>
);

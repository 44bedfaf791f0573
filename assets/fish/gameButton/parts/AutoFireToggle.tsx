import { Animation, type HandlerCall, type NodeProps } from '@game/engine';
import { throb } from './clips';

/** To the right of the own cannon. "Backgrounda" shows while auto fire is on, "checkmarka" while it is off. */
export const AutoFireToggle = (props: NodeProps & { onClick: HandlerCall }) => (
  <toggle name="autoDoFish" at={[736, 40]} size={[72, 72]} {...props}>
    <sprite name="checkmarka" spriteFrame="fish/gameButton/res/auto_off" />
    <node name="Backgrounda" active={false}>
      <Animation clips={[throb('on', 'ring', 0.08)]} playOnLoad />
      <sprite name="ring" spriteFrame="fish/gameButton/res/auto_ring" />
      <sprite name="face" spriteFrame="fish/gameButton/res/auto_on" />
    </node>
  </toggle>
);

import type { NodeProps } from '@game/engine';
import { look } from './look';

/** The titles "success" and "failed" of a series. */
export const Verdict = (props: NodeProps) => (
  <node {...props}>
    <sprite name="success" spriteFrame={`${look}/success`} />
    <sprite name="failed" spriteFrame={`${look}/failed`} active={false} />
  </node>
);

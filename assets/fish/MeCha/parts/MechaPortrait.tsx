import { MeChaRole } from '@game/client/handle/MeCha/MeChaRole';
import type { NodeProps } from '@game/engine';
import { look } from './look';

/** The "mechaRole" of a row. A row that names the mecha itself turns its name off. */
export const MechaPortrait = ({ isNamed = true, children, ...props }: NodeProps & { isNamed?: boolean }) => (
  <node name="mechaRole" {...props}>
    <MeChaRole />
    {isNamed && <sprite spriteFrame={`${look}/look/band`} size={[190, 40]} at={[0, 106]} />}
    <node name="role">
      <sprite name="icon" scale={0.86} active={false} />
      <node name="spine" scale={0.86} />
    </node>
    <sprite name="name" at={[0, 108]} active={isNamed} />
    {children}
  </node>
);

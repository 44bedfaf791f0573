import { MeChaRole } from '@game/client/handle/MeCha/MeChaRole';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import type { NodeProps } from '@game/engine';
import { look } from './look';

interface PortraitProps extends NodeProps {
  /** Off in a row that names the mecha itself. */
  isNamed?: boolean;
  /** The mecha's, below its name. */
  stature?: number;
  y?: number;
}

/** The "mechaRole" of a row. */
export const MechaPortrait = ({ isNamed = true, stature = 0.86, y = 0, children, ...props }: PortraitProps) => (
  <node name="mechaRole" {...props}>
    <MeChaRole />
    <FigureRole />
    {isNamed && <sprite spriteFrame={`${look}/look/band`} size={[190, 40]} at={[0, 106]} />}
    <node name="role" at={[0, y]} scale={stature}>
      <sprite name="icon" active={false} />
      <node name="spine" />
    </node>
    <sprite name="name" at={[0, 108]} active={isNamed} />
    {children}
  </node>
);

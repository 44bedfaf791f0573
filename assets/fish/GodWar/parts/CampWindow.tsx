import { grown } from '@game/assets/theme';
import type { Pair } from '@game/engine';
import type { CampLook } from './look';

/** A framed view into a camp's hall. */
export const CampWindow = ({ look: { look }, size, scale }: { look: CampLook; size: Pair; scale: number }) => (
  <>
    <sprite spriteFrame={`${look}/look/frame`} size={grown(size, 20)} />
    <mask size={grown(size, -5)} radius={30}>
      <sprite spriteFrame={`${look}/look/backdrop`} scale={scale} />
    </mask>
    <sprite spriteFrame={`${look}/rim`} size={size} />
  </>
);

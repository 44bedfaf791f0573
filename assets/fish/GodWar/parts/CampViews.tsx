import type { Children } from '@game/engine';
import { type CampLook, CAMPS } from './look';

/** The layouts "view1" and "view2", of which a script shows that of the player's camp. */
export const CampViews = ({ view }: { view: (look: CampLook) => Children }) => (
  <>
    {CAMPS.map(look => (
      <node name={`view${look.camp}`} active={false}>
        {view(look)}
      </node>
    ))}
  </>
);

import { ClosedByBackKey } from '@game/client/util/views/ClosedByBackKey';
import type { Pair, TagProps } from '@game/engine';

/** All that lies around a box which is no view. A touch there closes the box, and so does the back key. */
export const Outside = ({ onClose, size }: { onClose: TagProps<'button'>['onClick']; size: Pair }) => (
  <button name="outside" size={size} dips={false} silent onClick={onClose}>
    <ClosedByBackKey onBack={onClose} />
  </button>
);

/*
 * Frames a sales view with the event's own pictures. The children are drawn over the masked
 * backdrop but before the title and the close button, which therefore stay on top.
 */
import { CloseButton, grown, Icon } from '@game/assets/theme';
import type { Children, HandlerCall, Pair } from '@game/engine';
import type { Looks } from './frames';

const BACKDROP_SCALE = 0.82;

interface OfferWindowProps extends Looks {
  /**
   * The frame is this grown by 32, and the close button's middle sits on the top right corner.
   */
  size: Pair;
  titleAt: Pair;
  onClose: HandlerCall;
  children: Children;
}

/** A window on the event's backdrop, for a view that sells. */
export const OfferWindow = ({ look, size, titleAt, onClose, children }: OfferWindowProps) => (
  <>
    <blocker name="frame" spriteFrame={`${look}/look/frame`} size={grown(size, 32)} />
    <mask size={size} radius={24}>
      <sprite spriteFrame={`${look}/look/backdrop`} scale={BACKDROP_SCALE} />
    </mask>
    {children}
    <Icon name="title" picture={`${look}/look/title`} size={[440, 100]} at={titleAt} />
    <CloseButton at={[size[0] / 2, size[1] / 2]} onClick={onClose} />
  </>
);

import { BACKDROP_SIZE, CloseButton, Icon, LEFT, SignButton, type SpriteProps } from '@game/assets/theme';
import { AwardCell, type AwardCellProps } from '@game/assets/widgets/parts/awards';
import type { Children, HandlerCall, Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from './look';

interface FrameProps {
  title: string;
  onClose: HandlerCall;
  onHelp?: HandlerCall;
  children?: Children;
}

/** A whole screen among the peaks. Its `title` is a picture of the league. */
export const Sky = ({ title, onClose, onHelp, children }: FrameProps) => (
  <blocker name="sky" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    {children}
    <sprite name="title" spriteFrame={`${look}/${title}`} anchor={LEFT} at={[-552, 268]} />
    <SignButton sign="help" at={[440, 274]} onClick={onHelp} />
    <CloseButton at={[520, 274]} onClick={onClose} />
  </blocker>
);

/** A panel whose paper is 960 × 484. */
export const WidePanel = ({ onHelp, ...props }: FrameProps) => (
  <>
    <EventPanel look={look} size={[1000, 560]} {...props} />
    {onHelp && <SignButton sign="help" side={58} at={[410, 262]} onClick={onHelp} />}
  </>
);

/** A dark plate for light text. */
export const Night = (props: SpriteProps) => <sprite name="plate" spriteFrame={`${look}/night`} {...props} />;

export const Band = (props: SpriteProps) => <sprite name="band" spriteFrame={`${look}/look/band`} {...props} />;

/** Dims what can't be had now; what can still be earned keeps its colours, and is dimmed a little only. */
export const Shade = ({ size, over = true, children, ...props }: SpriteProps & { size: Pair; over?: boolean }) => (
  <node name="mask" active={false} {...props}>
    <sprite spriteFrame="theme/round" color="#6a50c8" opacity={over ? 70 : 20} size={size} />
    {children}
  </node>
);

export const Claimed = ({ size, ...props }: SpriteProps & { size: Pair }) => (
  <Shade size={size} {...props}>
    <Icon picture="theme/tick" side={size[1] * 0.55} />
  </Shade>
);

/** An award with the marks "guang" (claimable), "dui" (claimed) and "suo" (locked). */
export const MarkedCell = ({ side = 68, children, ...props }: AwardCellProps) => (
  <AwardCell side={side} {...props}>
    <sprite name="guang" spriteFrame="widgets/highlight" size={[side + 20, side + 20]} active={false} />
    <Claimed name="dui" size={[side, side]} />
    <Icon name="suo" picture="theme/lock" side={28} at={[10 - side / 2, side / 2 - 8]} active={false} />
    {children}
  </AwardCell>
);
